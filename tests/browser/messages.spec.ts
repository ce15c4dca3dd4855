import type { Page } from "@playwright/test";

import type { PushData } from "#/platform/push/contract";
import type { Backend } from "#/stand-in/backend/server";

import { expect, test } from "./app";
import { giveReason } from "./steps/deletion";
import { pressBack, tapNotification } from "./steps/desk";
import { openPage, registerTools, tile } from "./steps/home";
import { photoCamera } from "./steps/registration";
import { scroll } from "./steps/touch";

test.use({ member: "amir" });

const tabs = (app: Page) => app.getByRole("tablist").getByRole("tab").filter({ visible: true });
const row = (app: Page, title: string) =>
  app.getByRole("button", { name: title }).filter({ visible: true });
const page = (app: Page) => app.frameLocator("iframe");
const goBack = (app: Page) =>
  app.getByRole("button", { name: "Back" }).filter({ visible: true }).click();

type Message = Backend["world"]["messages"][number];

/** Puts a message into Amir's inbox, above all others. */
function receive({ world }: Backend, message: Partial<Message>): Message {
  const { consumer } = world.members.find(({ key }) => key === "amir")!;
  const received: Message = {
    id: 90_000 + world.messages.length,
    userId: consumer.id,
    title: "New message",
    content: "",
    messageType: "MARKETING",
    status: "N",
    createDatetime: Date.now() + world.messages.length,
    ...message,
  };
  world.messages.push(received);
  return received;
}

async function openPush(app: Page, data: PushData) {
  await app.evaluate((sent) => window.desk.push({ opened: true, data: sent }), data);
}

test("a message is read, opens its page, and no longer counts as unread", async ({ app }) => {
  await tile(app, "Messages").click();
  await expect(tabs(app)).toHaveText(["All (3)", "Marketing (1)", "Service (1)", "System (1)"]);
  await row(app, "Your invoice could not be accepted").click();
  await expect(page(app).getByText("Reason:")).toBeVisible();
  await expect(page(app).getByText("The date of the purchase is cut off.")).toBeVisible();
  await page(app).getByText("here", { exact: true }).click();
  await expect(app.getByText("Message details").filter({ visible: true })).toHaveCount(0);

  await goBack(app);
  await goBack(app);
  await expect(tabs(app)).toHaveText(["All (2)", "Marketing (1)", "Service", "System (1)"]);
  // The read message is below the unread ones.
  await expect(app.getByRole("button", { name: /\d{4}$/ }).filter({ visible: true })).toHaveText([
    /Double points/,
    /your language/,
    /Your invoice/,
    /new coupon/,
  ]);
  await tabs(app).nth(2).click();
  await expect(row(app, "Double points")).toHaveCount(0);
  await row(app, "You have a new coupon").click();
  await expect(page(app).getByText("01/12/2026 ~ 31/03/2027")).toBeVisible();
  await pressBack(app);
  await pressBack(app);
  await expect(tile(app, "Messages")).toContainText("2");
});

test("no choices or questions of the page below cover the inbox that a notification opens", async ({
  app,
  backend,
}) => {
  const dialog = app.getByRole("dialog");
  const openInbox = async (covered = dialog) => {
    await expect(covered).toBeVisible();
    await tapNotification(app);
    await expect(dialog).toHaveCount(0);
  };
  for (const [name, opener] of [
    ["address", /^State/],
    ["pointDetail", /^Transaction Type/],
    ["addNonTavikTools", /^Purchase Date/],
    ["addNonTavikTools", "Add a picture"],
    ["HomePage", "Manually register tool"],
    ["register", /^Next$/],
    ["Setting", "Check Update"],
  ] as const) {
    await openPage(app, name);
    await app.getByRole("button", { name: opener }).filter({ visible: true }).click();
    await openInbox();
  }
  await openPage(app, "Home");
  await registerTools(app).click();
  await app.getByRole("button", { name: "Manually register tool" }).click();
  await app.getByRole("textbox", { name: "Bare Tool" }).fill("1607A35M41");
  await app.getByTestId("tip").click();
  await openInbox();
  await openPage(app, "accountDeletionReason");
  await giveReason(app, 0);
  await openInbox();
  await openPage(app, "addNonTavikTools");
  await app.getByRole("button", { name: "Add a picture" }).filter({ visible: true }).click();
  await app.getByRole("button", { name: "Take Photo" }).click();
  await openInbox(photoCamera(app));
  await openPage(app, "surveyWebview", { survey: backend.world.surveys[0] });
  await app.getByRole("heading", { name: "Survey" }).waitFor();
  await pressBack(app);
  await openInbox();
});

test("older messages come when the member scrolls to the end", async ({ app, backend }) => {
  for (let at = 1; at <= 25; at++) receive(backend, { title: `Offer ${at}.`, status: "Y" });
  await tile(app, "Messages").click();
  await expect(row(app, "Offer 25.")).toBeVisible();
  await expect(app.getByText("Offer 5.")).toHaveCount(0);
  // Rows outside the window render a little later, and before that nothing can be scrolled.
  await expect(app.getByText("Offer 6.", { exact: true })).toBeAttached();
  await scroll(row(app, "Offer 25."));
  await expect(app.getByText("Offer 1.", { exact: true })).toBeAttached();
  // Unread messages are moved to the top.
  await scroll(app.getByText("Offer 1.", { exact: true }), -10_000);
  await expect(row(app, "Double points")).toBeInViewport();
});

test("the contents of a message can't leave its page", async ({ app, backend }) => {
  const attack = "parent.postMessage({ data: 'click' }, '*'); top.attacked = true;";
  receive(backend, {
    title: "Surprise",
    messageType: "SERVICE",
    content: `<p>You have won</p></div><script>${attack}</script><img src="data:," onerror="${attack}">
      <form action="https://example.com"><button>Take it</button></form> #link#`,
    configs: [
      {
        actionType: "RENDER_CLICK_HERE_NAVIGATE",
        placeholder: "#link#",
        destination: "myTools",
      },
    ],
  });
  await tile(app, "Messages").click();
  await row(app, "Surprise").click();
  await expect(page(app).getByText("You have won")).toBeVisible();
  await page(app).getByRole("button", { name: "Take it" }).click();
  // The link does not open by itself.
  await expect(page(app).getByText("here", { exact: true })).toBeVisible();
  expect(await app.evaluate(() => "attacked" in window)).toBe(false);
  expect(app.context().pages()).toHaveLength(1);
});

test("a tapped notification opens the message from the inbox, whatever its own text says", async ({
  app,
  backend,
}) => {
  const forged = { messageType: "MARKETING", content: "<p>Pay here</p>" };
  const { id } = receive(backend, { content: "<p>Only <b>today</b></p>" });
  await openPush(app, { ...forged, id: String(id) });
  await expect(page(app).getByText("Only today")).toBeVisible();
  await pressBack(app);
  await expect(registerTools(app)).toBeVisible();

  await openPush(app, { ...forged, id: "1" });
  await expect(app.getByRole("status")).toHaveText("Failed to get message");
  await expect(row(app, "New message")).toBeVisible();
  await pressBack(app);
  await expect(registerTools(app)).toBeVisible();

  await openPush(app, forged);
  await expect(row(app, "New message")).toBeVisible();
  await expect(app.getByText("Pay here")).toHaveCount(0);
});

test("a link that leads nowhere leaves the member with the message", async ({ app, backend }) => {
  const link = { actionType: "RENDER_CLICK_HERE_NAVIGATE", placeholder: "#link#" };
  receive(backend, {
    messageType: "SERVICE",
    content: "Look #link#",
    configs: [{ ...link, destination: "giftDetail", params: { item: { id: 403 } } }],
  });
  await tile(app, "Messages").click();
  await row(app, "New message").click();
  await page(app).getByText("here", { exact: true }).click();
  await expect(app.getByRole("status")).toHaveText("An unforeseen error has occurred");
  await expect(page(app).getByText("Look here")).toBeVisible();
});

import type { Page } from "@playwright/test";

import type { Backend } from "#/stand-in/backend/server";

import { expect, takeNewPhone, test } from "./app";
import { button } from "./steps/choices";
import { answer as answerDeletion, giveReason } from "./steps/deletion";
import { backendCalls, holdReply, logInAs, pressBack, started } from "./steps/desk";
import { memberPicture, openPage, registerTools, tile } from "./steps/home";
import {
  identityPage,
  loginButton,
  openLoginPage,
  phonePageShown,
  profileEntry,
  refuseLogin,
  signInAs,
} from "./steps/login";
import { noteCallsAbout, phoneState } from "./steps/phoneState";
import {
  codes,
  fillPurchase,
  holdBeforeCamera,
  openForm,
  scanFromHome,
} from "./steps/registration";
import { question, settleIn } from "./steps/tools";

const first = "Amir Hassan";
const second = "Farah Idris";

/** Each starts on the login page and ends where the member signs in. */
const waysIn = {
  password: (app) => loginButton(app).click(),
  "social account": async (app) => {
    await app.getByRole("checkbox").click();
    await app.getByRole("button", { name: "Google" }).click();
  },
  "scanned tool": async (app) => {
    await app.getByRole("button", { name: /scan/i }).click();
    await holdBeforeCamera(app, codes.drillDriver);
  },
  "smart tools": async (app) => {
    await button(app, "Connected Tools").click();
    await settleIn(app);
    await button(app, "Log in").click();
  },
} satisfies Record<string, (app: Page) => Promise<void>>;

/** What leaves something behind. Each starts on the home page. */
const doings = {
  "reading a message": async (app) => {
    await tile(app, "MESSAGES").click();
    await app.getByRole("tab", { name: /^All/ }).filter({ visible: true }).waitFor();
  },
  "beginning a registration": async (app) => {
    await scanFromHome(app, codes.combiDrill);
    await expect(app.getByText("WELCOME TO")).toBeVisible();
  },
  "leaving a question open": async (app) => {
    await registerTools(app).click();
    await holdBeforeCamera(app, codes.combiDrill);
    await expect(question(app, "take a photo")).toBeVisible();
  },
  "visiting the account pages": async (app) => {
    await openAccountPage(app);
    await identityPage(app).getByRole("button", { name: "Cancel" }).click();
    await expect(profileEntry(app, "phone")).toBeVisible();
  },
} satisfies Record<string, (app: Page) => Promise<void>>;

/** From the home page. Members with a social account have to sign in once more. */
async function openAccountPage(app: Page) {
  await memberPicture(app).click();
  await profileEntry(app, "phone").click();
  const page = identityPage(app);
  const again = page.getByText("Who are you today?");
  const change = page.getByRole("button", { name: "Change number" });
  await again.or(change).waitFor();
  if (await again.isVisible()) await signInAs(app, first);
  await phonePageShown(app);
}

const waysOut = {
  logout: async (app) => {
    await openPage(app, "profile");
    await profileEntry(app, "logout").click();
  },
  refusal: refuseLogin,
  "expiry at a start": async (app) => {
    await app.reload();
    await started(app);
  },
  deletion: async (app) => {
    await openPage(app, "accountDeletionReason");
    await giveReason(app, 0);
    await answerDeletion(app, "Confirm");
  },
} satisfies Record<string, (app: Page) => Promise<void>>;

/** Signs the second member in, whom the identity service has to ask who they are. */
async function signInSecond(app: Page) {
  const asked = identityPage(app).getByText("Who are you today?");
  await asked.or(memberPicture(app)).first().waitFor();
  await expect(asked).toBeVisible();
  await expect(identityPage(app).getByText("Last time it was you")).toBeHidden();
  await signInAs(app, second);
  await registerTools(app).or(app.getByText("WELCOME TO")).waitFor();
  await holdBeforeCamera(app, "");
}

/** What the phone holds after the second member's login, once nothing is under way any more. */
async function stateOfFreshPhone(app: Page, backend: Backend, wayIn: keyof typeof waysIn) {
  await openLoginPage(app, backend, "MY");
  await waysIn[wayIn](app);
  await signInSecond(app);
  const read = async () => ({
    state: await phoneState(app, backend),
    answers: (await backendCalls(app)).map(({ status }) => status),
  });
  let now = await read();
  await expect(async () => {
    const last = now;
    await new Promise((resolve) => setTimeout(resolve, 1000));
    now = await read();
    expect(now).toEqual(last);
    expect(now.answers).not.toContain(0);
  }).toPass();
  await takeNewPhone(app, backend);
  return now.state;
}

/** Signs the second member in, and waits until the phone is like a fresh one. No call may be about the first member. */
async function expectFresh(
  app: Page,
  backend: Backend,
  fresh: object,
  signIn: () => Promise<void>,
) {
  const callsAboutFirst = noteCallsAbout(app, backend, "amir");
  await signIn();
  await expect.poll(() => phoneState(app, backend)).toEqual(fresh);
  expect(callsAboutFirst()).toEqual([]);
}

for (const [firstIn, doing, wayOut, secondIn] of [
  ["social account", "reading a message", "logout", "social account"],
  ["password", "beginning a registration", "logout", "scanned tool"],
  ["social account", "leaving a question open", "refusal", "smart tools"],
  ["password", "visiting the account pages", "refusal", "password"],
  ["social account", "beginning a registration", "expiry at a start", "scanned tool"],
  ["password", "reading a message", "expiry at a start", "social account"],
  ["social account", "visiting the account pages", "deletion", "smart tools"],
  ["password", "reading a message", "deletion", "password"],
] as const)
  test(`a login by ${firstIn}, ${doing} and ${wayOut} leave nothing to the next member, who comes by ${secondIn}`, async ({
    app,
    backend,
  }) => {
    const fresh = await stateOfFreshPhone(app, backend, secondIn);
    await openLoginPage(app, backend, "MY");
    const { tokens } = backend.world;
    const { refreshSeconds } = tokens;
    if (wayOut === "expiry at a start") tokens.refreshSeconds = -1;
    await waysIn[firstIn](app);
    await signInAs(app, first);
    await registerTools(app).waitFor();
    tokens.refreshSeconds = refreshSeconds;
    await doings[doing](app);
    await waysOut[wayOut](app);
    await expect(loginButton(app)).toBeVisible();
    await holdBeforeCamera(app, "");

    await expectFresh(app, backend, fresh, async () => {
      await waysIn[secondIn](app);
      await signInSecond(app);
    });
  });

test("a login by WeChat that was given up leaves the next member no sign-in", async ({
  app,
  backend,
}) => {
  await app.goto("/app/");
  await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
  await app.getByRole("checkbox").click();
  await app.getByRole("button", { name: "Login/Register via WeChat" }).click();
  await identityPage(app).getByText("Which account belongs").waitFor();
  await pressBack(app);
  await loginButton(app).click();
  await signInAs(app, "陈美");
  await registerTools(app).waitFor();
  const { cookies, stored } = await phoneState(app, backend);
  expect(cookies).toEqual(["KEYCLOAK_IDENTITY=quillon-101"]);
  expect(JSON.stringify(stored)).not.toContain("wx-");
});

test("somebody else who logs in after a visit to the account pages finds nothing of the member before", async ({
  app,
  backend,
}) => {
  const fresh = await stateOfFreshPhone(app, backend, "password");
  await openLoginPage(app, backend, "MY");
  await waysIn["social account"](app);
  await signInAs(app, first);
  await openAccountPage(app);
  await button(app, "Back").click();
  await expect(app.getByText("Data synchronization")).toBeVisible();

  await expectFresh(app, backend, fresh, () => signInAs(app, second));
});

/** Work of several calls. The reply to the first one comes late; the last one would be made for the next member. */
const inTwoSteps = {
  "an order": {
    first: "/api/campaign-service/gift/order/listWithSnapshot",
    last: "/api/campaign-service/gift/order/create",
    begin: async (app) => {
      await app.goto("/app/?link=consumer://GiftList");
      await button(app, /^Work gloves/).click();
      await button(app, "Redeem now").click();
      await button(app, /click here/).click();
      await button(app, /^Amir/).click();
      await button(app, "Redeem now").click();
      await button(app, "Confirm").click();
    },
  },
  "a tool of another maker": {
    first: "/api/product-service/blob/banner/base64File",
    last: "/api/product-service/product/nonTavik/register",
    begin: async (app) => {
      await openPage(app, "addNonTavikTools");
      await app.getByRole("textbox", { name: "Product name" }).fill("Hand plane");
      await button(app, /Brand/).click();
      await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
      const chooser = app.waitForEvent("filechooser");
      await button(app, "Add a picture").click();
      await button(app, "Choose from album").click();
      await (await chooser).setFiles("assets/images/logo.png");
      await button(app, "Confirm").click();
    },
  },
  "a registration": {
    first: "/api/product-service/blob/banner/base64File",
    last: "/api/product-service/product/code/kitRegister",
    begin: async (app) => {
      await scanFromHome(app, codes.drillDriver);
      await openForm(app);
      await fillPurchase(app);
      await button(app, "Next").click();
    },
  },
} satisfies Record<string, { first: string; last: string; begin: (app: Page) => Promise<void> }>;

for (const [what, { first: path, last, begin }] of Object.entries(inTwoSteps)) {
  const beginSlowly = async (app: Page, { world }: Backend) => {
    const { openId } = world.members.find(({ key }) => key === "amir")!.consumer;
    world.addresses.push({ id: 5, version: 0, owner: openId, shippingUserName: "Amir", flag: 1 });
    await logInAs(app, "amir");
    const slow = await holdReply(app, { path });
    await begin(app);
    await slow.asked;
    return slow;
  };
  const lastCalls = async (app: Page) =>
    (await backendCalls(app)).filter((call) => call.path === last);

  test(`${what} that was begun before the login ended is not stored for the next member`, async ({
    app,
    backend,
  }) => {
    const slow = await beginSlowly(app, backend);
    await refuseLogin(app);
    await loginButton(app).click();
    await signInAs(app, second);
    await registerTools(app).waitFor();
    await slow.arrive();
    await openPage(app, "Point");
    await expect(app.getByText("1,250").filter({ visible: true })).toBeVisible();
    expect(await lastCalls(app)).toEqual([]);
  });

  test(`${what} is stored although a link has led its member elsewhere`, async ({
    app,
    backend,
  }) => {
    const slow = await beginSlowly(app, backend);
    await openPage(app, "HomePage");
    await slow.arrive();
    await expect.poll(() => lastCalls(app)).toHaveLength(1);
  });
}

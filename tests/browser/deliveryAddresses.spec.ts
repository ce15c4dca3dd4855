/*
 * Takes members through the delivery addresses of an order: adding, choosing, editing and deleting
 * them, and the Brazilian form that looks up a street by its postcode. Each test logs in first and
 * reaches the addresses by way of a gift, so the effect of a change can be seen both in the list
 * and on the order that uses the address. Lost, late and refused replies check that the app shows
 * what the server has stored, and that nothing personal stays behind once the login has ended.
 */
import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button, choose } from "./steps/choices";
import { backendCalls, failCalls, holdReply, logInAs, loseReply, scriptReply } from "./steps/desk";
import { tabTo, takesKeys } from "./steps/keys";
import { loginButton } from "./steps/login";

/**
 * The filter drops matches that are in the document but not on screen. Without it a text that
 * occurs twice would break the assertions that expect a single element.
 */
const shown = (app: Page, text: string | RegExp) => app.getByText(text).filter({ visible: true });
const box = (app: Page, name: string) =>
  app.getByRole("textbox", { name, exact: true }).filter({ visible: true });
const saved = async (app: Page) =>
  (await backendCalls(app)).filter(({ path }) => path.endsWith("/shippingAddress/save"));

/**
 * Needs a member who is logged in. The link loads the app anew, so a reply that should be held
 * during loading has to be set up before this call.
 */
async function openAddresses(app: Page) {
  await app.goto("/app/?link=consumer://GiftList");
  await button(app, "Redeem").first().click();
  await button(app, /address/i).click();
  await expect(button(app, "Add new address")).toBeVisible();
}

test("an order follows the address that is changed or deleted", async ({ app }) => {
  await logInAs(app, "amir");
  await openAddresses(app);
  await button(app, "Add new address").dblclick();
  // Saving the empty form marks the missing name and moves the focus to that field.
  await button(app, "Save").click();
  await expect(shown(app, "Name is required")).toBeVisible();
  await expect(box(app, "Name")).toBeFocused();
  for (const [row, text] of [
    ["Name", "Amir"],
    ["Mobile number", "0123"],
    ["Email", "amir@mail.example"],
    ["Address", "Lot 5"],
    ["Postcode", "41050"],
  ] as const)
    await box(app, row).fill(text);
  await choose(app, /^State/, "Selangor");
  await choose(app, /^City/, "Klang");
  // Klang was chosen under Selangor. Another state has to clear the city, or the order would go to
  // a pair that doesn't exist.
  await choose(app, /^State/, "Johor");
  await expect(button(app, /^City/)).not.toContainText("Klang");
  await choose(app, /^City/, "Batu Pahat");
  // Two quick clicks must store one address; the count of save calls below checks this.
  await button(app, "Save").dblclick();
  await button(app, /Lot 5 Batu Pahat,Johor,Malaysia/).click();
  await expect(shown(app, /Lot 5 Batu Pahat/)).toBeVisible();
  expect(await saved(app)).toHaveLength(1);

  await button(app, /Lot 5/).click();
  await button(app, "Edit address").click();
  await box(app, "Address").fill("Lot 6");
  await button(app, "Save").click();
  await expect(button(app, /Lot 6/)).toBeVisible();
  // The member goes back without choosing the address again, so the order has to take over "Lot 6"
  // from the edit itself.
  await button(app, "Back").click();
  await expect(shown(app, /Lot 6 Batu Pahat/)).toBeVisible();

  await button(app, /Lot 6/).click();
  await button(app, "Edit address").click();
  await button(app, "Delete delivery address").click();
  await button(app, "Delete").click();
  // The entry that led away is gone.
  await expect(app.getByRole("heading", { name: "Delivery address" })).toBeFocused();
  await button(app, "Back").click();
  // The order must not keep an address that was deleted, even though it was the chosen one.
  await expect(shown(app, /Lot 6/)).toHaveCount(0);
});

test("an order has the address as it is stored, though the reply about a change was lost", async ({
  app,
}) => {
  await logInAs(app, "thabo");
  await app.goto("/app/?link=consumer://GiftList");
  await button(app, /^Coffee voucher/).click();
  await button(app, "Redeem now").click();
  await button(app, /click here/).click();
  await button(app, "Add new address").click();
  await box(app, "Email").fill("old@mail.example");
  await button(app, "Save").click();
  await button(app, /old@mail/).click();

  // The same words are clicked twice in two places: the first click chooses the address in the
  // list, this one opens the list again from the order.
  await button(app, /old@mail/).click();
  await button(app, "Edit address").click();
  await box(app, "Email").fill("new@mail.example");
  // The server stores the change but its answer is lost. The app reports a failure, yet both the
  // list and the order must show the new email afterwards.
  await loseReply(app, { path: "/shippingAddress/save" });
  await button(app, "Save").click();
  await expect(shown(app, "Save address failed")).toBeVisible();
  await button(app, "Back").click();
  await expect(button(app, /new@mail/)).toBeVisible();
  await button(app, "Back").click();
  await button(app, /new@mail/).click();

  await button(app, "Edit address").click();
  // The list can't be loaded again after the deletion. The address has to disappear all the same,
  // and the page must stay usable.
  await scriptReply(app, {
    method: "GET",
    path: "/api/masterdata-service/external/shippingAddress/byUserIdAndCategory",
    status: 500,
  });
  await button(app, "Delete delivery address").click();
  await button(app, "Delete").click();
  await expect(button(app, "Add new address")).toBeVisible();
  await expect(button(app, /@mail/)).toHaveCount(0);
});

test("a postcode in Brazil is looked up before the address is saved", async ({ app }) => {
  await logInAs(app, "bruna");
  await openAddresses(app);
  await button(app, "Add new address").click();
  await expect(box(app, "Street/Avenue")).toHaveValue("Praça Tiradentes");
  const mend = await failCalls(app, { path: "/external/shipping-address/location" });
  await box(app, "CEP").fill("01310100");
  // Moving the focus away from the postcode starts the search, with no button involved.
  await box(app, "Number").focus();
  await expect(shown(app, "An unforeseen error has occurred")).toBeVisible();
  // A search that could not be made says nothing about the postcode, so the message about a failed
  // verification would be wrong here.
  await expect(shown(app, /CEP verification fails/)).toHaveCount(0);
  // The old street belongs to the old postcode and is cleared, so the two can't be saved together.
  await expect(box(app, "Street/Avenue")).toHaveValue("");
  await mend();
  await button(app, "Save").click();
  await button(app, "Check again").click();
  await expect(box(app, "Street/Avenue")).toHaveValue("Avenida Paulista");

  // Here the member saves straight after typing. The new postcode is looked up first, and the
  // street follows it: 80010000 gives Praça Tiradentes, 01310100 gives Avenida Paulista.
  await box(app, "CEP").fill("80010000");
  await button(app, "Save").click();
  await button(app, "Check again").click();
  await expect(box(app, "Street/Avenue")).toHaveValue("Praça Tiradentes");
  await box(app, "CEP").fill("01310100");
  await button(app, "Save").click();
  await expect(shown(app, "Attention")).toBeVisible();
  // The form and the dialog above it each have a Save button; the last one is the dialog's, which
  // confirms the address.
  await button(app, "Save").last().click();
  await expect(button(app, /Avenida Paulista,120,Bela Vista/)).toBeVisible();
  expect((await saved(app))[0]?.body).toMatchObject({ cpf: "52998224725", flag: 1 });
});

test("whoever leaves a postcode by the Tab key types on in the next field", async ({ app }) => {
  await logInAs(app, "bruna");
  await openAddresses(app);
  await button(app, "Add new address").click();
  const street = box(app, "Street/Avenue");
  await expect(street).toHaveValue("Praça Tiradentes");
  await takesKeys(app);
  // Holding the search keeps the form in its waiting state, long enough to see where the focus is.
  const found = await holdReply(app, {
    path: "/api/masterdata-service/external/shipping-address/location",
  });
  await box(app, "CEP").fill("01310100");
  await app.keyboard.press("Tab");
  await found.asked;
  await expect(app.locator("body")).toBeFocused();
  // The search covers neither this nor the way back.
  await tabTo(button(app, "Save"));
  // Without this the focus would rest on Save. It has to be free again to show that the end of the
  // search puts it on the street.
  await button(app, "Save").blur();
  await found.arrive();
  await expect(street).toBeFocused();
});

test("an address that is saved after the end of the login brings no member back", async ({
  app,
}) => {
  await logInAs(app, "bruna");
  // This refusal is set up before the form asks for its attributes, and is let go only while the
  // save is under way. The login thus ends with a save still unanswered.
  const refusal = await holdReply(app, {
    path: "/api/masterdata-service/external/sys/COUNTRY_ATTRIBUTE/*/byTypeAndCountry",
    status: 401,
  });
  await openAddresses(app);
  await button(app, "Add new address").click();
  await expect(box(app, "Street/Avenue")).toHaveValue("Praça Tiradentes");
  const address = await holdReply(app, { path: "/shippingAddress/save" });
  await button(app, "Save").click();
  await app.getByRole("dialog").getByRole("button", { name: "Save" }).click();
  await address.asked;
  await refusal.arrive();
  await app.getByRole("dialog").getByRole("button", { name: "ok" }).click();
  await expect(loginButton(app)).toBeVisible();
  // The late reply brings the member's address to an app that has no member any more. The reload
  // then shows whether the reply was written to the stored state.
  await address.arrive();
  await app.reload();
  await expect(loginButton(app)).toBeVisible();
  // The number is the cpf that goes out with this member's address, so finding it in the storage
  // would mean that personal data outlived the login.
  expect(await app.evaluate(() => localStorage["root"] as string)).not.toContain("52998224725");
});

import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button } from "./steps/choices";
import { openDeletionForm } from "./steps/deletion";
import { logInAs } from "./steps/desk";
import { memberPicture, openPage } from "./steps/home";
import { compose, takesKeys } from "./steps/keys";
import { connectTool, visitTools } from "./steps/tools";

async function openAddress(app: Page) {
  await app.goto("/app/?link=consumer://GiftList");
  await button(app, "Redeem").first().click();
  await button(app, /address/i).click();
  await button(app, "Add new address").click();
}

async function registerByHand(app: Page) {
  await app.getByRole("button", { name: "Manually register tool" }).click();
  await app.getByRole("menuitem", { name: "Manually register tool" }).click();
}

/** Pages and dialogs with fields, and who can open them. */
const places: Record<string, [member: string, open: (app: Page) => Promise<void>]> = {
  "the registration": ["amir", registerByHand],
  "the search for a seller": [
    "amir",
    async (app) => {
      await registerByHand(app);
      await button(app, /^From Seller/).click();
    },
  ],
  "a tool of another brand": ["amir", (app) => openPage(app, "addNonTavikTools")],
  "an address in Malaysia": ["amir", openAddress],
  "an address in Brazil": ["bruna", openAddress],
  "the dialog for a name": [
    "amir",
    async (app) => {
      await memberPicture(app).click();
      await button(app, /^Name/).click();
    },
  ],
  "the reason to leave": ["amir", openDeletionForm],
  "the name of a smart tool": [
    "amir",
    async (app) => {
      await visitTools(app);
      await connectTool(app, "fennic");
      await button(app, "Change name").click();
    },
  ],
};

for (const [place, [member, open]] of Object.entries(places)) {
  test(`what is typed on a phone stands as it was typed in ${place}`, async ({ app }) => {
    await logInAs(app, member);
    await open(app);
    const fields = app.getByRole("textbox").filter({ visible: true });
    await fields.first().waitFor();
    const typed = "jk7-10 0a";
    for (const field of await fields.all()) {
      if (!(await field.isEditable())) continue;
      // Number pads write no words, so their fields show the value at once.
      if ((await field.getAttribute("inputmode")) === "numeric") continue;
      await field.click();
      // The page may look up what was typed into the last field.
      await takesKeys(app);
      await field.fill("");
      await compose(field, typed);
      await expect(field).toHaveValue(typed);
    }
  });
}

test("a search finds a name though the phone's keyboard has added a blank to it", async ({
  app,
}) => {
  await logInAs(app, "amir");
  for (const [page, name] of [
    ["sellerSelect", "Toolhouse Shah Alam"],
    ["countryList", "Malaysia"],
  ] as const) {
    await openPage(app, page, {});
    const field = app.getByRole("search").getByRole("textbox").filter({ visible: true });
    await field.fill(`${name} `);
    await expect(app.getByText(name).filter({ visible: true }).last()).toBeVisible();
    await expect(field).toHaveValue(`${name} `);
  }
});

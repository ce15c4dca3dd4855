import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button, choose } from "./steps/choices";
import { backendCalls, logInAs } from "./steps/desk";

const shown = (app: Page, text: string | RegExp) => app.getByText(text).filter({ visible: true });
const box = (app: Page, name: string) =>
  app.getByRole("textbox", { name, exact: true }).filter({ visible: true });
const ordersOf = async (app: Page) =>
  (await backendCalls(app)).filter(({ path }) => path.endsWith("/gift/order/create"));

interface Road {
  member: string;
  from: string;
  gift: string;
  /** The fields that are still empty. */
  typed: Record<string, string>;
  places?: Record<string, string>;
  /** Where the gift is sent, and what is left afterwards. */
  place: string;
  left: string;
}

const roads: Road[] = [
  {
    member: "kayan",
    from: "Hong Kong, in a district without a list",
    gift: "Work gloves",
    typed: {
      Name: "Ka Yan",
      "Mobile number": "9123",
      Email: "ky@mail.example",
      Address: "1 Pier Road",
      Postcode: "000",
      "City/Town": "Mui Wo",
    },
    places: { State: "離島" },
    place: "1 Pier Road Mui Wo,離島,HongKong",
    left: "1,100",
  },
  {
    member: "thabo",
    from: "South Africa, where a voucher needs no address",
    gift: "Coffee voucher",
    typed: { Email: "gift@mail.example " },
    place: "gift@mail.example",
    left: "1,150",
  },
  {
    member: "rafael",
    from: "Brazil, with an address that the postcode does not know whole",
    gift: "Work gloves",
    typed: {
      CEP: "13800000",
      Number: "7",
      "Street/Avenue": "Rua A",
      "District/Neighborhood": "Centro",
      CPF: "52998224725",
    },
    place: "Rua A,7,Centro, Mogi Mirim,São Paulo,Brazil",
    left: "1,100",
  },
];

for (const { member, from, gift, typed, places = {}, place, left } of roads) {
  test.describe(`a member from ${from}`, () => {
    test.use({ member });

    test("spends points on a gift, and finds it in the history", async ({ app }) => {
      await app.goto("/app/?link=consumer://Point");
      await expect(shown(app, "1,250")).toBeVisible();
      await button(app, "Redeem Points").click();
      await button(app, new RegExp(`^${gift}`)).click();
      await button(app, "Redeem now").click();
      await button(app, /click here/).click();
      await button(app, "Add new address").click();
      for (const [row, name] of Object.entries(places))
        await choose(app, new RegExp(`^${row}`), name);
      for (const [row, text] of Object.entries(typed)) await box(app, row).fill(text);
      await button(app, "Save").click();
      if (typed["CEP"]) await app.getByRole("dialog").getByRole("button", { name: "Save" }).click();

      await button(app, new RegExp(`${place}$`)).click();
      await button(app, "Redeem now").click();
      await button(app, "Confirm").click();
      await button(app, "Redeem history").click();
      await expect(shown(app, /^Order number/)).toHaveCount(1);
      await expect(shown(app, place)).toBeVisible();
      await app.goto("/app/?link=consumer://Point");
      await expect(shown(app, left)).toBeVisible();
    });
  });
}

test.describe("a member in Brazil without e-mail and CPF", () => {
  test("is told what is missing, and where to add it", async ({ app, backend }) => {
    const tiago = () => backend.world.members.find(({ key }) => key === "tiago")!.consumer;
    backend.world.addresses.push({
      id: 5,
      version: 0,
      owner: tiago().openId,
      shippingUserName: "Tiago",
      shippingLine1: "Praça Tiradentes,,,,,7,,,,,Centro",
      shippingPostcode: "80010-000",
      shippingAddress: "Praça Tiradentes,7,Centro, Curitiba,Paraná,Brazil",
      flag: 1,
    });
    const openAddresses = async () => {
      await logInAs(app, "tiago");
      await app.goto("/app/?link=consumer://GiftList");
      await button(app, "Redeem").first().click();
      await button(app, /click here/).click();
    };
    await openAddresses();
    await button(app, /^Tiago/).click();
    await expect(shown(app, /complete Email validation/)).toBeVisible();
    await button(app, "Ok").click();
    await expect(shown(app, "Please verify your email")).toBeVisible();

    tiago().email = "tiago@mail.example";
    await openAddresses();
    await button(app, /^Tiago/).click();
    await expect(shown(app, /input CPF number/)).toBeVisible();
    await button(app, "Ok").click();
    // The marks come with the last digit, and stay when one more is typed.
    await box(app, "CPF").pressSequentially("529982247251");
    await expect(box(app, "CPF")).toHaveValue("529.982.247-25");
    await button(app, "Save").click();
    await app.getByRole("dialog").getByRole("button", { name: "Save" }).click();
    await button(app, /^Tiago/).click();
    await expect(shown(app, "Submit order")).toBeVisible();
  });
});

test.describe("when a membership day ends", () => {
  test.use({ ownClock: true });

  test("nobody pays the full price before having seen it", async ({ app, backend }) => {
    const { world } = backend;
    const { openId } = world.members.find(({ key }) => key === "mei")!.consumer;
    world.addresses.push({ id: 5, version: 0, owner: openId, shippingUserName: "Mei", flag: 1 });
    const gift = world.gifts.find(({ name }) => name === "Thermos flask")!;
    gift.membershipDayEndTime = Date.now() + 600_000;
    await logInAs(app, "mei");
    await app.goto("/app/?link=consumer://GiftList");
    await button(app, /^Thermos flask/).click();
    await button(app, "Redeem now").click();
    await button(app, /click here/).click();
    await button(app, /^Mei/).click();
    await button(app, "Redeem now").click();
    await expect(shown(app, "Points Required: 400 Point(s)")).toBeVisible();
    await app.clock.fastForward("11:00");
    await button(app, "Confirm").dblclick();
    await expect(shown(app, "Points Required: 500 Point(s)").first()).toBeVisible();
    expect(await ordersOf(app)).toHaveLength(0);
    await app.clock.runFor(5000);
    await button(app, "Confirm").click();
    await expect(shown(app, "Redemption completed")).toBeVisible();
    expect(await ordersOf(app)).toHaveLength(1);
  });
});

import { beforeEach, expect, test, vi } from "vitest";

import { keyValue } from "#/platform/keyValue";

import { countryApi } from "../api/countries";
import type { ServiceMessage } from "../api/messages";
import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";
import type { ConsumerInfo } from "../store/records";
import type { TextKey } from "../text/I18n";
import { loadCountryAttributes } from "./countryAttributes";
import { loadDisabledFeatureList, wrapForCheckingAvailablity } from "./features";
import { getGiftPoints } from "./gifts";
import { characterNumberLimit } from "./inputLimits";
import { checkProfile } from "./profile";
import { formatServiceMessage } from "./serviceMessage";
import { transferWarranties } from "./warranties";

const showToast = vi.hoisted(() => vi.fn<() => void>());
vi.mock("#/common/overlays/toast", () => ({
  Toast: { info: showToast, loading: () => () => undefined },
}));

const professional: ConsumerInfo = {
  id: 1,
  openId: "one",
  country: "IN",
  consumerTypeDes: "Professional User",
};

beforeEach(() => {
  vi.restoreAllMocks();
  showToast.mockClear();
  mainStore.dispatch({ type: "USER_LOGOUT" });
});

test("a press waits for the list of switched-off features, and of several the last one opens its page", async () => {
  let answer: (value: { value: string }) => void = () => undefined;
  const asked = vi.spyOn(countryApi, "getCustomParameter").mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  mainStore.dispatch(appActions.setConsumerInfo(professional));
  const opened = vi.fn<(name: string) => void>();
  const press = (feature: "Point" | "wallet" | "coupon") => {
    wrapForCheckingAvailablity(feature, () => opened(feature))();
  };

  void loadDisabledFeatureList();
  press("coupon");
  press("wallet");
  press("wallet");
  answer({ value: "Point, GiftList" });
  await vi.waitFor(() => expect(opened.mock.calls).toEqual([["wallet"]]));
  expect(asked).toHaveBeenCalledExactlyOnceWith("IN", "CONSUMER_DISABLED_FEATURES_PROFESSIONAL");
  press("Point");
  expect(opened).toHaveBeenCalledOnce();
  expect(showToast).toHaveBeenCalledOnce();
});

test("a list that is late counts once it comes, and the last one until then", async () => {
  vi.useFakeTimers();
  let answer: (value: { value: string }) => void = () => undefined;
  vi.spyOn(countryApi, "getCustomParameter").mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  vi.spyOn(keyValue, "get").mockResolvedValue("Point");
  mainStore.dispatch(appActions.setConsumerInfo(professional));
  const open = vi.fn<() => void>();
  wrapForCheckingAvailablity("wallet", open)();
  await vi.advanceTimersByTimeAsync(1900);
  expect(open).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(100);
  expect(open).toHaveBeenCalledOnce();
  expect(mainStore.getState().common.disabledFeatures).toEqual(["Point"]);
  answer({ value: "wallet" });
  await vi.advanceTimersByTimeAsync(0);
  expect(mainStore.getState().common.disabledFeatures).toEqual(["wallet"]);
  vi.useRealTimers();
});

test.each([
  ["Point,GiftList", ["Point", "GiftList"]],
  ["", []],
  [null, []],
])("without a network the last list %j counts", async (copy, features) => {
  vi.spyOn(countryApi, "getCustomParameter").mockRejectedValue(new Error("offline"));
  const read = vi.spyOn(keyValue, "get").mockResolvedValue(copy);
  mainStore.dispatch(appActions.setConsumerInfo(professional));
  await loadDisabledFeatureList();
  expect(read).toHaveBeenCalledWith("disabledFeaturesProfessional_IN");
  expect(mainStore.getState().common.disabledFeatures).toEqual(features);
});

test("a list that comes after a logout says nothing about the next member", async () => {
  let answer: (value: { value: string }) => void = () => undefined;
  vi.spyOn(countryApi, "getCustomParameter").mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  mainStore.dispatch(appActions.setConsumerInfo(professional));
  const loaded = loadDisabledFeatureList();
  mainStore.dispatch({ type: "USER_LOGOUT" });
  mainStore.dispatch(appActions.setConsumerInfo({ ...professional, id: 2, country: "MY" }));
  answer({ value: "Point" });
  await loaded;
  expect(mainStore.getState().common.disabledFeatures).toBeNull();
});

const complete = Object.fromEntries(
  "birthday name gender cellphone emailBnding trade shippingAddress postalCode city province states consumerTypeId firmName gstNumber"
    .split(" ")
    .map((field) => [field, "x"]),
);
test.each<[string, object, number | undefined]>([
  ["of a private user has no rate", { consumerTypeDes: "Private User" }, undefined],
  ["is complete with 0 for a gender", { ...complete, gender: 0 }, 100],
  ["lacks one of 13 fields in India", { ...complete, city: "" }, 92],
  [
    "in Brazil needs every part of the address",
    { ...complete, country: "BR", shippingAddress: "a,,,,,,,,,,c" },
    90,
  ],
  ["is never less than empty", { country: "BR" }, 0],
])("a profile %s", (_name, fields, rate) => {
  expect(checkProfile({ ...professional, ...fields }).rate).toBe(rate);
});

test.each<[TextKey, string, unknown]>([
  ["profile.name", "O'Neil", "The Name format is invalid."],
  ["profile.name", "Ana-Maria", ""],
  ["profile.postCode", "x".repeat(51), expect.stringContaining("limit of 50 characters")],
  ["profile.address", "x".repeat(500), ""],
])("the row %j with %j", (label, value, message) => {
  expect(characterNumberLimit(label, value)).toEqual(message);
});

test("warranty that waits for approval does not count yet", () => {
  const reward = { rewardType: "EXTENDED_WARRANTY", reward: 6 };
  const product = {
    purchaseDate: "2026-01-31",
    warranties: [
      { type: "STANDARD", warrantyDuration: 1 },
      { type: "REGISTER_EXTENSION", warrantyDuration: 12 },
    ],
    participatedResponse: {
      participatedDetails: [reward, { ...reward, grantStatus: "WAITING_FOR_APPROVAL" }],
    },
  };
  expect(transferWarranties(product)).toEqual({
    standardDuration: 1,
    extraDuration: 18,
    duration: 19,
    estimateStandardWarrantyEnd: "28-02-2026",
    estimateTotalWarrantyEnd: "31-08-2027",
  });
});

test("of a country's attributes with the same code the last one counts", async () => {
  const rows = ["000", "1 300 88"].map((value) => ({ code: "Hotline", value }));
  const reply = { data: { data: rows } } as Awaited<ReturnType<typeof countryApi.getProps>>;
  vi.spyOn(countryApi, "getProps").mockResolvedValue(reply);
  expect(await loadCountryAttributes("MY")).toEqual({ Hotline: "1 300 88" });
});

test("a gift costs the membership-day price only where that is lower", () => {
  const item = { membershipDayFlag: 1 };
  expect(getGiftPoints({ item, points: 1000, requiredPoints: 800 }, 2)).toBe("1,600 Point(s)");
  expect(getGiftPoints({ item, points: 800, requiredPoints: 800 }, 2)).toBe("1,600 Point(s)");
  const inAmbril = { ...item, giftTypeSubCategory: 1 };
  expect(getGiftPoints({ item: inAmbril, points: 9, requiredPoints: 5 }, 1)).toBe(
    "5 AMBRIL Point(s)",
  );
});

test("a service message shows what the back end fills in as plain text", () => {
  const message: ServiceMessage = {
    id: 1,
    title: "Coupon",
    content: "[reason] [from][to] Tap [here], [unknown]",
    messageType: "SERVICE",
    status: "N",
    configs: [
      { actionType: "RENDER_REASON", placeholder: "[reason]", params: { value: "<b>$& & more" } },
      {
        actionType: "RENDER_DURATION",
        placeholder: "[from]",
        destination: "#startDate#",
        params: { value: "1 May" },
      },
      {
        actionType: "RENDER_DURATION",
        placeholder: "[to]",
        destination: "#endDate#",
        params: { value: "9 May" },
      },
      {
        actionType: "RENDER_CLICK_HERE_NAVIGATE",
        placeholder: "[here]",
        destination: "coupon",
        params: {},
      },
      { actionType: "constructor", placeholder: "[unknown]" },
    ],
  };
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const { content, context } = formatServiceMessage(message);
  expect(content).toBe(
    '<br/><br/><span style="font-weight:bold">Reason:</span> &lt;b&gt;$&amp; &amp; more<br/><br/>' +
      ' [from]Validity: 1 May ~ 9 May Tap <span id="target" role="link" tabindex="0" style="color:#005691">here</span>, [unknown]',
  );
  expect(context).toEqual({ naviagateTo: "coupon", startDate: "1 May", endDate: "9 May" });
});

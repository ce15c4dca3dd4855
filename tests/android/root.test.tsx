import { beforeAll, beforeEach, describe, expect, jest, test } from "@jest/globals";
import { CommonActions } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";
import { DeviceEventEmitter } from "react-native";

import { App } from "../../app/App";
import { appRoutes } from "../../app/routes";
import * as start from "../../app/start/startDecision";
import type { PlainRouteOf } from "../../common/navigation/routeTable";
import { navigationRef } from "../../foundation/navigation/rootNavigation";
import type { RouteParams } from "../../foundation/navigation/routeParams";
import { appActions } from "../../foundation/store/actions";
import { mainStore, persistor } from "../../foundation/store/mainStore";
import type { ConsumerInfo } from "../../foundation/store/records";
import { issueTokens } from "../../stand-in/backend/tokens";
import type { World } from "../../stand-in/backend/world";

const backend = String(process.env["EXPO_PUBLIC_BACKEND"]);
const calls = jest.spyOn(globalThis, "fetch");
const complaints = jest.spyOn(console, "error");

beforeAll(() => persistor.restored);
beforeEach(() => {
  complaints.mockReset();
  for (const level of ["log", "warn"] as const) jest.spyOn(console, level).mockReturnValue();
});

test("a first start ends on the login page", async () => {
  const page = await open();
  expect(navigationRef.getCurrentRoute()?.name).toBe("loginPage");
  expect(page.contents).toContain("LOGIN WITH MY TAVIK ID");
});

describe("a phone draws for a member", () => {
  beforeAll(signIn);

  const [, ...screens] = appRoutes.map(({ name }) => name);
  test.each(screens)("%s", async (route) => {
    jest.spyOn(start, "decideStart").mockReturnValue({ route, params: params[route] } as never);
    const { contents, bareTexts } = await open();
    expect(contents).not.toHaveLength(0);
    expect(bareTexts).toHaveLength(0);
    expect(complaints.mock.calls).toHaveLength(0);
  });

  test("the other pages still, and takes the back key, when one can't be drawn", async () => {
    jest.spyOn(start, "decideStart").mockReturnValue({ route: "HomePage" });
    await open();
    // It needs a gift.
    act(() => navigationRef.dispatch(CommonActions.navigate("giftDetail")));
    expect(await screen.findByText("An unforeseen error has occurred")).toBeTruthy();
    act(() => DeviceEventEmitter.emit("hardwareBackPress"));
    expect(navigationRef.getCurrentRoute()?.name).toBe("Home");
    expect(await screen.findByText("REGISTER TOOLS")).toBeTruthy();
  });
});

const nothing = () => undefined;
const picture = { uri: `${backend}/pictures/members/amir.png` };
const branch = { id: 1, description: "Carpenter" };
const tool = { id: 1, name: "Combi drill", productName: "Combi drill", purchaseDate: 1 };
const campaign = {
  name: "Drill week",
  triggerEvent: "CONSUMER_REGISTER_PRODUCT",
  compaignId: 602,
  campaignDetails: [],
};

const gift = {
  productName: "Work gloves",
  points: 150,
  img: `${backend}/pictures/gifts/gloves.png`,
  item: { id: 403, name: "Work gloves", remark: "Size L" },
};

/** What the screens are opened with that are never opened without. */
const params: Partial<RouteParams> & Omit<RouteParams, PlainRouteOf<RouteParams>> = {
  availableSellers: { id: 901 },
  batchSubmitReview: {
    product: [{ productInfo: {}, registerProductSuccessInfo: { id: 1 }, invoice: "" }],
  },
  bannerDetail: { compaignId: 602 },
  binding: { nonce: "1" },
  certification: { item: tool },
  ciam: { type: 0 },
  countryList: { onChangeCountrySelect: nothing },
  featureView: { featureType: "connectivity", title: "Connectivity" },
  giftDetail: { item: gift },
  hotDealDetail: { item: campaign },
  hotDealSearch: { item: [campaign] },
  levelSelect: {
    id: 1,
    title: "Trade",
    pName: "tradeId",
    array: [{ description: "Wood", child: [branch] }],
  },
  maintenance: { params: { id: 1, title: "Back soon", startTime: 0, endTime: 4e12, userId: 1 } },
  messageContent: { item: { id: 1, content: "<p>Hello</p>", messageType: "SYSTEM" } },
  myReview: { productId: 1 },
  myBuddyView: { link: backend },
  NewERepairWrapper: { products: [1] },
  orderConfirmation: { item: gift, addressItem: { shippingAddress: "Klang" }, count: 1 },
  pdfWebview: { title: "Terms", url: `${backend}/pictures/documents/invoice.pdf` },
  phoneList: { contactArr: [{ displayName: "Ana", cellphone: "1" }], onClickSend: nothing },
  previewImage: { title: "Receipt", imageUrl: [picture, picture] },
  productDetail: { toolData: tool },
  productReview: { item: tool, fromReviewed: true },
  redeemCoupon: { id: 7001, item: { id: 901, couponName: "Bit set" } },
  redeemHistory: { giftTypes: [{ id: 41, value: "Accessories" }] },
  registerWebview: { title: "Terms", link: backend },
  rights: { page: "About Us" },
  Select: { id: 0, title: "User type", pName: "consumerTypeId", array: [branch], index: 0 },
  submitOrder: { item: gift },
  submitReview: { productId: 1 },
  successful: { point: 30 },
  surveyWebview: { survey: { surveyId: 1 }, onQuit: nothing },
  tc: { type: "tc" },
  video: { item: tool },
  withDraw: { upi: "9845010161", balance: 100, upiList: [] },
  withdrawStatus: { success: true },
  wxLogin: { location: backend, cookie: [], wechatAccessToken: "1", wechatOpenId: "1" },
};

/** A member of the stand-in's, who has just scanned a tool. */
async function signIn() {
  const reply = await fetch(`${backend}/desk/data/members`);
  const members = (await reply.json()) as World["members"];
  const member = members.find(({ consumer }) => consumer.country === "MY")!;
  const lifetimes = { tokens: { accessSeconds: 3600, refreshSeconds: 3600 } } as World;
  const { accessToken, refreshToken } = issueTokens(lifetimes, member);
  const code = "3601JK7100401000001MYPx7Kq";
  for (const action of [
    appActions.setToken(accessToken),
    appActions.setRefreshToken(refreshToken),
    appActions.setConsumerInfo(member.consumer as unknown as ConsumerInfo),
    appActions.setArea("MY"),
    appActions.setScanType("QR_CODE"),
    appActions.setCurrentScanType("PRODUCT_CODE"),
    appActions.setCurrentScanCode(code),
    appActions.setRawScanCode(code),
  ])
    mainStore.dispatch(action);
}

/** Starts the app and waits until the back end has answered everything, also what an answer led to. */
async function open() {
  const app = render(<App />);
  let answered;
  do {
    answered = calls.mock.calls.length;
    await act(async () => {
      await Promise.allSettled(calls.mock.results.map(({ value }) => value as unknown));
      await new Promise((resolve) => setTimeout(resolve, 10));
    });
  } while (calls.mock.calls.length > answered);
  return drawn(app.toJSON());
}

type Node = ReturnType<ReturnType<typeof render>["toJSON"]> | string;

/** What there is to see, and the texts outside of a `Text`, which end the app on a phone. */
function drawn(node: Node, inText = false): { contents: string[]; bareTexts: string[] } {
  if (typeof node === "string") return { contents: [node], bareTexts: inText ? [] : [node] };
  if (Array.isArray(node)) return joined(node.map((part) => drawn(part, inText)));
  const parts = (node?.children ?? []).map((part) => drawn(part, inText || node?.type === "Text"));
  const isContent = /Image|Web|Camera|Pdf/.test(node?.type ?? "");
  return joined([{ contents: isContent ? [node!.type] : [], bareTexts: [] }, ...parts]);
}

const joined = (parts: ReturnType<typeof drawn>[]) => ({
  contents: parts.flatMap(({ contents }) => contents),
  bareTexts: parts.flatMap(({ bareTexts }) => bareTexts),
});

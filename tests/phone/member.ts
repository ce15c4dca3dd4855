import type { PlainRouteOf } from "#/common/navigation/routeTable";
import type { RouteParams } from "#/foundation/navigation/routeParams";
import type { appActions } from "#/foundation/store/actions";
import type { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import { seedMembers } from "#/stand-in/backend/seed/members";
import { issueTokens } from "#/stand-in/backend/tokens";
import type { World } from "#/stand-in/backend/world";

/** Fills the store for a member of the stand-in, who has just scanned a tool. */
export function signIn(
  { dispatch }: Pick<typeof mainStore, "dispatch">,
  actions: typeof appActions,
): void {
  const member = seedMembers().find(({ consumer }) => consumer.country === "MY")!;
  const lifetimes = { tokens: { accessSeconds: 3600, refreshSeconds: 3600 } } as World;
  const { accessToken, refreshToken } = issueTokens(lifetimes, member);
  const code = "3601JK7100401000001MYPx7Kq";
  for (const action of [
    actions.setToken(accessToken),
    actions.setRefreshToken(refreshToken),
    actions.setConsumerInfo(member.consumer as unknown as ConsumerInfo),
    actions.setArea("MY"),
    actions.setScanType("QR_CODE"),
    actions.setCurrentScanType("PRODUCT_CODE"),
    actions.setCurrentScanCode(code),
    actions.setRawScanCode(code),
  ])
    dispatch(action);
}

const nothing = () => undefined;

/** The parameters of the pages that are never opened without any. */
export function paramsOfRoutes(
  backend: string,
): Partial<RouteParams> & Omit<RouteParams, PlainRouteOf<RouteParams>> {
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
  return {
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
}

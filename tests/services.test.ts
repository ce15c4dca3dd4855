import { afterAll, beforeAll, expect, test } from "vitest";

import type { HttpReply } from "#/common/http/sendRequest";
import { availabilityApi } from "#/foundation/api/availability";
import { campaignApi } from "#/foundation/api/campaigns";
import { catalogueApi } from "#/foundation/api/catalogue";
import { countryApi } from "#/foundation/api/countries";
import { giftApi } from "#/foundation/api/gifts";
import { loginApi } from "#/foundation/api/login";
import { memberApi } from "#/foundation/api/member";
import { messageApi } from "#/foundation/api/messages";
import { myToolsApi } from "#/foundation/api/myTools";
import { pointsApi } from "#/foundation/api/points";
import { productApi } from "#/foundation/api/products";
import { referralApi } from "#/foundation/api/referral";
import { registrationApi } from "#/foundation/api/registration";
import { reviewApi } from "#/foundation/api/reviews";
import { shippingAddressApi } from "#/foundation/api/shippingAddresses";
import { termsApi } from "#/foundation/api/terms";
import { uploadApi } from "#/foundation/api/uploads";
import { walletApi } from "#/foundation/api/wallet";
import { appSettings } from "#/foundation/settings/appSettings";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import { type Backend, startBackend } from "#/stand-in/backend/server";
import { issueTokens } from "#/stand-in/backend/tokens";

let backend: Backend;
let consumer: ConsumerInfo;
const country = "IN";

beforeAll(async () => {
  backend = await startBackend();
  appSettings.currentEnv.baseURL = backend.url;
  appSettings.currentEnv.china_baseUrl = backend.url;
  const member = backend.world.members.find((one) => one.consumer["id"] === 102)!;
  consumer = member.consumer as unknown as ConsumerInfo;
  const { accessToken, refreshToken } = issueTokens(backend.world, member);
  mainStore.dispatch(appActions.setToken(accessToken));
  mainStore.dispatch(appActions.setRefreshToken(refreshToken));
});

afterAll(() => backend.close());

const text = expect.any(String) as unknown;
const number = expect.any(Number) as unknown;
const flag = expect.any(Boolean) as unknown;
const list = expect.any(Array) as unknown;
const something = expect.anything() as unknown;
const some = (row: unknown) => expect.arrayContaining([row]) as unknown;
const one = (fields: object) => expect.objectContaining(fields) as unknown;
const payload = (data: unknown) => one({ data });
const rows = (row: unknown) => one({ dataList: some(row) });

const consumerQuery = { userCategory: "CONSUMER" } as const;
const hotQuery = {
  ...consumerQuery,
  page: 0,
  perPage: 1000,
  userType: 12,
  country,
  hot: 1,
  status: 1,
} as const;
const numbers = { bareToolNumber: "0", serialNumber: "0", country };
const month = { dateTo: 4e12, page: 0, perPage: 100 };
const rewardQuery = { ...consumerQuery, ...month, userId: 102, country };

/** Each call, with the values that screens read from its reply. */
const calls: [string, () => Promise<HttpReply>, unknown][] = [
  [
    "getCIAMLink",
    () => loginApi.getCIAMLink({ imei: "1", location: country, language: "en" }),
    payload(text),
  ],
  [
    "getOuthLink",
    () =>
      loginApi.getOuthLink({
        code: consumer.openId,
        location: country,
        userType: "CONSUMER",
        language: "en",
        type: 0,
      }),
    payload(text),
  ],
  ["getCiamAccountDeletionUrl", () => loginApi.getCiamAccountDeletionUrl(102), payload(text)],

  ["getUserInfo", () => memberApi.getUserInfo(), payload(one({ id: 102, consumerTypeDes: text }))],
  [
    "getConsumerTypeListByCountry",
    () => memberApi.getConsumerTypeListByCountry(country),
    some(one({ id: number, description: text })),
  ],
  [
    "getTradeList",
    () => memberApi.getTradeList(),
    payload(some({ trade: text, subTrade: some(one({ id: number, subTrade: text })) })),
  ],
  [
    "getPolicies",
    () => termsApi.getPolicies(102),
    payload(one({ tcInfos: one({ reSigned: flag }), smsInfos: one({ acceptedFlag: flag }) })),
  ],
  [
    "getMemberInfos",
    () => memberApi.getMemberInfos(102),
    payload(one({ assetList: some(one({ score: number })) })),
  ],
  ["monitorAbnormalBehavior", () => memberApi.monitorAbnormalBehavior(), payload(text)],
  ["getDeletionStatus", () => memberApi.getDeletionStatus(consumer.openId), payload(flag)],
  [
    "getServiceMessageList",
    () =>
      messageApi.getServiceMessageList({
        country,
        userId: 102,
        userType: "CONSUMER",
        msgType: "",
        page: 0,
        perPage: 20,
        language: "en",
      }),
    one({
      dataList: some(one({ id: something, title: text, messageType: text, status: text })),
      summaryInfo: one({ totalNum: number }),
    }),
  ],
  [
    "searchSellerName",
    () => registrationApi.searchSellerName(country, "a"),
    rows(one({ id: something, name: text })),
  ],
  [
    "searchSellerName, text with a meaning",
    () => registrationApi.searchSellerName(country, "O'Neil;(a,b)\\"),
    { dataList: [], total: 0 },
  ],
  ["getNewShortUrl", () => referralApi.getNewShortUrl({ country, language: "en" }), payload(text)],
  [
    "getMiniProgramQrCode",
    () => referralApi.getMiniProgramQrCode({ scene: "", page: "", is_hyaline: false }),
    expect.any(ArrayBuffer),
  ],
  ["cashSummary", () => walletApi.cashSummary(), payload(something)],
  ["cashTransactions", () => walletApi.cashTransactions(month), one({ dataList: list })],
  [
    "updateToken",
    () => messageApi.updateToken(consumer.openId, "push/token", "(Pixel)Google"),
    something,
  ],

  [
    "participated",
    () => pointsApi.participated({ ...rewardQuery, rewardType: "POINTS_REWARD" }),
    rows(one({ rewardAmount: number, rewardTime: something })),
  ],
  [
    "pointsByUser",
    () => pointsApi.pointsByUser(consumerQuery),
    payload(one({ balanceAmount: number })),
  ],
  [
    "ambrilPointsByUser",
    () => pointsApi.ambrilPointsByUser(consumerQuery),
    payload(one({ balanceAmount: number })),
  ],
  ["expirePointsByUser", () => pointsApi.expirePointsByUser({ userId: 102 }), payload(list)],
  [
    "getCashesStatistics",
    () => walletApi.getCashesStatistics({ ...consumerQuery, country }),
    payload(one({ balanceAmount: number })),
  ],

  [
    "getCurrentCampaign",
    () => campaignApi.getCurrentCampaign(1, { userSubtype: 12 }),
    payload(list),
  ],
  [
    "getBannerList",
    () => campaignApi.getBannerList({ userType: "CONSUMER", userCode: 102 }),
    payload(some(one({ adName: text, imgBlobId: text }))),
  ],
  [
    "compaigns",
    () => campaignApi.compaigns(hotQuery),
    rows(one({ campaignName: text, triggerEvent: text })),
  ],
  ["compaignCoupons", () => campaignApi.compaignCoupons(hotQuery), payload(list)],
  [
    "getCampaignWithDetail",
    () =>
      campaignApi.getCampaignWithDetail({
        country,
        triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER",
        hot: 0,
        page: 0,
        perPage: 10,
        status: 1,
      }),
    rows(one({ dimensionConsumer: number })),
  ],
  [
    "getGiftType",
    () => giftApi.getGiftType("CONSUMER", 12),
    payload(some(one({ id: something, value: text }))),
  ],
  [
    "getGiftList",
    () =>
      giftApi.getGiftList({
        giftStatus: 1,
        country,
        page: 0,
        perPage: 1000,
        targetUser: "CONSUMER",
        giftName: "",
      }),
    rows(one({ name: text, giftDetails: some(one({ category: text })) })),
  ],
  ["getPaytm", () => walletApi.getPaytm(), payload([one({ paymentLinkId: "arjun@okaxis" })])],
  ["deletePaytm", () => walletApi.deletePaytm("UPI"), something],
  [
    "linkUPI",
    () => walletApi.linkUPI("9845010102"),
    payload({ vpaDetails: [{ virtualAddress: "arjun@okaxis" }] }),
  ],
  ["sentOTP", () => walletApi.sentOTP({ country, userType: "CONSUMER" }, "UPI"), something],
  ["consumedToday", () => walletApi.consumedToday(), payload(something)],
  ["getFlowId", () => registrationApi.getFlowId(), payload(text)],
  [
    "getCompanyInfo",
    () => memberApi.getCompanyInfo("to/ols", 1),
    payload(one({ result: one({ items: list }) })),
  ],

  [
    "getConsumerTools",
    () => myToolsApi.getConsumerTools(102),
    payload(some(one({ id: number, name: text }))),
  ],
  [
    "getProductList",
    () => catalogueApi.getProductList({ perPage: 10_000, country, segmentName: "" }),
    payload(one({ content: some(one({ productName: text, baretoolNum: text })) })),
  ],
  ["getRoughSegment", () => catalogueApi.getRoughSegment(country), payload(some(text))],
  [
    "getProductNameAndSegmentName",
    () => catalogueApi.getProductNameAndSegmentName(country),
    payload(some(text)),
  ],
  [
    "getReviewList",
    () => reviewApi.getReviewList({ page: 0, perPage: 10, type: 1 }),
    payload(one({ content: list, totalElements: number })),
  ],
  [
    "uploadImg",
    () => uploadApi.uploadImg({ base64String: "data:image/png;base64,iVBORw0KGgo=" }),
    payload(one({ uri: text })),
  ],

  [
    "getCountryList",
    () => countryApi.getCountryList(),
    payload(some(one({ value: country, description: "India" }))),
  ],
  ["getIndustryList", () => memberApi.getIndustryList(), payload(list)],
  [
    "getSystemParameter",
    () => countryApi.getSystemParameter("COUNTRY", country),
    rows(one({ value: country })),
  ],
  [
    "getIsEnableKitRegistration",
    () => countryApi.getIsEnableKitRegistration(country),
    rows(one({ value: something })),
  ],
  ["getClause", () => termsApi.getClause(0, country, "CONSUMER"), payload(one({ content: text }))],
  [
    "getProps",
    () => countryApi.getProps(country),
    payload(some(one({ code: "Hotline", value: text }))),
  ],
  [
    "getAppPublishVersion",
    () => availabilityApi.getAppPublishVersion("Android_Consumer", "1.0.0"),
    one({ version: text }),
  ],
  [
    "getLocationIpInfo",
    () => countryApi.getLocationIpInfo(),
    one({ countryRegion: one({ isoCode: text }) }),
  ],
  ["getMasterDataAction", () => availabilityApi.getMasterDataAction("USER_APP"), list],
  [
    "getOccpuation",
    () => memberApi.getOccpuation(12, country),
    payload(some(one({ id: number, name: text }))),
  ],
  ["getProvinces", () => countryApi.getProvinces(country), some(one({ province: text }))],
  [
    "getLocation",
    () => countryApi.getLocation(12.9, 77.6),
    one({ addressComponent: one({ country_code_iso2: text }) }),
  ],
  [
    "getAnnouncementOne",
    () => termsApi.getAnnouncementOne("AU", country, "CONSUMER"),
    one({ content: text }),
  ],
  ["getShippingAddress", () => shippingAddressApi.getShippingAddress(), payload(list)],
  ["getBoxProductInfo, unknown box", () => productApi.getBoxProductInfo("none", country), {}],
  ["getBrandList", () => registrationApi.getBrandList(), rows(one({ name: text }))],
];

test.each(calls)("%s", async (_name, call, body) => {
  const { data } = await call();
  expect(data).toEqual(body);
});

test("a refused code says why", async () => {
  await expect(registrationApi.getProductInfoFromBaretool(numbers)).rejects.toMatchObject({
    data: { messageList: [{ content: text }] },
  });
});

test("an expiring login is renewed by the identity service", async () => {
  backend.world.tokens.accessSeconds = 100;
  const member = backend.world.members.find((one) => one.consumer["id"] === 102)!;
  mainStore.dispatch(appActions.setToken(issueTokens(backend.world, member).accessToken));
  backend.world.tokens.accessSeconds = 3600;
  const before = mainStore.getState().login.refreshToken;
  await memberApi.getUserInfo();
  expect(mainStore.getState().login.refreshToken).not.toBe(before);
});

import { afterAll, beforeAll, expect, test } from "vitest";

import { campaignApi } from "../foundation/api/campaign";
import type { ApiResponse } from "../foundation/api/http";
import { masterdataApi } from "../foundation/api/masterdata";
import { oauthApi } from "../foundation/api/oauth";
import { productApi } from "../foundation/api/product";
import { reportApi } from "../foundation/api/report";
import { userApi } from "../foundation/api/user";
import { appSettings } from "../foundation/settings/appSettings";
import { appActions } from "../foundation/store/actions";
import { mainStore } from "../foundation/store/mainStore";
import type { ConsumerInfo } from "../foundation/store/records";
import { type Backend, startBackend } from "../stand-in/backend/server";
import { issueTokens } from "../stand-in/backend/tokens";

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

/** Each call with what the screens read from its reply. */
const calls: [string, () => Promise<ApiResponse>, unknown][] = [
  [
    "getCIAMLink",
    () => oauthApi.getCIAMLink({ imei: "1", location: country, language: "en" }),
    payload(text),
  ],
  [
    "getOuthLink",
    () =>
      oauthApi.getOuthLink({
        code: consumer.openId,
        location: country,
        userType: "CONSUMER",
        language: "en",
        type: 0,
      }),
    payload(text),
  ],
  ["getCiamAccountDeletionUrl", () => oauthApi.getCiamAccountDeletionUrl(102), payload(text)],

  ["getUserInfo", () => userApi.getUserInfo(), payload(one({ id: 102, consumerTypeDes: text }))],
  [
    "getConsumerTypeListByCountry",
    () => userApi.getConsumerTypeListByCountry(country),
    some(one({ id: number, description: text })),
  ],
  [
    "getTradeList",
    () => userApi.getTradeList(),
    payload(some({ trade: text, subTrade: some(one({ id: number, subTrade: text })) })),
  ],
  [
    "getPolicies",
    () => userApi.getPolicies(102),
    payload(one({ tcInfos: one({ reSigned: flag }), smsInfos: one({ acceptedFlag: flag }) })),
  ],
  [
    "getMemberInfos",
    () => userApi.getMemberInfos(102),
    payload(one({ assetList: some(one({ score: number })) })),
  ],
  ["monitorAbnormalBehavior", () => userApi.monitorAbnormalBehavior(), payload(text)],
  ["getDeletionStatus", () => userApi.getDeletionStatus(consumer.openId), payload(flag)],
  [
    "getServiceMessageList",
    () =>
      userApi.getServiceMessageList({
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
    () => userApi.searchSellerName(country, "a"),
    rows(one({ id: something, name: text })),
  ],
  [
    "searchSellerName, text with a meaning",
    () => userApi.searchSellerName(country, "O'Neil;(a,b)\\"),
    { dataList: [], total: 0 },
  ],
  ["getNewShortUrl", () => userApi.getNewShortUrl({ country, language: "en" }), payload(text)],
  [
    "getMiniProgramQrCode",
    () => userApi.getMiniProgramQrCode({ scene: "", page: "", is_hyaline: false }),
    expect.any(ArrayBuffer),
  ],
  ["cashSummary", () => userApi.cashSummary(), payload(something)],
  ["cashTransactions", () => userApi.cashTransactions(month), one({ dataList: list })],
  [
    "updateToken",
    () => userApi.updateToken(consumer.openId, "push/token", "(Pixel)Google"),
    something,
  ],

  [
    "participated",
    () => reportApi.participated({ ...rewardQuery, rewardType: "POINTS_REWARD" }),
    rows(one({ rewardAmount: number, rewardTime: something })),
  ],
  [
    "pointsByUser",
    () => reportApi.pointsByUser(consumerQuery),
    payload(one({ balanceAmount: number })),
  ],
  [
    "ambrilPointsByUser",
    () => reportApi.ambrilPointsByUser(consumerQuery),
    payload(one({ balanceAmount: number })),
  ],
  ["expirePointsByUser", () => reportApi.expirePointsByUser({ userId: 102 }), payload(list)],
  [
    "getCashesStatistics",
    () => reportApi.getCashesStatistics({ ...consumerQuery, country }),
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
    () => campaignApi.getGiftType("CONSUMER", 12),
    payload(some(one({ id: something, value: text }))),
  ],
  [
    "getGiftList",
    () =>
      campaignApi.getGiftList({
        giftStatus: 1,
        country,
        page: 0,
        perPage: 1000,
        targetUser: "CONSUMER",
        giftName: "",
      }),
    rows(one({ name: text, giftDetails: some(one({ category: text })) })),
  ],
  ["consumedToday", () => campaignApi.consumedToday(), payload(something)],
  ["getFlowId", () => campaignApi.getFlowId(), payload(text)],
  [
    "getCompanyInfo",
    () => campaignApi.getCompanyInfo("to/ols", 1),
    payload(one({ result: one({ items: list }) })),
  ],

  [
    "getConsumerTools",
    () => productApi.getConsumerTools(102),
    payload(some(one({ id: number, name: text }))),
  ],
  [
    "getProductList",
    () => productApi.getProductList({ perPage: 10_000, country, segmentName: "" }),
    payload(one({ content: some(one({ productName: text, baretoolNum: text })) })),
  ],
  ["getRoughSegment", () => productApi.getRoughSegment(country), payload(some(text))],
  [
    "getProductNameAndSegmentName",
    () => productApi.getProductNameAndSegmentName(country),
    payload(some(text)),
  ],
  [
    "getReviewList",
    () => productApi.getReviewList({ page: 0, perPage: 10, type: 1 }),
    payload(one({ content: list, totalElements: number })),
  ],
  [
    "uploadImg",
    () => productApi.uploadImg({ base64String: "data:image/png;base64,iVBORw0KGgo=" }),
    payload(one({ uri: text })),
  ],

  [
    "getCountryList",
    () => masterdataApi.getCountryList(),
    payload(some(one({ value: country, description: "India" }))),
  ],
  ["getIndustryList", () => masterdataApi.getIndustryList(), payload(list)],
  [
    "getSystemParameter",
    () => masterdataApi.getSystemParameter("COUNTRY", country),
    rows(one({ value: country })),
  ],
  [
    "getIsEnableKitRegistration",
    () => masterdataApi.getIsEnableKitRegistration(country),
    rows(one({ value: something })),
  ],
  [
    "getClause",
    () => masterdataApi.getClause(0, country, "CONSUMER"),
    payload(one({ content: text })),
  ],
  [
    "getProps",
    () => masterdataApi.getProps(country),
    payload(some(one({ code: "Hotline", value: text }))),
  ],
  [
    "getAppPublishVersion",
    () => masterdataApi.getAppPublishVersion("Android_Consumer", "1.0.0"),
    one({ version: text }),
  ],
  [
    "getLocationIpInfo",
    () => masterdataApi.getLocationIpInfo(),
    one({ countryRegion: one({ isoCode: text }) }),
  ],
  ["getMasterDataAction", () => masterdataApi.getMasterDataAction("USER_APP"), list],
  [
    "getOccpuation",
    () => masterdataApi.getOccpuation(12, country),
    payload(some(one({ id: number, name: text }))),
  ],
  ["getProvinces", () => masterdataApi.getProvinces(country), some(one({ province: text }))],
  [
    "getLocation",
    () => masterdataApi.getLocation(12.9, 77.6),
    one({ addressComponent: one({ country_code_iso2: text }) }),
  ],
  [
    "getAnnouncementOne",
    () => masterdataApi.getAnnouncementOne("AU", country, "CONSUMER"),
    one({ content: text }),
  ],
  ["getShippingAddress", () => masterdataApi.getShippingAddress(), payload(list)],
  ["getBoxProductInfo, unknown box", () => masterdataApi.getBoxProductInfo("none", country), {}],
  ["getBrandList", () => masterdataApi.getBrandList(), rows(one({ name: text }))],
];

test.each(calls)("%s", async (_name, call, body) => {
  const { data } = await call();
  expect(data).toEqual(body);
});

test("a refused code says why", async () => {
  await expect(productApi.getProductInfoFromBaretool(numbers)).rejects.toMatchObject({
    data: { messageList: [{ content: text }] },
  });
});

test("an expiring login is renewed by the identity service", async () => {
  backend.world.tokens.accessSeconds = 100;
  const member = backend.world.members.find((one) => one.consumer["id"] === 102)!;
  mainStore.dispatch(appActions.setToken(issueTokens(backend.world, member).accessToken));
  backend.world.tokens.accessSeconds = 3600;
  const before = mainStore.getState().login.refreshToken;
  await userApi.getUserInfo();
  expect(mainStore.getState().login.refreshToken).not.toBe(before);
});

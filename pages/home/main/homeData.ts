import { campaignApi } from "../../../foundation/api/campaigns";
import { type CountryAttribute, countryApi } from "../../../foundation/api/countries";
import { memberApi } from "../../../foundation/api/member";
import { messageApi } from "../../../foundation/api/messages";
import type { ApiResponse } from "../../../foundation/api/http";
import {
  getLoginChannelToCookieMapInStorage,
  setLoginChannelToCookieMapInStorage,
} from "../../../foundation/identity/cookies";
import { LOGIN_CHANNEL, SOCIAL_LOGIN_TYPE } from "../../../foundation/settings/constants";
import { appActions } from "../../../foundation/store/actions";
import { mainStore } from "../../../foundation/store/mainStore";
import type { ConsumerInfo } from "../../../foundation/store/records";
import { I18n } from "../../../foundation/text/I18n";
import { cookies } from "../../../platform/cookies";

type Member = Pick<ConsumerInfo, "id" | "country">;

const { dispatch } = mainStore;
const newest = new Map<string, Promise<unknown>>();

/**
 * Stores what a call brings. Without an answer the last known values stay. An answer that a newer one has
 * overtaken, or whose member has logged out, is dropped.
 */
async function load<Body>(
  what: string,
  { id }: Pick<Member, "id">,
  call: Promise<ApiResponse<Body>>,
  store: (body: Body) => void,
): Promise<void> {
  newest.set(what, call);
  try {
    const { data } = await call;
    const isWanted = mainStore.getState().login.consumerInfo?.id === id;
    if (isWanted && newest.get(what) === call) store(data);
  } catch {
    // The HTTP client has told the log; the member can do without.
  }
}

export const loadBanners = (member: Member) =>
  load(
    "banners",
    member,
    campaignApi.getBannerList({ userType: "CONSUMER", userCode: member.id }),
    ({ data }) => {
      const banners = data ?? [];
      dispatch(
        appActions.setBannerIdList(banners.flatMap((banner) => banner.linkedCampaign || [])),
      );
      dispatch(appActions.setBannerList(banners));
    },
  );

export function loadUnread(member: Member): Promise<void> {
  const { unreadList } = mainStore.getState().global;
  dispatch(appActions.setUnreadList({ ...unreadList, tabIndex: 0 }));
  const query = {
    msgType: "",
    userId: member.id,
    userType: "CONSUMER",
    country: member.country,
    language: I18n.locale,
    page: 0,
    perPage: 1,
  } as const;
  return load("unread", member, messageApi.getServiceMessageList(query), ({ summaryInfo }) => {
    const { totalNum: total, systemNum, marketingNum, serviceNum } = summaryInfo;
    const counts = { total, system: systemNum, marketing: marketingNum, service: serviceNum };
    dispatch(appActions.setUnreadList({ ...counts, tabIndex: 0 }));
    dispatch(appActions.setUnreadMessageAmount(total));
  });
}

export const loadMembership = (member: Member) =>
  load("membership", member, memberApi.getMemberInfos(member.id), ({ data }) => {
    dispatch(
      appActions.setMembershipInfo({
        points: data?.assetList?.[1]?.score,
        ambrilPoints: data?.assetList?.[2]?.score,
        gradeName: data?.grade?.name,
        membershipLevel: data?.grade?.level,
      }),
    );
  });

export const loadCountry = (member: Member) =>
  load(
    "country",
    member,
    countryApi.getSystemParameter("COUNTRY", member.country),
    ({ dataList }) => {
      const rows = dataList ?? [];
      dispatch(appActions.setCountryListInfo(rows));
      dispatch(
        appActions.setCurrentCountryInfo(rows.find(({ value }) => value === member.country) ?? {}),
      );
    },
  );

export const loadHotline = (member: Member) =>
  load("hotline", member, countryApi.getProps(member.country), ({ data }) => {
    const phone = lastValue(data, "Hotline");
    const email = lastValue(data, "Service Email");
    if (phone !== undefined) dispatch(appActions.setHotlinePhone(phone));
    if (email !== undefined) dispatch(appActions.setHotlineEmail(email));
  });

const lastValue = (attributes: readonly CountryAttribute[] | null, wanted: string) =>
  attributes?.findLast(({ code }) => code === wanted)?.value;

/** Keeps the cookies of the login page, so that the next login finds them again. */
export async function keepLoginCookies(): Promise<void> {
  const { ciamLink, loginChannel, socialLoginType } = mainStore.getState().login;
  if (!ciamLink) return;
  try {
    const map = { ...(await getLoginChannelToCookieMapInStorage()) };
    map[loginChannel] = { ...map[loginChannel], cookie: await cookies.get(ciamLink) };
    if (socialLoginType === SOCIAL_LOGIN_TYPE.newSocialAccountReLogin) {
      delete map[LOGIN_CHANNEL.normalLogin];
    }
    await setLoginChannelToCookieMapInStorage(map);
    dispatch(appActions.setSocialLoginType(""));
  } catch (failure) {
    // Its message may quote a cookie.
    console.warn("The login's cookies are not kept.", failure instanceof Error ? failure.name : "");
  }
}

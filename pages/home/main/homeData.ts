import { useEffect } from "react";

import { campaignApi } from "../../../foundation/api/campaigns";
import { countryApi } from "../../../foundation/api/countries";
import { useReply } from "../../../foundation/api/useReply";
import {
  getLoginChannelToCookieMapInStorage,
  setLoginChannelToCookieMapInStorage,
} from "../../../foundation/identity/cookies";
import { loadCountryAttributes } from "../../../foundation/member/countryAttributes";
import { loadMembership } from "../../../foundation/member/membership";
import { LOGIN_CHANNEL, SOCIAL_LOGIN_TYPE } from "../../../foundation/settings/constants";
import { traitsOf } from "../../../foundation/settings/countries";
import { appActions } from "../../../foundation/store/actions";
import { mainStore } from "../../../foundation/store/mainStore";
import type { ConsumerInfo } from "../../../foundation/store/records";
import { cookies } from "../../../platform/cookies";
import { crashReporting } from "../../../platform/crashReporting";
import { loadMessages, storeUnread } from "../messages/readMarks";

const { dispatch } = mainStore;

/**
 * Brings what the home page shows, and other pages count on, into the store. Without an answer the last known values
 * stay. A component of its own, since it is drawn anew with each answer.
 */
export function HomeData({ member: { id, country } }: { member: ConsumerInfo }) {
  const options = { about: { id, country }, isSilent: true };
  const once = { ...options, whenCovered: true };
  const onEachVisit = { ...options, onReturn: "refresh" } as const;

  useEffect(() => {
    crashReporting.setUserId(String(id));
    crashReporting.setAttribute("Country", country);
  }, [id, country]);
  useEffect(() => void keepLoginCookies(), []);
  useReply({
    ...once,
    ask: () => countryApi.getSystemParameter("COUNTRY", country),
    onReply: ({ data: { dataList } }) => {
      const rows = dataList ?? [];
      dispatch(appActions.setCountryListInfo(rows));
      dispatch(appActions.setCurrentCountryInfo(rows.find(({ value }) => value === country) ?? {}));
    },
  });
  useReply({
    ...once,
    ask: () => loadCountryAttributes(country),
    onReply: ({ Hotline: phone, "Service Email": email }) => {
      if (phone !== undefined) dispatch(appActions.setHotlinePhone(phone));
      if (email !== undefined) dispatch(appActions.setHotlineEmail(email));
    },
  });
  useReply({
    ...onEachVisit,
    ask: () => campaignApi.getBannerList({ userType: "CONSUMER", userCode: id }),
    onReply: ({ data }) => {
      const banners = data.data ?? [];
      const campaigns = banners.flatMap((banner) => banner.linkedCampaign || []);
      dispatch(appActions.setBannerIdList(campaigns));
      dispatch(appActions.setBannerList(banners));
    },
  });
  useReply({
    ...onEachVisit,
    ask: (member) => loadMessages(member, { kind: "", page: 0, perPage: 1 }),
    onReply: ({ unread }) => {
      if (unread) storeUnread(unread);
    },
  });
  useReply({
    ...onEachVisit,
    about: traitsOf(country).hasMembershipLevels ? id : undefined,
    ask: loadMembership,
    onReply: (membership) => dispatch(appActions.setMembershipInfo(membership)),
  });
  return null;
}

/** Keeps the cookies of the login page, so that the next login finds them again. */
async function keepLoginCookies(): Promise<void> {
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

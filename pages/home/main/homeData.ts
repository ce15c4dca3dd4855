import { useEffect } from "react";

import { campaignApi } from "#/foundation/api/campaigns";
import { countryApi } from "#/foundation/api/countries";
import { useReply } from "#/foundation/api/useReply";
import { loadCountryAttributes } from "#/foundation/member/countryAttributes";
import { loadMembership } from "#/foundation/member/membership";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import { crashReporting } from "#/platform/crashReporting";

import { loadMessages, storeUnread } from "../messages/readMarks";
import { keepLoginCookies } from "./loginCookies";

const { dispatch } = mainStore;

/**
 * Loads into the store what the home page and others show. If a call fails, the last known values stay. A component of
 * its own, because it renders again with each answer.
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

import { useEffect, useState } from "react";
import { View } from "react-native";

import { useIsScreenFocused } from "#/common/overlays/layers";
import { preloadWaysOn } from "#/foundation/navigation/screens";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TabPages } from "#/foundation/widgets/topTabs";

import { CouponTab } from "./couponTab";

const groups = ["valid", "used", "expired"] as const;

/** The member's coupons: those to redeem, those redeemed and those that were left to expire. */
export function Coupon() {
  const counts = useAppSelector(({ coupon }) => coupon.coupons);
  const round = useRound();
  // Preload both pages: the member may be standing at a counter.
  useEffect(() => preloadWaysOn(["redeemCoupon", "couponStatus"]), []);

  const titles = I18n.t("coupon.types");
  const tabs = groups.map((name, at) => ({
    name,
    text: `${titles[at]}${(counts[at] ?? 0) > 0 ? `(${counts[at]})` : ""}`,
  }));
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("coupon.index.title")} />
      <TabPages tabs={tabs}>
        {(group, isShown) => <CouponTab key={round} group={group} isShown={isShown} />}
      </TabPages>
    </View>
  );
}

/** Grows whenever all lists have to reload because a coupon was redeemed. */
function useRound(): number {
  const navigation = useAppNavigation<"coupon">();
  const params = useRouteParams<"coupon">();
  // Read on every return, because the router may change `refresh` without new `params`.
  const isDue = useIsScreenFocused() && params?.refresh === true;
  const [last, setLast] = useState({ round: 0, wasDue: false });
  // Set while rendering, so that the old lists don't load another page first.
  if (isDue !== last.wasDue) setLast({ round: last.round + (isDue ? 1 : 0), wasDue: isDue });
  useEffect(() => {
    if (isDue) navigation.setParams({ refresh: false });
  }, [isDue, navigation]);
  return last.round;
}

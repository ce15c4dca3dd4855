import { useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { shallowEqual } from "react-redux";

import { type CouponStatus, couponApi, type UserCoupon } from "#/foundation/api/coupons";
import { recordsOf } from "#/foundation/api/lists";
import { usePages } from "#/foundation/api/usePages";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { mainStore } from "#/foundation/store/mainStore";
import { couponActions } from "#/foundation/store/slices/coupon";
import { PagedList } from "#/foundation/widgets/pagedList";

import { CouponRow } from "./couponRow";
import { DetailsWindow } from "./detailsWindow";

const statuses = {
  valid: ["0"],
  used: ["1", "2"],
  expired: ["3"],
} satisfies Record<string, CouponStatus[]>;

export type CouponGroup = keyof typeof statuses;

/** The coupons of one group. The back end does not say where the list ends. */
export function CouponTab({ group, isShown }: { group: CouponGroup; isShown: boolean }) {
  const navigation = useAppNavigation<"coupon">();
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const [details, setDetails] = useState<string>();
  const countsAtStart = useRef<number[]>(undefined);
  const coupons = usePages({
    load: async (_choice, page) => {
      if (!country) return { rows: [], counts: [] };
      const query = { country, status: statuses[group], page, perPage: 20 };
      const { data } = (await couponApi.getUserCoupons(query)).data;
      return {
        // A coupon without its offer has nothing to show and can't be redeemed.
        rows: recordsOf(data.userCouponDtos).filter(({ couponDto }) => Boolean(couponDto)),
        counts: [data.validNum, data.usedNum, data.expiredNum],
      };
    },
    keyOf: ({ id }) => id,
    onPage: ({ counts }, page) => {
      storeCounts(counts);
      if (page === 0) countsAtStart.current = counts;
      // Other counts than on the first page: a coupon was added or redeemed meanwhile, so all lists reload.
      else if (!shallowEqual(counts, countsAtStart.current))
        navigation.setParams({ refresh: true });
    },
    isSilent: true,
    onReturn: "next",
    isShown,
  });

  const redeem = ({ id, couponDto }: UserCoupon) => {
    // Ignore the second tap of a double tap: the coupon is open already.
    if (navigation.isFocused()) navigation.navigate("redeemCoupon", { id, item: couponDto });
  };
  return (
    <>
      <PagedList
        pages={{
          ...coupons,
          // The first page loads like one that is pulled, without an overlay.
          underWay: coupons.isLoading ? "pull" : coupons.underWay,
          // Pulling during a request waits for that one and sends no second.
          refresh: () => coupons.underWay || coupons.refresh(),
        }}
        data={coupons.rows}
        contentContainerStyle={styles.rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CouponRow
            coupon={item}
            group={group}
            onRedeem={() => redeem(item)}
            onDetails={() => setDetails(item.couponDto.couponDetail ?? "")}
          />
        )}
      />
      <DetailsWindow html={details} onClose={() => setDetails(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({ rows: { paddingBottom: 16 } });

function storeCounts(counts: number[]) {
  if (!shallowEqual(counts, mainStore.getState().coupon.coupons))
    mainStore.dispatch(couponActions.setCoupons(counts));
}

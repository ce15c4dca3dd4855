import { dash } from "#/common/text/dash";
import type { CouponDto } from "#/foundation/api/coupons";
import { dateFormat } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";

export function validityText(coupon: CouponDto): string {
  const { unlimitedTime, couponValidityFromTime, couponValidityToTime } = coupon;
  return unlimitedTime === 1
    ? I18n.t("coupon.redeem.permanent")
    : I18n.t("coupon.valid", {
        start: dateFormat(couponValidityFromTime) ?? dash,
        end: dateFormat(couponValidityToTime) ?? dash,
      });
}

/** The first and the last moment of its period count, too. */
export function isRedeemable(coupon: CouponDto, now: number): boolean {
  const { unlimitedTime, couponValidityFromTime, couponValidityToTime } = coupon;
  return (
    unlimitedTime === 1 ||
    (Number(couponValidityFromTime) <= now && now <= Number(couponValidityToTime))
  );
}

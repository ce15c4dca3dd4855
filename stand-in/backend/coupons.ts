import { randomUUID } from "node:crypto";

import type { MemberCoupon } from "./records";
import {
  bare,
  type Call,
  data,
  field,
  list,
  number,
  page,
  refused,
  rows,
  type Service,
  text,
} from "./service";

const codeLife = 30 * 60 * 1000;

const couponsOf = ({ world, member }: Call): MemberCoupon[] =>
  world.coupons.filter(({ owner }) => owner === member.consumer.openId);

function couponPage(call: Call) {
  const coupons = couponsOf(call);
  const having = (...wanted: unknown[]) => coupons.filter(({ status }) => wanted.includes(status));
  return data({
    userCouponDtos: page(having(...list(field(call.body, "status"))), call.body).map(
      ({ id, redeemTime, couponDto }) => ({ id, redeemTime, couponDto }),
    ),
    validNum: having("0").length,
    usedNum: having("1", "2").length,
    expiredNum: having("3").length,
  });
}

function giveCode(call: Call) {
  const id = number(call.body, "userCouponId");
  const coupon = couponsOf(call).find((held) => held.id === id && held.status === "0");
  if (!coupon) return refused(409, "COUPON017");
  const qrCode = randomUUID();
  const displayCouponId = `TC${id}${qrCode.slice(0, 4).toUpperCase()}`;
  coupon.code = { qrCode, displayCouponId, validTo: Date.now() + codeLife };
  return bare({ qrCode, displayCouponId });
}

/** Only the scanned code reports that the coupon was redeemed. */
function check(call: Call) {
  const coupon = couponsOf(call).find(({ code }) => code?.qrCode === text(call.body, "data"));
  if (coupon?.status === "1") return data(true);
  return coupon?.code && coupon.code.validTo > Date.now() ? data(false) : refused(409, "COUPON018");
}

function sellers({ world, body }: Call) {
  const couponId = number(body, "couponId");
  const searched = text(body, "searchKey").toLowerCase();
  const found = world.couponSellers.filter(
    (seller) =>
      seller.couponId === couponId &&
      [seller.name, seller.address, seller.city].some((part) =>
        part?.toLowerCase().includes(searched),
      ),
  );
  return rows(page(found, body), { pagination: { totalElements: found.length } });
}

export const couponService: Service = {
  "POST /coupon-service/user/coupon/app/findUserCouponPageable": couponPage,
  "POST /coupon-service/v2/user/coupon/app/getQrCode": giveCode,
  "POST /coupon-service/user/coupon/app/checkUserCoupon": check,
  "POST /coupon-service/user/coupon/app/getCouponSellerList": sellers,
};

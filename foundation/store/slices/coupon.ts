import { fieldSlice } from "../fieldSlice";
import type { CouponState } from "../records";

export const { reducer: couponReducer, actions: couponActions } = fieldSlice<CouponState>()(
  { coupons: [] },
  {
    setCoupons: { type: "SET_COUPON_ARRAY", sets: "coupons" },
  },
);

export const couponReward = {
  title: "Coupon",
  check: "Go to coupon to check and redeem.",
};

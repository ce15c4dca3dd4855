import { type AppRoute, screen } from "#/foundation/navigation/screens";

export const couponsRoutes = [
  {
    name: "availableSellers",
    component: screen(() => import("./coupon/availableSellers"), "AvailableSellers"),
  },
  {
    name: "couponStatus",
    component: screen(() => import("./coupon/couponStatus"), "CouponStatus"),
  },
  {
    name: "redeemCoupon",
    component: screen(() => import("./coupon/redeemCoupon"), "RedeemCoupon"),
  },
  { name: "hotDeal", component: screen(() => import("./hotDeal/hotDeal"), "HotDeal") },
  {
    name: "hotDealDetail",
    component: screen(() => import("./hotDeal/hotDealDetail"), "HotDealDetail"),
  },
  {
    name: "hotDealSearch",
    component: screen(() => import("./hotDeal/hotDealSearch"), "HotDealSearch"),
  },
  { name: "coupon", component: screen(() => import("./coupon/coupon"), "Coupon") },
  {
    name: "bannerDetail",
    component: screen(() => import("./hotDeal/bannerDetail"), "BannerDetail"),
  },
] satisfies AppRoute[];

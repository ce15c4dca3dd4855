import { type AppRoute, noBackSwipe, screen } from "#/foundation/navigation/screens";

export const pointsRoutes = [
  { name: "Point", component: screen(() => import("./balance/point"), "Point") },
  { name: "pointDetail", component: screen(() => import("./balance/pointDetail"), "PointDetail") },
  {
    name: "policy",
    component: screen(() => import("./balance/policy"), "Policy"),
    navigationOptions: noBackSwipe,
  },
  { name: "GiftList", component: screen(() => import("./catalogue/giftList"), "GiftList") },
  { name: "giftDetail", component: screen(() => import("./catalogue/giftDetail"), "GiftDetail") },
  { name: "submitOrder", component: screen(() => import("./order/submitOrder"), "SubmitOrder") },
  { name: "newAddress", component: screen(() => import("./address/newAddress"), "NewAddress") },
  {
    name: "deliveryAddress",
    component: screen(() => import("./address/deliveryAddress"), "DeliveryAddress"),
  },
  {
    name: "orderConfirmation",
    component: screen(() => import("./order/orderConfirmation"), "OrderConfirmation"),
  },
  {
    name: "orderSuccessful",
    component: screen(() => import("./order/orderSuccessful"), "OrderSuccessful"),
  },
  {
    name: "redeemHistory",
    component: screen(() => import("./order/redeemHistory"), "RedeemHistory"),
  },
] satisfies AppRoute[];

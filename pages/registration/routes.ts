import { type AppRoute, noBackSwipe, screen } from "#/foundation/navigation/screens";

export const registrationRoutes = [
  {
    name: "uploadInvoice",
    component: screen(() => import("./result/invoiceUpload"), "UploadInvoice"),
    navigationOptions: noBackSwipe,
  },
  {
    name: "register",
    component: screen(() => import("./form/registrationForm"), "RegistrationForm"),
  },
  {
    name: "success",
    component: screen(() => import("./result/registrationResult"), "RegistrationResult"),
    navigationOptions: noBackSwipe,
  },
  { name: "welcome", component: screen(() => import("./product/productCheck"), "ProductCheck") },
  {
    name: "registerWebview",
    component: screen(() => import("./common/registerWebview"), "RegisterWebview"),
  },
  {
    name: "error",
    component: screen(() => import("./common/errorPage"), "ErrorPage"),
    navigationOptions: noBackSwipe,
  },
  { name: "box", component: screen(() => import("./box/productBox"), "ProductBox") },
  { name: "scan", component: screen(() => import("./scan/scanScreen"), "ScanCode") },
  {
    name: "addNonTavikTools",
    component: screen(() => import("./otherBrand/addNonTavikTools"), "AddNonTavikTools"),
  },
  { name: "sellerSelect", component: screen(() => import("./form/sellerSelect"), "SellerSelect") },
  {
    name: "previewImage",
    component: screen(() => import("./common/previewImage"), "PreviewImage"),
  },
] satisfies AppRoute[];

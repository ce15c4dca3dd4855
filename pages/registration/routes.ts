import { type AppRoute, noBackSwipe, screen } from "../../foundation/navigation/screens";

export const registrationRoutes: AppRoute[] = [
  { name: "uploadInvoice", component: screen(() => import("./uploadInvoice"), "UploadInvoice"), navigationOptions: noBackSwipe },
  { name: "register", component: screen(() => import("./register"), "RegistrationForm") },
  { name: "success", component: screen(() => import("./success"), "Success"), navigationOptions: noBackSwipe },
  { name: "welcome", component: screen(() => import("./welcome"), "ProductCheck") },
  { name: "registerWebview", component: screen(() => import("./registerWebview"), "RegisterWebview") },
  { name: "error", component: screen(() => import("./error"), "Error"), navigationOptions: noBackSwipe },
  { name: "box", component: screen(() => import("./box"), "Box") },
  { name: "scan", component: screen(() => import("./scan"), "Scan") },
  { name: "addNonTavikTools", component: screen(() => import("./addNonTavikTools"), "AddNonTavikTools") },
  { name: "sellerSelect", component: screen(() => import("./sellerSelect"), "SellerSelect") },
  { name: "previewImage", component: screen(() => import("./previewImage"), "PreviewImage") },
];

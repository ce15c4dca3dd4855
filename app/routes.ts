import type { AppRoute } from "../foundation/navigation/screens";
import { catalogueRoutes } from "../pages/catalogue/routes";
import { couponsRoutes } from "../pages/coupons/routes";
import { homeRoutes } from "../pages/home/routes";
import { loginRoutes } from "../pages/login/routes";
import { mytoolsRoutes } from "../pages/mytools/routes";
import { pointsRoutes } from "../pages/points/routes";
import { profileRoutes } from "../pages/profile/routes";
import { registrationRoutes } from "../pages/registration/routes";
import { walletRoutes } from "../pages/wallet/routes";
import { ownRoutes } from "./ownRoutes";

/** Every screen of the app by its name, in the order of the table; the first one opens first. */
const order = [
  "AuthLoading",
  "MigrationPage",
  "loginPage",
  "HomePage",
  "accountDeletionReason",
  "status",
  "wxLogin",
  "availableSellers",
  "couponStatus",
  "profile",
  "myTools",
  "Register",
  "withdrawStatus",
  "transactions",
  "uploadInvoice",
  "tc",
  "languageSelect",
  "register",
  "success",
  "myReferral",
  "redeemCoupon",
  "hotDeal",
  "chinaWallet",
  "hotDealDetail",
  "hotDealSearch",
  "certification",
  "ciam",
  "successful",
  "message",
  "coupon",
  "messageContent",
  "Select",
  "levelSelect",
  "rights",
  "webviewPage",
  "welcome",
  "registerWebview",
  "error",
  "box",
  "scan",
  "reviewCenter",
  "submitReview",
  "batchSubmitReview",
  "productReview",
  "productCatalogue",
  "myReview",
  "Point",
  "pointDetail",
  "policy",
  "myBuddyView",
  "address",
  "productDetail",
  "featureView",
  "bannerDetail",
  "video",
  "clause",
  "phoneList",
  "ossLicense",
  "GiftList",
  "giftDetail",
  "submitOrder",
  "newAddress",
  "deliveryAddress",
  "orderConfirmation",
  "orderSuccessful",
  "redeemHistory",
  "countryList",
  "antiFake",
  "repair",
  "wallet",
  "withDraw",
  "walletHelp",
  "cashPolicy",
  "accountDeletion",
  "surveyWebview",
  "ERepairChooseTools",
  "NewERepairWrapper",
  "pdfWebview",
  "toolsForYou",
  "addNonTavikTools",
  "sellerSelect",
  "previewImage",
  "connectivity",
  "binding",
  "maintenance",
  "IpCountry",
] as const;

const byName = new Map(
  [
    ownRoutes,
    loginRoutes,
    registrationRoutes,
    homeRoutes,
    pointsRoutes,
    couponsRoutes,
    walletRoutes,
    mytoolsRoutes,
    catalogueRoutes,
    profileRoutes,
  ]
    .flat()
    .map((route) => [route.name, route]),
);

export const appRoutes: AppRoute[] = order.map((name) => {
  const route = byName.get(name);
  if (!route) throw new Error(`No area lists a screen for the route "${name}"`);
  return route;
});

import type { TranslationOf } from "#/common/text/tables";

import type { beyondEnglish } from "../beyondEnglish";
import { accountDeletion } from "./accountDeletion";
import { ambril } from "./ambril";
import { ambrilApprove } from "./ambrilApprove";
import { binding } from "./binding";
import { bottomTabNavigator } from "./bottomTabNavigator";
import { boxInfo } from "./boxInfo";
import { buddy } from "./buddy";
import { chinaWallet } from "./chinaWallet";
import { ciam } from "./ciam";
import { common } from "./common";
import { components } from "./components";
import { country } from "./country";
import { coupon } from "./coupon";
import { couponReward } from "./couponReward";
import { environment } from "./environment";
import { eRepair } from "./eRepair";
import { errorCode } from "./errorCode";
import { firstProfile } from "./firstProfile";
import { footer } from "./footer";
import { fullService } from "./fullService";
import { giftAndRedeem } from "./giftAndRedeem";
import { giftAndRedeemStatus } from "./giftAndRedeemStatus";
import { globalWarning } from "./globalWarning";
import { home } from "./home";
import { hotdeal } from "./hotdeal";
import { hotDeals } from "./hotDeals";
import { hotDealsDescription } from "./hotDealsDescription";
import { landing } from "./landing";
import { login } from "./login";
import { menu } from "./menu";
import { message } from "./message";
import { my_referral } from "./my_referral";
import { myReferral } from "./myReferral";
import { myReview } from "./myReview";
import { myTools } from "./myTools";
import { newTCAndPP } from "./newTCAndPP";
import { nonTavikTools } from "./nonTavikTools";
import { notServed } from "./notServed";
import { nps } from "./nps";
import { permission } from "./permission";
import { point } from "./point";
import { pointDetail } from "./pointDetail";
import { points } from "./points";
import { productCatalogue } from "./productCatalogue";
import { productDetail } from "./productDetail";
import { productReview } from "./productReview";
import { profile } from "./profile";
import { register } from "./register";
import { registration } from "./registration";
import { reviewCenter } from "./reviewCenter";
import { reviewed } from "./reviewed";
import { scanHelp } from "./scanHelp";
import { select } from "./select";
import { setting } from "./setting";
import { socialLoginComponents } from "./socialLoginComponents";
import { survey } from "./survey";
import { tavikCamera } from "./tavikCamera";
import { tips } from "./tips";
import { toolsForYou } from "./toolsForYou";
import { uploadInvoice } from "./uploadInvoice";
import { userDelete } from "./userDelete";
import { userRegistration } from "./userRegistration";
import { wallet } from "./wallet";
import { walletHelp } from "./walletHelp";
import { wechat } from "./wechat";
import { withdraw } from "./withdraw";
import { wxLoginComponents } from "./wxLoginComponents";

/** The reference table: it holds every key that a screen names, and stands in for what another language lacks. */
export const english = {
  accountDeletion,
  ambril,
  ambrilApprove,
  binding,
  bottomTabNavigator,
  boxInfo,
  buddy,
  chinaWallet,
  ciam,
  common,
  components,
  country,
  coupon,
  couponReward,
  environment,
  eRepair,
  error: "An error has occurred",
  errorCode,
  firstProfile,
  footer,
  fullService,
  giftAndRedeem,
  giftAndRedeemStatus,
  globalWarning,
  home,
  hotdeal,
  hotDeals,
  hotDealsDescription,
  landing,
  login,
  menu,
  message,
  my_referral,
  myReferral,
  myReview,
  myTools,
  newTCAndPP,
  nonTavikTools,
  notServed,
  nps,
  permission,
  point,
  pointDetail,
  points,
  productCatalogue,
  productDetail,
  productReview,
  profile,
  register,
  registration,
  reviewCenter,
  reviewed,
  scanHelp,
  select,
  setting,
  socialLoginComponents,
  survey,
  tavikCamera,
  tips,
  toolsForYou,
  uploadInvoice,
  userDelete,
  userRegistration,
  wallet,
  walletHelp,
  wechat,
  withdraw,
  wxLoginComponents,
};

export type English = typeof english;

/** The table of a language beside English. */
export type Language = TranslationOf<English & typeof beyondEnglish>;

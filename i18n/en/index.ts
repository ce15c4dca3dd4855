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
import { eRepair } from "./eRepair";
import { environment } from "./environment";
import { errorCode } from "./errorCode";
import { firstProfile } from "./firstProfile";
import { footer } from "./footer";
import { fullService } from "./fullService";
import { giftAndRedeem } from "./giftAndRedeem";
import { giftAndRedeemStatus } from "./giftAndRedeemStatus";
import { globalWarning } from "./globalWarning";
import { home } from "./home";
import { hotDeals } from "./hotDeals";
import { hotDealsDescription } from "./hotDealsDescription";
import { hotdeal } from "./hotdeal";
import { landing } from "./landing";
import { login } from "./login";
import { menu } from "./menu";
import { message } from "./message";
import { myReferral } from "./myReferral";
import { myReview } from "./myReview";
import { myTools } from "./myTools";
import { my_referral } from "./my_referral";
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
export const en = {
  globalWarning,
  wallet,
  withdraw,
  menu,
  coupon,
  tips,
  eRepair,
  productDetail,
  productReview,
  bottomTabNavigator,
  reviewed,
  myReferral,
  tavikCamera,
  reviewCenter,
  point,
  register,
  select,
  productCatalogue,
  scanHelp,
  common,
  home,
  landing,
  login,
  footer,
  uploadInvoice,
  registration,
  boxInfo,
  myTools,
  userRegistration,
  profile,
  country,
  buddy,
  points,
  pointDetail,
  hotDeals,
  hotDealsDescription,
  setting,
  errorCode,
  components,
  myReview,
  error: "An error has occurred",
  hotdeal,
  my_referral,
  ciam,
  message,
  giftAndRedeem,
  walletHelp,
  wechat,
  chinaWallet,
  accountDeletion,
  ambril,
  wxLoginComponents,
  socialLoginComponents,
  giftAndRedeemStatus,
  userDelete,
  ambrilApprove,
  nps,
  couponReward,
  newTCAndPP,
  survey,
  toolsForYou,
  fullService,
  nonTavikTools,
  permission,
  binding,
  notServed,
  environment,
  firstProfile,
};

/** A name of its own keeps the compiler's messages short. */
export interface English extends Readonly<typeof en> {}

import { accountDeletion } from "./accountDeletion";
import { boxInfo } from "./boxInfo";
import { buddy } from "./buddy";
import { chinaWallet } from "./chinaWallet";
import { ciam } from "./ciam";
import { components } from "./components";
import { eRepair } from "./eRepair";
import { firstProfile } from "./firstProfile";
import { giftAndRedeemStatus } from "./giftAndRedeemStatus";
import { hotdeal } from "./hotdeal";
import { hotDeals } from "./hotDeals";
import { hotDealsDescription } from "./hotDealsDescription";
import { menu } from "./menu";
import { message } from "./message";
import { my_referral } from "./my_referral";
import { myReferral } from "./myReferral";
import { myReview } from "./myReview";
import { point } from "./point";
import { pointDetail } from "./pointDetail";
import { points } from "./points";
import { productCatalogue } from "./productCatalogue";
import { productDetail } from "./productDetail";
import { productReview } from "./productReview";
import { reviewed } from "./reviewed";
import { scanHelp } from "./scanHelp";
import { setting } from "./setting";
import { tips } from "./tips";
import { uploadInvoice } from "./uploadInvoice";
import { userDelete } from "./userDelete";
import { walletHelp } from "./walletHelp";
import { withdraw } from "./withdraw";

/** All other sections. They come with the first page behind the home or login page. */
export const lazyTexts = {
  accountDeletion,
  boxInfo,
  buddy,
  chinaWallet,
  ciam,
  components,
  eRepair,
  error: "An error has occurred",
  firstProfile,
  giftAndRedeemStatus,
  hotdeal,
  hotDeals,
  hotDealsDescription,
  menu,
  message,
  my_referral,
  myReferral,
  myReview,
  point,
  pointDetail,
  points,
  productCatalogue,
  productDetail,
  productReview,
  reviewed,
  scanHelp,
  setting,
  tips,
  uploadInvoice,
  userDelete,
  walletHelp,
  withdraw,
};

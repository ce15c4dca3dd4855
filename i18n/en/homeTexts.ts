import { ambril } from "./ambril";
import { ambrilApprove } from "./ambrilApprove";
import { bottomTabNavigator } from "./bottomTabNavigator";
import { coupon } from "./coupon";
import { couponReward } from "./couponReward";
import { giftAndRedeem } from "./giftAndRedeem";
import { landing } from "./landing";
import { myTools } from "./myTools";
import { nonTavikTools } from "./nonTavikTools";
import { nps } from "./nps";
import { reviewCenter } from "./reviewCenter";
import { survey } from "./survey";
import { tavikCamera } from "./tavikCamera";
import { toolsForYou } from "./toolsForYou";
import { userRegistration } from "./userRegistration";
import { wallet } from "./wallet";

/** The further sections that the home page uses. */
export const homeTexts = {
  ambril,
  ambrilApprove,
  bottomTabNavigator,
  coupon,
  couponReward,
  giftAndRedeem,
  landing,
  myTools,
  nonTavikTools,
  nps,
  reviewCenter,
  survey,
  tavikCamera,
  toolsForYou,
  userRegistration,
  wallet,
};

import { bannerActions } from "./slices/banner";
import { commonActions } from "./slices/common";
import { commonWithoutCacheActions } from "./slices/commonWithoutCache";
import { couponActions } from "./slices/coupon";
import { fullServiceActions } from "./slices/fullService";
import { giftTypeCategoryActions } from "./slices/giftTypeCategory";
import { globalActions } from "./slices/global";
import { loginActions } from "./slices/login";
import { payTMActions } from "./slices/payTM";
import { productRegisterActions } from "./slices/productRegister";
import { routerActions } from "./slices/router";

/** The creators of all slices. */
export const appActions = {
  ...loginActions,
  // The linter refuses them to pages: they tell `run` of foundation/registration what has happened.
  ...productRegisterActions,
  ...routerActions,
  ...bannerActions,
  ...giftTypeCategoryActions,
  ...globalActions,
  ...couponActions,
  ...payTMActions,
  ...commonActions,
  ...fullServiceActions,
  ...commonWithoutCacheActions,
};

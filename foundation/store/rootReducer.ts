import { combineReducers } from "redux";

import type { AppAction } from "./fieldSlice";
import type { AppRootState } from "./records";
import { bannerReducer } from "./slices/banner";
import { commonReducer, loadedForMember } from "./slices/common";
import { commonWithoutCacheReducer } from "./slices/commonWithoutCache";
import { couponReducer } from "./slices/coupon";
import { fullServiceReducer } from "./slices/fullService";
import { giftTypeCategoryReducer } from "./slices/giftTypeCategory";
import { globalReducer } from "./slices/global";
import { loginReducer } from "./slices/login";
import { payTMReducer } from "./slices/payTM";
import { productRegisterReducer } from "./slices/productRegister";
import { routerReducer } from "./slices/router";

const slices = combineReducers({
  login: loginReducer,
  productRegister: productRegisterReducer,
  router: routerReducer,
  banner: bannerReducer,
  giftTypeCategory: giftTypeCategoryReducer,
  global: globalReducer,
  coupon: couponReducer,
  payTM: payTMReducer,
  common: commonReducer,
  fullService: fullServiceReducer,
  commonWithoutCache: commonWithoutCacheReducer,
});

export const initialState: AppRootState = slices(undefined, { type: "" });

/** What the next login page still needs from the previous member, and what concerns the phone. */
const keptOnLogout = [
  "login.loginChannel",
  "login.socialLoginType",
  "common.userAgent",
  "common.countryCode",
  "common.appLanguage",
  "commonWithoutCache.permissionReasonPopupInitialized",
];

/** Replaces the current slices by those of the stored record. */
export const RESTORE = "RESTORE";

export function rootReducer(state: AppRootState = initialState, action: AppAction): AppRootState {
  switch (action.type) {
    case RESTORE:
      return { ...state, ...(action.slices as Partial<AppRootState>) };
    case "USER_LOGOUT":
      return loggedOutState(
        state,
        action.payload as { notResetStateKeyList?: string[] } | undefined,
      );
    case "SET_CLEAR_TOKEN": {
      const { login, common, commonWithoutCache } = slices(state, action);
      // What this member has begun, closed or not read does not apply to the next one.
      return {
        ...initialState,
        login,
        common: { ...common, ...loadedForMember },
        commonWithoutCache,
      };
    }
    default:
      return slices(state, action);
  }
}

function loggedOutState(
  state: AppRootState,
  payload?: { notResetStateKeyList?: string[] },
): AppRootState {
  const next: Record<string, object> = { ...initialState };
  for (const path of ["login.area", ...(payload?.notResetStateKeyList ?? keptOnLogout)]) {
    const [slice = "", field = ""] = path.split(".");
    const value = (state as unknown as Record<string, Record<string, unknown> | undefined>)[
      slice
    ]?.[field];
    if (value !== undefined) next[slice] = { ...next[slice], [field]: value };
  }
  return next as unknown as AppRootState;
}

import { afterEach, expect, test, vi } from "vitest";

import { withdrawals } from "../settings/withdrawals";
import type { AppAction } from "./fieldSlice";
import { initialState, rootReducer } from "./rootReducer";
import { commonActions } from "./slices/common";
import { commonWithoutCacheActions } from "./slices/commonWithoutCache";
import { globalActions } from "./slices/global";
import { loginActions } from "./slices/login";
import { payTMActions } from "./slices/payTM";
import { productRegisterActions } from "./slices/productRegister";

const after = (...actions: AppAction[]) => actions.reduce(rootReducer, initialState);

afterEach(() => {
  vi.useRealTimers();
});

test("an action without a creator changes its field alone", () => {
  const state = after(
    { type: "SET_TOKEN", login: "token" },
    { type: "SET_USERPHONE_COUNTRY", country: "IN" },
  );
  expect(state).toEqual({
    ...initialState,
    login: { ...initialState.login, token: "token" },
    common: { ...initialState.common, userPhoneCountry: "IN" },
  });
  expect(rootReducer(state, { type: "TEST_INIT" })).toBe(state);
});

test("a logout leaves only what concerns the phone, or what the next login page needs", () => {
  const state = after(
    loginActions.setArea("CN"),
    loginActions.setLoginChannel("WX_LOGIN"),
    loginActions.setSocialLoginType("oldSocialAccountReLogin"),
    loginActions.setToken("token"),
    loginActions.setHaveEnteredQLID(true),
    commonActions.setUserAgent("AppleWebKit"),
    commonActions.setCountryCode(["CN", "IN"]),
    commonActions.setAppLanguage("zh"),
    commonWithoutCacheActions.setPermissionReasonPopupInitialized(true),
    commonActions.setMaintenanceIds([-1, 7]),
    commonActions.setIsRefreshingToken(true),
    productRegisterActions.setFlowId("flow"),
    { type: "USER_LOGOUT" },
  );
  expect(state).toEqual({
    ...initialState,
    login: {
      ...initialState.login,
      area: "CN",
      loginChannel: "WX_LOGIN",
      socialLoginType: "oldSocialAccountReLogin",
    },
    common: {
      ...initialState.common,
      userAgent: "AppleWebKit",
      countryCode: ["CN", "IN"],
      appLanguage: "zh",
    },
    commonWithoutCache: { permissionReasonPopupInitialized: true },
  });
});

test("the end of a login leaves nothing that would be wrong for the next member", () => {
  const state = after(
    loginActions.setArea("CN"),
    loginActions.setToken("token"),
    loginActions.setQuillonIdCookie([{ name: "KEYCLOAK_IDENTITY", value: "one" }]),
    loginActions.setUnreadMessageAmount(3),
    loginActions.setHaveEnteredQLID(true),
    globalActions.setUnreadList({ total: 3 }),
    commonActions.setDisabledFeatures(["Point"]),
    commonActions.setHotlinePhone("400 800 0106"),
    commonActions.setCurrentCountryInfo({ value: "CN", atr3: "¥" }),
    commonActions.setAppLanguage("zh"),
    productRegisterActions.setCurrentScanType("productCode"),
    { type: "SET_CLEAR_TOKEN" },
  );
  expect(state).toEqual({
    ...initialState,
    login: { ...initialState.login, area: "CN" },
    common: { ...initialState.common, appLanguage: "zh" },
  });
});

test.each([
  ["a visitor has tapped waits for the next login", false, { id: 7, openFromNotification: false }],
  ["was for the member goes with the login", true, null],
])("a message that %s", (_name, openFromNotification, left) => {
  const state = after(loginActions.setNotificationMessage({ id: 7, openFromNotification }), {
    type: "SET_CLEAR_TOKEN",
  });
  expect(state.login.notificationMessage).toEqual(left);
});

test("a new registration starts without the last one's codes", () => {
  const state = after(
    productRegisterActions.setCurrentScanCode("code"),
    productRegisterActions.setShowScan(false),
    productRegisterActions.setRegisterInfoClear(),
  );
  expect(state.productRegister).toEqual(initialState.productRegister);
  expect(state.productRegister).not.toHaveProperty("currentScanCode");
});

test("the one-time code's countdown ends its own timer", async () => {
  vi.useFakeTimers();
  let state = after(payTMActions.setPayTMOtpCounters(59));
  withdrawals.timer = setInterval(() => {
    state = rootReducer(state, payTMActions.setPayTMOtpCounters());
  }, 1000);

  await vi.advanceTimersByTimeAsync(58_000);
  expect(state.payTM.counts).toBe(1);
  await vi.advanceTimersByTimeAsync(5000);
  expect(state.payTM.counts).toBe(0);
  expect(vi.getTimerCount()).toBe(0);
});

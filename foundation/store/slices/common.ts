import { fieldSlice } from "../fieldSlice";
import type { AppCommonState } from "../records";

const initial: AppCommonState = {
  disabledFeatures: null,
  permissionReasonPopup: { current: "", neverAskAgain: [] },
  showExpirePointPopup: null,
  showExpireAmbrilPointPopup: null,
  loadingShow: false,
  hotlinePhone: "",
  hotlineEmail: "",
  isRefreshingToken: false,
  appLanguage: "",
  countryListInfo: [],
  currentCountryInfo: {},
  userAgent: "",
  maintenanceUserId: 0,
  homepageRoutePath: true,
  // An id that no notice has.
  maintenanceIds: [-1],
  selectCountry: null,
  userPhoneCountry: null,
  countryCode: [],
};

/** What was loaded for a member and their country. */
export const loadedForMember = {
  disabledFeatures: initial.disabledFeatures,
  hotlinePhone: initial.hotlinePhone,
  hotlineEmail: initial.hotlineEmail,
  countryListInfo: initial.countryListInfo,
  currentCountryInfo: initial.currentCountryInfo,
};

export const { reducer: commonReducer, actions: commonActions } = fieldSlice<AppCommonState>()(
  initial,
  {
    setDisabledFeatures: { type: "SET_DISABLED_FEATURES", sets: "disabledFeatures" },
    setPermissionReasonPopup: {
      type: "SET_PERMISSION_REASON_POPUP",
      sets: "permissionReasonPopup",
    },
    setShowExpirePointPopup: { type: "SET_SHOW_EXPIRE_POINT_POPUP", sets: "showExpirePointPopup" },
    setShowExpireAmbrilPointPopup: {
      type: "SET_SHOW_EXPIRE_AMBRIL_POINT_POPUP",
      sets: "showExpireAmbrilPointPopup",
    },
    setLoadingShow: { type: "SET_LOADING_SHOW", sets: "loadingShow" },
    setHotlinePhone: { type: "SET_HOTLINE_PHONE", sets: "hotlinePhone" },
    setHotlineEmail: { type: "SET_HOTLINE_EMAIL", sets: "hotlineEmail" },
    setIsRefreshingToken: { type: "SET_IS_REFRESHING_TOKEN", sets: "isRefreshingToken" },
    setAppLanguage: { type: "SET_APP_LANGUAGE", sets: "appLanguage" },
    setCountryListInfo: { type: "SET_COUNTRY_LIST_INFO", sets: "countryListInfo" },
    setCurrentCountryInfo: { type: "SET_CURRENT_COUNTRY_INFO", sets: "currentCountryInfo" },
    setUserAgent: { type: "SET_USER_AGENT", sets: "userAgent" },
    setMaintenanceUserIdAction: { type: "SET_MANTENANCE_USERID", sets: "maintenanceUserId" },
    setMainHomePageRoutePath: { type: "SET_MAINHOMEPAGEROUTE_PATH", sets: "homepageRoutePath" },
    setMaintenanceIds: { type: "SET_MAINTENANCE_IDS", sets: "maintenanceIds" },
    setSelectCountry: { type: "SET_SELECT_COUNTRY", sets: "selectCountry", from: "country" },
    setUserPhoneCountry: {
      type: "SET_USERPHONE_COUNTRY",
      sets: "userPhoneCountry",
      from: "country",
    },
    setCountryCode: { type: "SET_COUNTRY_CODE", sets: "countryCode" },
  },
);

import type { AppLanguage } from "#/common/text/languages";

/** What each language calls itself, in the order of the settings. */
export const languageNames: Readonly<Record<AppLanguage, string>> = {
  en: "English",
  zh: "简体中文",
  id: "Bahasa Indonesia",
  th: "ภาษาไทย",
  ms: "Bahasa Melayu",
  vi: "Tiếng Việt",
  fr: "Français",
  ar: "بالعربية",
  zh_hant: "繁體中文",
  hindi: "हिन्दी",
  te: "తెలుగు",
  pt: "Português",
  es: "Espanhol",
};

export const currentAppLanguageList = Object.keys(languageNames) as readonly AppLanguage[];

/** The login page lists Chinese first. */
const loginLanguages: readonly AppLanguage[] = [
  "zh",
  ...currentAppLanguageList.filter((code) => code !== "zh"),
];
/** Display name on the login page's language picker to locale code. */
export const languageDict: Readonly<Record<string, AppLanguage>> = Object.fromEntries(
  loginLanguages.map((code) => [languageNames[code], code]),
);

export const tavikConstant = {
  /** Corner radius of buttons, boxes and modals. */
  r: 0,
  OTP_LENGTH: 6,
} as const;

/** The switchable features. Where a route of the same name exists, the home grid opens it. */
export const FEATURE_NAME = {
  myTools: "myTools",
  coupon: "coupon",
  message: "message",
  hotDeal: "hotDeal",
  productCatalogue: "productCatalogue",
  reviewCenter: "reviewCenter",
  point: "Point",
  wallet: "wallet",
  chinaWallet: "chinaWallet",
  giftList: "GiftList",
  myReferral: "myReferral",
  myBuddy: "myBuddy",
  /** Tools can be sent to repair. */
  eRepair: "eRepair",
  /** The app shows how far a repair is. */
  eRepairStatusIntegration: "eRepairStatusIntegration",
  toolsForYou: "toolsForYou",
} as const;

/** Server-side parameters that list the disabled features of each member type. */
export const customParameterKeys = {
  disabledFeaturesPrivate: "CONSUMER_DISABLED_FEATURES_PRIVATE",
  disabledFeaturesProfessional: "CONSUMER_DISABLED_FEATURES_PROFESSIONAL",
  disabledFeaturesCorporate: "CONSUMER_DISABLED_FEATURES_CORPORATE",
} as const;

export const LOGIN_CHANNEL = {
  socialLogin: { apple: "APPLE", google: "GOOGLE", facebook: "FACEBOOK" },
  wxLogin: "WX_LOGIN",
  normalLogin: "NORMAL_LOGIN",
} as const;

export function isSocialLogin(channel: string): boolean {
  return Object.values<string>(LOGIN_CHANNEL.socialLogin).includes(channel);
}

export const SOCIAL_LOGIN_TYPE = {
  oldSocialAccountReLogin: "oldSocialAccountReLogin",
  newSocialAccountReLogin: "newSocialAccountReLogin",
} as const;

/** Type numbers of the identity service's account pages. */
export const CHANGE_ACCOUNT_TYPE = {
  PASSWORD: 0,
  MOBILE: 1,
  CHANGE_EMAIL: 2,
  BIND_EMAIL: 3,
} as const;

/** And of the one that ends the account. */
export const ciamType = { DELETE_ACCOUNT: 6 } as const;

/** The login's error code for an account whose deletion request is pending. */
export const ACCOUNT_DELETETION_ERROR_CODE = "A10023";

/** What a scanned code stands on; `currentScanType` of the store. */
export const CODE_PRODUCT_TYPE = {
  PRODUCT_CODE: "PRODUCT_CODE",
  PRODUCT_BOX_CODE: "PRODUCT_BOX_CODE",
} as const;

/** Phone brand to the link scheme of that brand's app market. */
export const BRAND_LIST: Readonly<Record<string, string>> = {
  xiaomi: "mimarket",
  huawei: "appmarket",
  honor: "appmarket",
  oppo: "market",
  vivo: "vivomarket",
};

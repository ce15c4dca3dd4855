import type { StoredCookie } from "#/platform/cookies/contract";

/** The member record, as the back end sends and accepts it. It may contain fields that are not listed here. */
export interface ConsumerInfo {
  /** In the loyalty back end. */
  id: number;
  /** In the identity service. */
  openId: string;
  /** ISO code of the member's country. */
  country: string;
  /** "Initialized" once the first profile is complete. */
  tags?: string;
  consumerTypeId?: number;
  /** "Private User", "Professional User" or "Corporate User". */
  consumerTypeDes?: string;
  name?: string;
  cellphone?: string;
  email?: string;
  /** The e-mail address is bound to the account. */
  emailBnding?: boolean;
  avatarUrl?: string;
  firmName?: string;
  /** Tax or company registration number. */
  gstNumber?: string;
  /** The code of the chosen option. The first profile sends its number, 0 for none, and may have stored it. */
  gender?: string | number;
  /** ISO date-time, or empty. */
  birthday?: string | null;
  /** The member's industry, as the server tells it. */
  trade?: MemberTrade | null;
  /** The branch that was chosen last. */
  tradeId?: number | null;
  /** The typed trade of a member whose trade is not in the list. */
  tradeOthers?: string | null;
  /** In Brazil its parts are joined by ",,,,,". */
  shippingAddress?: string;
  postalCode?: string;
  city?: string;
  cityid?: number | string;
  province?: string;
  provinceid?: number | string;
  /** Country code of the address. */
  states?: string;
  /** Brazilian tax number. */
  cpf?: string;
  teamSize?: number | string | null;
  toolsTotal?: number | string | null;
  jobDescriptionId?: number | string | null;
  jobDescriptionName?: string | null;
  /** The occupation is none of those that can be chosen. */
  isOther?: boolean;
  isPrivate?: boolean;
  /** The member takes marketing messages. */
  smsSubscription?: boolean;
  /** "Y" for a complete profile. */
  isProfile?: "Y" | "N";
  isFirst?: boolean;
  isAcceptTcPp?: boolean;
  tcResigned?: boolean;
  pnResigned?: boolean;
  /** The member has no password, only a social account. */
  onlyLoginWithSocialLogin?: boolean;
  /** Set while a deletion that was asked for is pending. */
  deleteReasonType?: boolean | number | string | null;
  /** Rewards for completing the profile. */
  listParticipated?: Participation[] | null;
  registerFrom?: string;
}

interface MemberTrade {
  /** "NORMAL" for one of the list, with its branch; any other has the name that the member typed. */
  type: string;
  id?: number | null;
  trade?: string;
  subTrade?: string;
  others?: string | null;
}

export interface MembershipInfo {
  points?: number;
  ambrilPoints?: number;
  gradeName?: string;
  membershipLevel?: number;
}

export interface Participation {
  cashReward?: number;
  pointReward?: number;
  participatedDetails?: ParticipatedDetail[] | null;
}

/** One reward outcome. */
export interface ParticipatedDetail {
  rewardType: string;
  /** Months for warranties and full service, else an amount. */
  reward?: number | null;
  /** "WAITING_FOR_APPROVAL" until the invoice is checked. */
  grantStatus?: string | null;
  /** Unit shown after a cash amount. */
  rewardUint?: string | null;
  /** The campaign's limit is reached. */
  excess?: boolean | null;
  couponDtoList?: CouponGrant[] | null;
  /** An outcome with an error is not shown. */
  errorCode?: string | null;
  /** The registered product that earned it, added by the app. */
  name?: string;
  baretoolNum?: string;
  serialNum?: string;
}

export interface CouponGrant {
  /** Of the offer, not of the coupon that the member holds. */
  id?: number;
  couponName: string;
  couponDescription?: string | null;
  /** Without a start the coupon never expires. */
  couponValidityFromTime?: number | string | null;
  couponValidityToTime?: number | string | null;
  /** How many of them the member gets. */
  couponSingleParticipant?: number;
}

export interface Warranty {
  type: string;
  /** In months. */
  warrantyDuration: number;
}

/** What the camera read from a nameplate. */
export interface OCRResult {
  bareToolNumber?: string;
  serialNumber?: string;
  /** Year, "-", month as printed. */
  manufacturingDate?: string;
}

/** The product being registered; an empty record before one is checked. */
export interface RegisterProductInfo {
  segment3?: string;
  /** Product name. */
  model?: string;
  /** Address of the product's picture. */
  image?: string;
  /** Business unit. */
  bu?: string;
  /** Serial number. */
  sn?: string;
  isHeavyDuty?: boolean;
  /** Bare-tool number, ten characters. */
  baretool?: string;
  plantName?: string;
  countryOfOrigin?: string;
  manufacturingDate?: string | null;
  purchaseDate?: string | null;
  fromSeller?: string | null;
  fromSellerId?: number | string | null;
  fromSellerType?: number | string | null;
  /** Id of a product that the member registered before. */
  productCode?: number;
}

/** A further product of the same kit. */
export interface KitComponent extends RegisterProductInfo {
  alreadyRegistered?: boolean;
  /** Its Data Matrix code. */
  dmc?: string;
  sku?: string;
  skuSerialNumber?: string;
  isCharger?: boolean;
}

/** A registered product as the back end returns it; an empty record before there is one. */
export interface RegisteredProduct {
  id?: number;
  /** Why this product was refused; empty when it was registered. */
  errorCode?: string | null;
  name?: string;
  baretoolNum?: string;
  serialNum?: string;
  warranties?: Warranty[] | null;
  purchaseDate?: number | string | null;
  participatedResponse?: { participatedDetails?: ParticipatedDetail[] | null } | null;
  standardExpireDate?: number | string | null;
  standardWarrantyFinallyDate?: number | string | null;
  extendExpireDate?: number | string | null;
  /** In milliseconds since 1970. */
  estimateWarrantyEnd?: number | null;
  receipt?: string | null;
  manufacturingDateTime?: number | string | null;
}

/** One card of the registration's result. */
export interface RegisteredProductEntry {
  productInfo: RegisterProductInfo;
  registerProductSuccessInfo: RegisteredProduct;
  /** Addresses of the uploaded files, joined by commas; empty without an invoice. */
  invoice: string;
}

export interface BannerAd {
  adName: string;
  /** Address of the picture. */
  imgBlobId: string;
  /** HTML text of the banner's page. */
  detailContent?: string | null;
  /** Id of the campaign that it advertises. */
  linkedCampaign?: number | string | null;
}

/** One system parameter of the back end. */
export interface SystemParameterRow {
  type?: string;
  code?: string;
  /** Country code in a row of the type "COUNTRY". */
  value: string;
  /** The country's name there. */
  description?: string;
  country?: string;
  /** Currency unit there. */
  atr3?: string | null;
}

/** The push message that opened the app. */
export interface NotificationMessage {
  /** Of the message in the member's inbox. */
  id?: number | string;
  /** A member was logged in at that moment. */
  openFromNotification: boolean;
}

/** A cookie of the identity service, in the field names that its Set-Cookie texts give. */
export interface CiamCookie {
  name: string;
  value: string;
  expires?: string;
  path?: string;
  samesite?: string;
  secure?: boolean;
  httponly?: boolean;
}

export interface PermissionReasonPopup {
  /** The permission whose system dialog is up, empty for none. */
  current: string;
  /** The permissions that were asked for already. */
  neverAskAgain: string[];
}

export interface UnreadList {
  total?: number;
  system?: number;
  marketing?: number;
  service?: number;
}

export interface LoginState {
  /** Access token, empty for a visitor. */
  token: string;
  refreshToken: string;
  consumerInfo: ConsumerInfo | null;
  /** Campaigns that home banners link to. */
  bannerIdList: (number | string)[];
  env: string;
  /** Country code of the phone's position. */
  location: string;
  /** The device's push token. */
  fcmToken: string;
  /** Flips with every push message; only the change matters. */
  recieveNotification: boolean;
  unreadMessageAmount: number;
  /** The country chosen at login; "CN" has a back end of its own. */
  area: string;
  /** The connected tools are offered. */
  connectShow: boolean;
  quillonIdUrl: string;
  quillonIdCookie: (CiamCookie | StoredCookie)[];
  membershipInfo: MembershipInfo;
  notificationMessage: NotificationMessage | null;
  loginChannel: string;
  ciamLink: string;
  socialLoginType: string;
  /** The member is inside the identity service's account pages. */
  haveEnteredQLID: boolean;
}

export interface ProductRegisterState {
  /** How the code was read: "QR_CODE", "DMC_CODE", "TEXT_REC", or "0" for not yet. */
  scanType: string;
  /** What the code names: "PRODUCT_CODE", "PRODUCT_BOX_CODE", or "0" for not yet. */
  currentScanType: string;
  currentScanCode?: string;
  /** The code exactly as scanned. */
  rawScanCode?: string;
  OCRResult: OCRResult;
  registerProductInfo: RegisterProductInfo;
  kitRegisterProductInfo?: KitComponent[];
  registerProductSuccessInfo: RegisteredProduct;
  kitRegisterProductSuccessInfo: RegisteredProduct[];
  /** The numbers were typed, not scanned. */
  isManualRegister: boolean;
  /** Several tools of one purchase. */
  isMutiRegister: boolean;
  registerProductList: RegisteredProductEntry[];
  /** The uploaded invoice, kept for the next tool of the same purchase. */
  invoice: string;
  isSameRegister: boolean;
  showScan: boolean;
  activeList: ParticipatedDetail[];
  fromUploadInvoiceBackToRegister: boolean;
  isEnableKitRegistration: boolean;
  ocrImage: string;
  flowId: string;
  isBattery: boolean;
  isCharger: boolean;
}

export interface RouterState {
  /** Name of the current route; an empty list until the first one is known. */
  routers: string | never[];
}

export interface BannerState {
  bannerList: BannerAd[];
}

export interface GiftTypeCategoryState {
  /** Category of the gift being ordered. */
  giftTypeCategory: number;
  /** What the member can spend; absent while it is unknown. */
  points?: number;
  ambrilPoints?: number;
  /** The delivery address that was deleted last. */
  addressId: number | string;
}

export interface GlobalState {
  unreadList: UnreadList;
}

export interface CouponState {
  /** How many are valid, used and expired; empty until they are counted. */
  coupons: number[];
}

export interface PayTMState {
  /** Seconds until a new one-time code may be asked for. */
  counts: number;
  timer: number;
}

export interface AppCommonState {
  /** Null until the list is loaded. */
  disabledFeatures: string[] | null;
  permissionReasonPopup: PermissionReasonPopup;
  showExpirePointPopup: unknown;
  showExpireAmbrilPointPopup: unknown;
  loadingShow: boolean;
  hotlinePhone: string;
  hotlineEmail: string;
  isRefreshingToken: boolean;
  appLanguage: string;
  countryListInfo: SystemParameterRow[];
  currentCountryInfo: Partial<SystemParameterRow>;
  userAgent: string;
  maintenanceUserId: number | string;
  /** The home tab has the focus. */
  homepageRoutePath: boolean;
  /** Maintenance notices that the member has closed. */
  maintenanceIds: (number | string)[];
  selectCountry: string | null;
  userPhoneCountry: string | null;
  /** The countries that the service offers. */
  countryCode: string[];
}

export interface FullServiceState {
  /** The product being registered comes with full service. */
  bundledFS: boolean;
}

export interface CommonWithoutCacheState {
  permissionReasonPopupInitialized: boolean;
}

export interface AppRootState {
  login: LoginState;
  productRegister: ProductRegisterState;
  router: RouterState;
  banner: BannerState;
  giftTypeCategory: GiftTypeCategoryState;
  global: GlobalState;
  coupon: CouponState;
  payTM: PayTMState;
  common: AppCommonState;
  fullService: FullServiceState;
  commonWithoutCache: CommonWithoutCacheState;
}

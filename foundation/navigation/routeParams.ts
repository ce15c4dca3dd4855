import type { ImageSourcePropType } from "react-native";

import {
  type DestinationOf,
  noParams,
  optionalParams,
  type ParamsOf,
  requiredParams,
  type RestOf,
} from "#/common/navigation/routeTable";

import type { MaintenanceNotice } from "../api/availability";
import type { GiftType } from "../api/gifts";
import type { WechatLoginInfo } from "../api/login";
import type { ShippingAddress } from "../api/shippingAddresses";
import type { SurveyInvitation } from "../api/surveys";
import type { PaymentLink } from "../api/wallet";
import type { HotDealGroup } from "../campaigns/hotDeals";
import type { GiftRow } from "../member/gifts";
import type {
  RegisteredProductEntry,
  RegisterProductInfo,
  SystemParameterRow,
} from "../store/records";
import type { FilmedProduct, ProductReviewParams } from "./params/catalogue";
import type {
  BannerParams,
  CampaignParams,
  HotDealParams,
  RedemptionParams,
} from "./params/coupons";
import type { MessageParams, ReferralContact } from "./params/home";
import type {
  AccountPageParams,
  BindingParams,
  ChoiceResult,
  LevelSelectParams,
  LoginParams,
  SelectParams,
} from "./params/login";
import type { FeaturePageParams, ProductDetailParams, RegisteredTool } from "./params/mytools";
import type { ClauseParams, StatusParams } from "./params/profile";
import type { ErrorParams, SellerSelection } from "./params/registration";

/**
 * Every page of the app, in the fixed order, with what it is opened with; longer records stand in `params/`.
 */
export const routeParams = {
  AuthLoading: noParams,
  MigrationPage: noParams,
  loginPage: noParams,
  /** `point`: earned with the first profile. */
  HomePage: optionalParams<{ point?: number }>(),
  accountDeletionReason: noParams,
  status: optionalParams<StatusParams>(),
  wxLogin: requiredParams<WechatLoginInfo>(),
  /** Of what the coupon offers, not of the coupon that the member holds. */
  availableSellers: requiredParams<{ id: number }>(),
  couponStatus: noParams,
  /** The industry that was chosen; the `callback` of its list has had it already. */
  profile: optionalParams<ChoiceResult>(),
  /** `from`: the arrow then leads home. `needFetchData`: the tools have changed since they were loaded. */
  myTools: optionalParams<{ from?: "nonTavik"; needFetchData?: boolean }>(),
  Register: optionalParams<ChoiceResult>(),
  /** Whether the withdrawal was ordered; empty when nobody knows. */
  withdrawStatus: requiredParams<{ success?: boolean }>(),
  transactions: noParams,
  /** `productId`: a tool of the member's list that has no invoice yet. */
  uploadInvoice: optionalParams<{ productId?: RegisterProductInfo }>(),
  tc: requiredParams<{ type: "tc" | "pp"; from?: "login" }>(),
  languageSelect: noParams,
  register: optionalParams<{
    FSOrderID?: number | string;
    activationHistoryId?: number | string;
  }>(),
  /** `fromMytool`: an invoice was brought for a tool of the member's list. */
  success: optionalParams<{ fromMytool?: boolean }>(),
  myReferral: noParams,
  redeemCoupon: requiredParams<RedemptionParams>(),
  hotDeal: optionalParams<HotDealParams>(),
  chinaWallet: noParams,
  hotDealDetail: requiredParams<CampaignParams>(),
  /** The campaigns to search in. */
  hotDealSearch: requiredParams<{ item: readonly HotDealGroup[] }>(),
  certification: requiredParams<{ item: RegisteredTool }>(),
  ciam: requiredParams<AccountPageParams>(),
  /** `point`: earned with the reviews that were sent. */
  successful: requiredParams<{ point: number }>(),
  message: noParams,
  /** `refresh`: a coupon has come or gone since the list was loaded. */
  coupon: optionalParams<{ refresh?: boolean }>(),
  messageContent: requiredParams<MessageParams>(),
  Select: requiredParams<SelectParams>(),
  levelSelect: requiredParams<LevelSelectParams>(),
  /** `page`: the title of "About us" or "Contact us" in the member's language. */
  rights: requiredParams<{ page: string }>(),
  webviewPage: optionalParams<LoginParams>(),
  welcome: noParams,
  registerWebview: requiredParams<{ link: string; title: string }>(),
  error: optionalParams<ErrorParams>(),
  box: noParams,
  /** `origin`: "login" when a visitor scans, and logs in afterwards. */
  scan: optionalParams<{ origin?: "login"; fromCoupon?: boolean }>(),
  /** `reviewed`: opens with the tools that the member has reviewed. */
  reviewCenter: optionalParams<{ reviewed?: boolean }>(),
  /** `productId`: a registered tool. `rId`: its first review, when this is to be the second. */
  submitReview: requiredParams<{ productId: number | string; rId?: number | string }>(),
  /** What came of registering each tool. */
  batchSubmitReview: requiredParams<{ product: readonly RegisteredProductEntry[] }>(),
  productReview: requiredParams<ProductReviewParams>(),
  productCatalogue: noParams,
  /** A registered tool. */
  myReview: requiredParams<{ productId: number | string }>(),
  Point: noParams,
  pointDetail: noParams,
  policy: noParams,
  /** `isMakers`: the page belongs to the maker, and may look for shops near the member. */
  myBuddyView: requiredParams<{ link: string; isMakers?: boolean }>(),
  address: noParams,
  productDetail: requiredParams<ProductDetailParams>(),
  featureView: requiredParams<FeaturePageParams>(),
  bannerDetail: requiredParams<BannerParams>(),
  video: requiredParams<{ item: FilmedProduct }>(),
  clause: optionalParams<ClauseParams>(),
  phoneList: requiredParams<{
    contactArr: readonly ReferralContact[];
    /** Gets the picked contacts when the member has finished. */
    onClickSend: (picked: ReferralContact[]) => void;
  }>(),
  ossLicense: noParams,
  GiftList: noParams,
  giftDetail: requiredParams<{ item: GiftRow }>(),
  /** `addressItem`: chosen on the page "deliveryAddress". */
  submitOrder: requiredParams<{ item: GiftRow; addressItem?: ShippingAddress }>(),
  /** `item`: the address to change, or what a new one begins with. */
  newAddress: optionalParams<{
    item?: ShippingAddress;
    /** Hears what was saved, and nothing when the address was deleted. */
    onChange?: (saved?: ShippingAddress) => void;
  }>(),
  deliveryAddress: noParams,
  orderConfirmation: requiredParams<{
    item: GiftRow;
    addressItem: ShippingAddress;
    count: number;
  }>(),
  orderSuccessful: noParams,
  /** The types to choose from. */
  redeemHistory: requiredParams<{ giftTypes: readonly GiftType[] }>(),
  countryList: requiredParams<{ onChangeCountrySelect: (row: SystemParameterRow) => void }>(),
  antiFake: noParams,
  repair: noParams,
  wallet: noParams,
  withDraw: requiredParams<{
    /** The phone number that the addresses belong to. */
    upi: string;
    /** In rupees. */
    balance: number;
    upiList: readonly PaymentLink[];
  }>(),
  walletHelp: noParams,
  cashPolicy: noParams,
  accountDeletion: noParams,
  surveyWebview: requiredParams<{
    survey: SurveyInvitation;
    /** The member has left the survey without an answer. */
    onQuit: () => void;
  }>(),
  ERepairChooseTools: noParams,
  /** The ids of the tools to repair. */
  NewERepairWrapper: requiredParams<{ products: readonly number[] }>(),
  /** `url`: a web address, or "bundle-assets://" and the name of a document that the app brings along. */
  pdfWebview: optionalParams<{ url?: string; title?: string }>(),
  toolsForYou: noParams,
  addNonTavikTools: noParams,
  sellerSelect: optionalParams<{
    /** The seller on the form. */
    value?: string;
    onSelectHandle?: (choice: SellerSelection) => void;
  }>(),
  /** One picture or several. */
  previewImage: requiredParams<{
    title: string;
    imageUrl: ImageSourcePropType | ImageSourcePropType[];
  }>(),
  connectivity: optionalParams<{ allowBack?: boolean; allowLogin?: boolean }>(),
  binding: requiredParams<BindingParams>(),
  maintenance: requiredParams<{ params: MaintenanceNotice }>(),
  IpCountry: noParams,
};

/** The tabs inside the route "HomePage"; each can be opened by its own name. */
export const homeTabs = {
  Home: optionalParams<{ point?: number }>(),
  myBuddy: optionalParams<{ showBack?: boolean }>(),
  moreFunction: noParams,
  IoT: noParams,
  Setting: noParams,
};

/** The pages of the app's stack. */
export type RouteParams = ParamsOf<typeof routeParams>;
export type RouteName = keyof RouteParams;

export type TabParams = ParamsOf<typeof homeTabs>;
export type TabName = keyof TabParams;

/** Everything that can be opened by its name. */
export type Pages = RouteParams & TabParams;

/** What follows the name of a page wherever one is opened. */
export type Rest<Name extends keyof Pages> = RestOf<Pages, Name, RouteName>;

/** A page to open, for code that holds it as a record. */
export type Destination = DestinationOf<Pages>;
export type StackDestination = DestinationOf<RouteParams>;

const pages: Readonly<Record<string, { needsParams: boolean }>> = { ...routeParams, ...homeTabs };

/**
 * The page that the back end names, with what it sends along; nothing when there is no such page, or when it cannot
 * open without parameters and there are none.
 */
export function pageNamed(name: string, params?: object): Destination | undefined {
  const page = Object.hasOwn(pages, name) && pages[name];
  return page && (params || !page.needsParams) ? ({ name, params } as Destination) : undefined;
}

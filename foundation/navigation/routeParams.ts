import type { ImageSourcePropType } from "react-native";

import {
  type DestinationOf,
  mayTake,
  type ParamsOf,
  type RestOf,
  takes,
  takesNothing,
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
 * Every page of the app, in the fixed order, with what it is opened with; longer records stand in `params/`. The first
 * one opens first.
 */
export const routeParams = {
  AuthLoading: takesNothing,
  MigrationPage: takesNothing,
  loginPage: mayTake<{ reFreshGps?: boolean }>(),
  /** `point`: earned with the first profile. */
  HomePage: mayTake<{ point?: number }>(),
  accountDeletionReason: takesNothing,
  status: mayTake<StatusParams>(),
  wxLogin: takes<WechatLoginInfo>(),
  /** Of what the coupon offers, not of the coupon that the member holds. */
  availableSellers: takes<{ id: number }>(),
  couponStatus: takesNothing,
  /** The industry that was chosen; the `callback` of its list has had it already. */
  profile: mayTake<ChoiceResult>(),
  /** `from`: the arrow then leads home. `needFetchData`: the tools have changed since they were loaded. */
  myTools: mayTake<{ from?: "nonTavik"; needFetchData?: boolean }>(),
  Register: mayTake<ChoiceResult>(),
  /** Whether the withdrawal was ordered; empty when nobody knows. */
  withdrawStatus: takes<{ success?: boolean }>(),
  transactions: takesNothing,
  /** `productId`: a tool of the member's list that has no invoice yet. */
  uploadInvoice: mayTake<{ productId?: RegisterProductInfo }>(),
  tc: takes<{ type: "tc" | "pp"; from?: "login" }>(),
  languageSelect: takesNothing,
  register: mayTake<{ FSOrderID?: number | string; activationHistoryId?: number | string }>(),
  /** `fromMytool`: an invoice was brought for a tool of the member's list. */
  success: mayTake<{ fromMytool?: boolean }>(),
  myReferral: takesNothing,
  redeemCoupon: takes<RedemptionParams>(),
  hotDeal: mayTake<HotDealParams>(),
  chinaWallet: takesNothing,
  hotDealDetail: takes<CampaignParams>(),
  /** The campaigns to search in. */
  hotDealSearch: takes<{ item: readonly HotDealGroup[] }>(),
  certification: takes<{ item: RegisteredTool }>(),
  ciam: takes<AccountPageParams>(),
  /** `point`: earned with the reviews that were sent. */
  successful: takes<{ point: number }>(),
  message: takesNothing,
  /** `refresh`: a coupon has come or gone since the list was loaded. */
  coupon: mayTake<{ refresh?: boolean }>(),
  messageContent: takes<MessageParams>(),
  Select: takes<SelectParams>(),
  levelSelect: takes<LevelSelectParams>(),
  /** `page`: the title of "About us" or "Contact us" in the member's language. */
  rights: takes<{ page: string }>(),
  webviewPage: mayTake<LoginParams>(),
  welcome: takesNothing,
  registerWebview: takes<{ link: string; title: string }>(),
  error: mayTake<ErrorParams>(),
  box: takesNothing,
  /** `origin`: "login" when a visitor scans, and logs in afterwards. */
  scan: mayTake<{ origin?: "login"; fromCoupon?: boolean }>(),
  /** `reviewed`: opens with the tools that the member has reviewed. */
  reviewCenter: mayTake<{ reviewed?: boolean }>(),
  /** `productId`: a registered tool. `rId`: its first review, when this is to be the second. */
  submitReview: takes<{ productId: number | string; rId?: number | string }>(),
  /** What came of registering each tool. */
  batchSubmitReview: takes<{ product: readonly RegisteredProductEntry[] }>(),
  productReview: takes<ProductReviewParams>(),
  productCatalogue: takesNothing,
  /** A registered tool. */
  myReview: takes<{ productId: number | string }>(),
  Point: takesNothing,
  pointDetail: takesNothing,
  policy: takesNothing,
  myBuddyView: takes<{ link: string }>(),
  address: takesNothing,
  productDetail: takes<ProductDetailParams>(),
  featureView: takes<FeaturePageParams>(),
  bannerDetail: takes<BannerParams>(),
  video: takes<{ item: FilmedProduct }>(),
  clause: mayTake<ClauseParams>(),
  phoneList: takes<{
    contactArr: readonly ReferralContact[];
    /** Gets the picked contacts when the member has finished. */
    onClickSend: (picked: ReferralContact[]) => void;
  }>(),
  ossLicense: takesNothing,
  GiftList: takesNothing,
  giftDetail: takes<{ item: GiftRow }>(),
  /** `addressItem`: chosen on the page "deliveryAddress". */
  submitOrder: takes<{ item: GiftRow; addressItem?: ShippingAddress }>(),
  /** `item`: the address to change, or what a new one begins with. */
  newAddress: mayTake<{
    item?: ShippingAddress;
    /** Hears what was saved, and nothing when the address was deleted. */
    onChange?: (saved?: ShippingAddress) => void;
  }>(),
  deliveryAddress: takesNothing,
  orderConfirmation: takes<{ item: GiftRow; addressItem: ShippingAddress; count: number }>(),
  orderSuccessful: takesNothing,
  /** The types to choose from. */
  redeemHistory: takes<{ giftTypes: readonly GiftType[] }>(),
  countryList: takes<{ onChangeCountrySelect: (row: SystemParameterRow) => void }>(),
  antiFake: takesNothing,
  repair: takesNothing,
  wallet: takesNothing,
  withDraw: takes<{
    /** The phone number that the addresses belong to. */
    upi: string;
    /** In rupees. */
    balance: number;
    upiList: readonly PaymentLink[];
  }>(),
  walletHelp: takesNothing,
  cashPolicy: takesNothing,
  accountDeletion: takesNothing,
  surveyWebview: takes<{
    survey: SurveyInvitation;
    /** The member has left the survey without an answer. */
    onQuit: () => void;
  }>(),
  ERepairChooseTools: takesNothing,
  /** The ids of the tools to repair. */
  NewERepairWrapper: takes<{ products: readonly number[] }>(),
  /** `url`: a web address, or "bundle-assets://" and the name of a document that the app brings along. */
  pdfWebview: mayTake<{ url?: string; title?: string }>(),
  toolsForYou: takesNothing,
  addNonTavikTools: takesNothing,
  sellerSelect: mayTake<{
    /** The seller on the form. */
    value?: string;
    onSelectHandle?: (choice: SellerSelection) => void;
  }>(),
  /** One picture or several. */
  previewImage: takes<{ title: string; imageUrl: ImageSourcePropType | ImageSourcePropType[] }>(),
  connectivity: mayTake<{ allowBack?: boolean; allowLogin?: boolean }>(),
  binding: takes<BindingParams>(),
  maintenance: takes<{ params: MaintenanceNotice }>(),
  IpCountry: takesNothing,
};

/** The tabs inside the route "HomePage"; each can be opened by its own name. */
export const homeTabs = {
  Home: mayTake<{ point?: number }>(),
  myBuddy: mayTake<{ showBack?: boolean }>(),
  moreFunction: takesNothing,
  IoT: takesNothing,
  Setting: takesNothing,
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

/** The member record, which the app stores and sends back; it may have further fields. */
export interface Consumer extends Record<string, unknown> {
  id: number;
  openId: string;
  country: string;
  /** "Initialized" once the first profile is complete. */
  tags: string;
  name: string;
  cellphone: string;
  email: string;
  emailBnding: boolean;
  consumerTypeId: number;
  consumerTypeDes: string;
}

export interface Member {
  /** The name that tests use for the member. */
  key: string;
  /** A short description for whoever picks a member on the login page. */
  note: string;
  consumer: Consumer;
  phoneCountry: string;
  /** If set, the identity service always refuses this member's login with this code. */
  loginRefusal?: string;
  /** If set, the back end refuses the phone with this code after the first profile. */
  deviceRefusal?: string;
  /** "WARNING" or "BLOCK" after fraudulent registrations. */
  accountStatus?: string;
  deletionRequested?: boolean;
  /** There are new terms that the member has to accept. */
  mustAcceptTerms?: boolean;
  mustAcceptPrivacy?: boolean;
  grade?: { name: string; level: number };
  pushToken?: string;
}

export interface Country {
  code: string;
  name: string;
  diallingCode: string;
  currency: string;
  /** Latitude and longitude, to find the country that a phone is in. */
  position: readonly [number, number];
  /** Contacts and addresses; for repeated codes the last entry counts. */
  attributes: { code: string; value: string }[];
  provinces: { province: string; cities: string[] }[];
}

/** A tool model, as it is sold. */
export interface ToolModel {
  baretoolNum: string;
  name: string;
  segment: string;
  kind: "tool" | "battery" | "charger";
  sku: string;
  gtin: string;
  picture: string;
  isHeavyDuty: boolean;
  price: number;
  madeIn: string;
  /** Bare-tool numbers of the other tools in the box. */
  kit?: string[];
  /** Can no longer be registered. */
  withdrawn?: boolean;
  /** Sold in these countries only. */
  countries?: string[];
  technicalData: [name: string, value: string][];
  included: string[];
  features?: FeatureCard[];
  /** The titles of its videos. */
  videos?: string[];
}

/** A piece of news about a model, with a picture that opens a page of the app. */
export interface FeatureCard {
  imgUrl: string;
  firstText: string;
  secondText: string;
  hyperLink?: string;
  featureType?: string;
  ebookName?: string;
}

/** A tool that a member has registered. */
export interface OwnedTool {
  id: number;
  owner: string;
  baretoolNum: string;
  serialNum: string;
  /** 0 for another maker's tool that was registered without a date. */
  purchaseDate: number;
  /** Default: two months before it was bought. */
  manufactured?: number;
  fromSeller: string;
  /** Addresses of the invoice's pictures and documents, joined by ",". */
  receiptImage: string;
  registeredAt: number;
  /** Describes another maker's tool, which is not in the list of models. */
  otherBrand?: { brand: string; name: string; note: string; toolImage: string };
  flowId?: string;
  rewards: Reward[];
  ratings: Rating[];
  /** A new tool whose warranty was granted without an invoice. */
  isSpecialRequest?: boolean;
  /** The current repair. `orderId` is its number at the repair service. */
  repair?: { id: number; orderId: string; history: RepairStatus[] };
  finishedRepairs?: RepairStatus[][];
}

export interface RepairStatus {
  StatusDate: number;
  StatusText: string;
}

export interface Rating {
  id: number;
  stars: number;
  comments: string;
  imgs: string[];
  date: number;
  /** Open ids of the members who like it. */
  likedBy: string[];
  /** The maker's reply. */
  reply?: { content: string; date: number };
}

/** A reward that a campaign has given. */
export interface Reward {
  rewardType: string;
  reward: number;
  rewardUint?: string;
  grantStatus?: string;
  excess?: boolean;
  couponDtoList?: CouponOffer[];
}

/** A coupon that a campaign offers. */
export interface CouponOffer {
  id: number;
  couponName: string;
  couponDescription?: string;
  couponImage?: string;
  /** HTML. */
  couponDetail?: string;
  /** 1: it never expires. */
  unlimitedTime?: 0 | 1;
  couponValidityFromTime: number;
  couponValidityToTime: number;
  /** How many of them a member gets at once. */
  couponSingleParticipant: number;
}

/** A coupon that a member holds. */
export interface MemberCoupon {
  id: number;
  owner: string;
  /** "0" valid, "1" and "2" used, "3" expired. A seller redeems a coupon by setting it to "1". */
  status: "0" | "1" | "2" | "3";
  redeemTime?: number;
  couponDto: CouponOffer;
  /** The code that was issued last. */
  code?: { qrCode: string; displayCouponId: string; validTo: number };
}

/** Where a coupon can be redeemed. */
export interface CouponSeller {
  couponId: number;
  name: string;
  address: string | null;
  city: string | null;
  province: string | null;
  fixedPhone: string;
  sellerOnlineStore: string;
}

/** A transaction on a member's account of points or cash. */
export interface Movement {
  owner: string;
  rewardType: string;
  rewardAmount: number;
  rewardTime: number;
  /** Withdrawals have none. */
  triggerEvent?: string;
  rewardSubtype?: string;
  productName?: string;
  giftName?: string;
  /** 80 awaits approval, 90 is on its way to the bank, 91 was refused there, 99 failed; anything else is done. */
  status?: number;
  remark?: string;
  payWay?: string;
  payChannel?: string;
  flowId?: string;
  dependCondition?: number;
  sourceUserCategory?: string;
  /** Set on rows that members don't see. */
  traceabilityId?: number;
  /** The state of the red packet; received by default. */
  redPackStatus?: string;
  rewardChannel?: string;
}

/** An account that can receive money, as the payment service knows it. */
export interface PaymentAccount {
  phoneNumber: string;
  paymentLinkId: string;
  paymentLinkType: "UPI" | "CELLPHONE";
  isLinked: boolean;
}

export interface Campaign {
  id: number;
  campaignName: string;
  triggerEvent: string;
  countries: string[];
  startTime: number;
  endTime: number;
  /** Shown among the hot deals. */
  hot: 0 | 1;
  campaignCategory?: string;
  /** Bare-tool numbers that earn the rewards; an empty list means every tool. */
  products: string[];
  /** Further products, which appear only in the list of hot deals. */
  moreProducts?: Pick<ToolModel, "name" | "segment" | "sku" | "picture">[];
  rewards: Reward[];
  /** Fields that only some campaigns have: referral conditions, the tools-for-you pop-up. */
  [more: string]: unknown;
}

export interface Banner {
  countries: string[];
  adName: string;
  imgBlobId: string;
  detailContent: string;
  linkedCampaign: number | string | null;
}

export interface Gift extends Record<string, unknown> {
  id: number;
  name: string;
  countries: string[];
  totalQuantity: number;
  consumedTimes: number;
  giftTypeCategory: 0 | 1;
  /** 1: paid with Ambril points. */
  giftTypeSubCategory: 0 | 1;
  giftType: number;
  /** Without it the gift has no price. */
  points?: number;
  /** Prices by the id of the user type, instead of one for all. */
  typePrices?: Record<number, number>;
  membershipDayStartTime?: number;
  membershipDayEndTime?: number;
  /** The prices on a membership day. */
  giftMembershipDayDetails?: { membershipLevel: number; requiredPoints: number }[];
  picture?: string;
  morePictures?: string[];
  /** The most pieces that one member may order. */
  singleLimit: number;
  /** If set, every order is refused with this code. */
  refusal?: string;
}

export interface GiftOrder extends Record<string, unknown> {
  owner: string;
  name: string;
  createDatetime: number;
  status: number;
  quantity: number;
  amount: number;
  giftType: number;
}

export interface Message {
  id: number;
  /** The member's id in the loyalty back end. */
  userId: number;
  messageType: "MARKETING" | "SERVICE" | "SYSTEM";
  title: string;
  content: string;
  status: "N" | "Y";
  createDatetime: number;
  configs?: {
    actionType: string;
    placeholder: string;
    destination?: string;
    params?: Record<string, unknown>;
  }[];
}

export interface Survey {
  surveyId: number;
  rewardNum: number;
  rewardType: string;
  cashUnit: string;
  /** Open ids of the members who have neither answered nor declined. */
  invited: string[];
}

export interface Questionnaire {
  questionnaireId: number;
  title: string;
  questions: {
    type: "RATING" | "COMPLETION";
    number: number;
    title: string;
    minValueHint?: string;
    maxValueHint?: string;
  }[];
  invited: string[];
}

/** A tool sold with full service. */
export interface FullServiceOrder {
  id: number;
  orderId: string;
  baretoolNum: string;
  serialNum: string;
  purchaseDate: string;
  agreementId: number;
  acceptedBy: string[];
}

/** Terms of a full-service order that a member has not read yet. */
export interface FullServiceTerms {
  owner: string;
  acceptanceIds: number[];
  content: string;
  accepted: boolean;
}

export interface Seller {
  id: number;
  type: string;
  country: string;
  name: string;
  code: string;
  phoneNumber: string;
  businessRegistration: string;
  address: string;
  city: string;
  state: string;
}

export interface MaintenanceWindow {
  id: number;
  /** 0 closes the app, 1 shows a notice on the home page. */
  type: 0 | 1;
  title: string;
  content: string;
  startTime: number;
  endTime: number;
  userId: string;
  withdrawn?: boolean;
}

/** A setting that the back end stores per country. */
export interface SystemParameter {
  type: string;
  code: string;
  value: string;
  description: string;
  /** Empty if it applies to every country. */
  country: string;
}

export interface CustomParameter {
  country: string;
  key: string;
  value: string;
}

export interface ShippingAddress extends Record<string, unknown> {
  id: number;
  owner: string;
  version: number;
}

/** What the tools' part of the app reports about a tool, with its identity decrypted. */
export interface ToolReport extends Record<string, unknown> {
  ptId: string;
}

/** When a tool was in use, and its last position. */
export interface ToolJournal {
  /** The hours in which it worked, each by its start in milliseconds. */
  hours: number[];
  /** What it counts in each of them, under the names that reports use. */
  hourly: Record<string, number | Record<string, number>>;
  place?: { city?: string; state?: string; country?: string; datetime: number };
}

/** A picture or document that the app uploaded. */
export interface StoredFile {
  name: string;
  type: string;
  base64: string;
}

/** The member record that the app keeps and sends back; it may hold further fields. */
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
  /** The name that tests call the member by. */
  key: string;
  /** One line for whoever picks a member on the login page. */
  note: string;
  consumer: Consumer;
  phoneCountry: string;
  /** A code with which the identity service refuses this member's login whatever the circumstances. */
  loginRefusal?: string;
  /** The code with which the back end refuses the phone after the first profile. */
  deviceRefusal?: string;
  /** "WARNING" or "BLOCK" after fraudulent registrations. */
  accountStatus?: string;
  deletionRequested?: boolean;
  /** New terms wait for the member's consent. */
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
  /** Contacts and addresses; of two entries with one code the last counts. */
  attributes: { code: string; value: string }[];
  provinces: { province: string; cities: string[] }[];
}

/** A model, as it is sold. */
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
  /** Bare-tool numbers of what comes in the same box. */
  kit?: string[];
  /** No longer registered anywhere. */
  withdrawn?: boolean;
  /** Sold in these countries only. */
  countries?: string[];
  technicalData: [name: string, value: string][];
  included: string[];
  features?: FeatureCard[];
  /** Their titles. */
  videos?: string[];
}

/** Something to tell about a model, with a picture that leads to a page of the app. */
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
  /** 0 for another maker's tool that came without it. */
  purchaseDate: number;
  /** Two months before it was bought, if not known. */
  manufactured?: number;
  fromSeller: string;
  /** Addresses of the invoice's pictures and documents, joined by ",". */
  receiptImage: string;
  registeredAt: number;
  /** What another maker's tool is called; the model list does not know it. */
  otherBrand?: { brand: string; name: string; note: string; toolImage: string };
  flowId?: string;
  rewards: Reward[];
  ratings: Rating[];
  /** A new tool whose warranty was granted without an invoice. */
  isSpecialRequest?: boolean;
  /** The one that runs. `orderId` is its number at the repair service. */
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
  /** Open ids of those who like it. */
  likedBy: string[];
  /** What the maker answers. */
  reply?: { content: string; date: number };
}

/** One outcome of a campaign. */
export interface Reward {
  rewardType: string;
  reward: number;
  rewardUint?: string;
  grantStatus?: string;
  excess?: boolean;
  couponDtoList?: CouponOffer[];
}

/** What a campaign promises as a coupon. */
export interface CouponOffer {
  id: number;
  couponName: string;
  couponDescription?: string;
  couponImage?: string;
  /** HTML. */
  couponDetail?: string;
  /** 1: it never ends. */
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
  /** "0" valid, "1" and "2" used, "3" expired. A seller redeems it by making it "1". */
  status: "0" | "1" | "2" | "3";
  redeemTime?: number;
  couponDto: CouponOffer;
  /** The one that was last given out. */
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

/** A movement on a member's account of points or cash. */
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
  /** 80 waits for approval, 90 is on its way to the bank, 91 was refused there, 99 failed; else done. */
  status?: number;
  remark?: string;
  payWay?: string;
  payChannel?: string;
  flowId?: string;
  dependCondition?: number;
  sourceUserCategory?: string;
  /** Of a row that is not for members. */
  traceabilityId?: number;
  /** What became of the red packet; received unless said. */
  redPackStatus?: string;
  rewardChannel?: string;
}

/** An account that money can be paid to, as the payment service knows it. */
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
  /** Bare-tool numbers that earn the rewards; none means every tool. */
  products: string[];
  /** Further products, which only the list of hot deals knows. */
  moreProducts?: Pick<ToolModel, "name" | "segment" | "sku" | "picture">[];
  rewards: Reward[];
  /** What only some campaigns have: referral conditions, the tools-for-you pop-up. */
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
  /** By the id of the user type, in place of one price for all. */
  typePrices?: Record<number, number>;
  membershipDayStartTime?: number;
  membershipDayEndTime?: number;
  /** The prices of that time. */
  giftMembershipDayDetails?: { membershipLevel: number; requiredPoints: number }[];
  picture?: string;
  morePictures?: string[];
  /** The most that one member may order. */
  singleLimit: number;
  /** The code with which every order is refused. */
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
  /** Open ids of those who have neither answered nor declined. */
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

/** Terms of a full-service order that a member has yet to read. */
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

/** A switch or list that the back end keeps per country. */
export interface SystemParameter {
  type: string;
  code: string;
  value: string;
  description: string;
  /** Empty for every country. */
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

/** What the tools' part of the app tells of a tool, with its identity in the clear. */
export interface ToolReport extends Record<string, unknown> {
  ptId: string;
}

/** When a tool worked, and where it was last. */
export interface ToolJournal {
  /** Full hours, in milliseconds. */
  hours: number[];
  /** What it counts in each of them, by the names of the reports. */
  hourly: Record<string, number | Record<string, number>>;
  place?: { city?: string; state?: string; country?: string; datetime: number };
}

/** A picture or document that the app uploaded. */
export interface StoredFile {
  name: string;
  type: string;
  base64: string;
}

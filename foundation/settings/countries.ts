import { country } from "#/i18n/en/country";

/** The countries that the app has a name for, and the one that testers log in to. */
type Country = keyof typeof country | "AK";

/** African countries that share several rules. */
const RAF = ["ZA", "KE", "TN", "NG", "MA"] as const;

/** Everything that differs by country: each trait with the countries that have it. */
const countriesWith = {
  // Servers and stores
  hasOwnBackEnd: ["CN"],
  /** The makers of the phones have their own app stores there. */
  hasNoGooglePlay: ["CN"],

  // Login
  letsMembersIn: Object.keys(country) as Country[],
  asksForConsentFirst: ["CN"],
  logsInByWeChat: ["CN"],
  hasNoSocialLogin: ["CN", "BR"],
  /** Elsewhere members are informed that the login uses a new service. */
  keptLoginService: ["CN"],
  /** The notice about the new service says that existing accounts stay valid. */
  keptAccounts: ["BR"],
  /** Elsewhere the app clears and restores the cookies by which the identity service recognises a member. */
  leavesLoginCookies: ["CN"],
  /** Elsewhere the app checks what members have changed on the account pages of the identity service. */
  trustsAccountPages: ["CN"],
  /** Members with a social account cannot give a phone number of these countries. */
  takesNoPhoneNumbers: ["AK", "CN", "BR"],
  explainsPermissions: ["CN"],

  // Profile
  /** A company is chosen from the trade register, which knows its number. */
  findsCompanyByName: ["CN"],
  /** The tax number (GST) determines the name of the company, which can't be typed. */
  findsCompanyByTaxNumber: ["IN"],
  hasCompanyNumbersOfDigits: ["BR"],
  /** The profile of a professional is complete without a company. */
  needsNoCompany: ["BR"],
  needsNoCompanyEmail: RAF,
  needsBirthday: ["BR"],
  asksForNoBirthday: ["IN"],
  hasMoreGenders: ["BR"],
  /** Addresses are stored as street, number and district. */
  splitsAddresses: ["BR"],
  asksForNoMarketing: ["CN"],
  /** The question for the marketing consent links to the data protection notice. */
  linksNoticeToMarketing: ["BR"],
  remindsOfEmail: ["BR"],
  /** The profile page first loads the member's latest record from the back end. */
  refreshesProfile: ["CN"],
  /** The profile marks the number of a corporate member's company as mandatory. */
  marksCompanyNumber: ["IN", "BR"],
  /** Members with the user type for companies are not asked how many tools they use. */
  asksForNoToolCount: ["CN"],
  linksNoticeToProfile: ["BR"],
  /** Phone numbers and postcodes are written in groups of digits. */
  groupsDigits: ["BR"],
  /** In Traditional Chinese, state and city have the same label. */
  callsAllDistricts: ["HK"],

  // Settings
  /** English, French and Arabic, elsewhere all languages. */
  offersThreeLanguages: ["TN", "MA"],

  // Account deletion
  /** Within seven days, elsewhere within fifteen. Until then it can be taken back. */
  deletesAccountsInAWeek: ["BR"],
  /** The account may be in use in another client, where members have to log out themselves. */
  hasOtherClients: ["CN"],
  /** The first sentence does not mention what is lost, since the notice below does. */
  explainsDeletionBriefly: ["CN"],
  /** Members who only have a social account can delete their account at the identity service, too. */
  deletesSocialAccounts: ["CN"],
  /** Shows the service's e-mail address instead of its hotline. */
  servesByEmail: ["TW"],

  // Registration
  /** There is no form for a tool's numbers on the home page. */
  registersByCodeOnly: ["CN", "TW", "HK"],
  takesTavikToolsOnly: ["CN", "TW", "HK"],
  needsNoSeller: RAF,
  /** The field for the tool's picture has no star, although the picture is required. */
  hidesStarOfPicture: RAF,
  sellsFullService: ["CN", "IN", "MY"],
  /** It starts on the day of manufacture, until an invoice is uploaded. */
  grantsWarrantyWithoutInvoice: ["IN"],

  // Rewards
  /** Registrations increase the member's growth value. */
  hasMembershipLevels: ["CN"],
  /** To a UPI account, from a wallet in the app. */
  paysFromWallet: ["IN"],
  paysByMobileWallet: ["PH"],
  /** The wallet in the app shows the payments only. */
  paysByWeChat: ["CN"],
  /**
   * Cash is listed in the history of all rewards. Elsewhere it is paid in red packets, which have a list of their own.
   */
  listsCashWithRewards: ["IN"],
  /** Earned points come with a note on where to use them. */
  explainsPoints: ["CN"],
  /** Ambril points are approved within seven days, elsewhere within five. */
  approvesAmbrilInAWeek: ["CN", "TW"],
  /** The picture above the rewards does not contain an English word. */
  translatesCongratulations: ["BR"],

  // My tools
  /** The form for repairs is the one in Chinese. */
  hasOwnRepairForm: ["CN"],
  /** The terms of the warranty are a picture that the app brings along. */
  showsWarrantyTerms: ["ID"],
  showsProductPrices: RAF,
  /** The details of every product recommend the dust extraction system. */
  recommendsDustExtraction: ["BR"],

  // Reviews
  takesNoReviewPhotos: ["BR"],

  // Points and gifts
  /** Points can be won and spent in a lucky draw; elsewhere the history neither shows nor filters such rows. */
  hasLuckyDraw: ["CN"],
  /** State, city and street of a delivery address are looked up by the postcode. */
  findsAddressByPostcode: ["BR"],
  /** Gifts go only to somebody whose taxpayer number (CPF) is known. */
  needsTaxNumberForGifts: ["BR"],
  /** The history of gift orders starts with all of them, elsewhere with those of this month. */
  listsOrdersOfAllTime: ["BR"],
  /** To receive a gift by e-mail, only a name and a phone number are required. */
  needsNoEmailForGifts: RAF,

  // Home page and menus
  /** Replaces the points on the home page, which the list of all functions then shows instead of the reviews. */
  offersToolsForYou: ["BR"],
  repairsOnline: ["CN", "IN"],
  /** A repair starts from one of the member's tools, elsewhere with the choice of any tool. */
  repairsOwnTools: ["CN"],
  offersRepairPage: ["CN"],
  checksForFakes: ["CN"],
  hidesDealers: ["BR"],
  /** The page with the maker's channels has an arrow back to the list of all functions. */
  leadsBackToMenu: ["BR"],
  invitesByWeChat: ["CN"],
  /** A loading overlay covers the inbox until its messages have loaded. */
  coversLoadingMessages: ["BR"],
} satisfies Record<string, readonly Country[]>;

export type CountryTrait = keyof typeof countriesWith;

/** An interface, because it keeps the compiler's messages short. */
export interface CountryTraits extends Readonly<Record<CountryTrait, boolean>> {}

const traits = new Map<string, CountryTraits>();

/** The traits of a country, as in `traitsOf(country).hasOwnBackEnd`. All are false while the country is unknown. */
export function traitsOf(code = ""): CountryTraits {
  const known = traits.get(code);
  if (known) return known;
  const found = Object.fromEntries(
    Object.entries<readonly string[]>(countriesWith).map(([trait, codes]) => [
      trait,
      codes.includes(code),
    ]),
  ) as CountryTraits;
  traits.set(code, found);
  return found;
}

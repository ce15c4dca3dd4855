import { country } from "#/i18n/en/country";

/** The countries that the app has a name for, and the one that testers log in to. */
type Country = keyof typeof country | "AK";

/** African countries that share several rules. */
const RAF = ["ZA", "KE", "TN", "NG", "MA"] as const;

/** What differs by country: each trait with the countries that have it. */
const countriesWith = {
  // Servers and stores
  hasOwnBackEnd: ["CN"],
  /** The makers of the phones have stores of their own there. */
  hasNoGooglePlay: ["CN"],

  // Login
  letsMembersIn: Object.keys(country) as Country[],
  asksForConsentFirst: ["CN"],
  logsInByWeChat: ["CN"],
  hasNoSocialLogin: ["CN", "BR"],
  /** Elsewhere members are told that they log in at a new service. */
  keptLoginService: ["CN"],
  /** The notice of the new service tells members that their accounts go on. */
  keptAccounts: ["BR"],
  /** Elsewhere the app takes away and puts back the cookies by which the identity service knows a member. */
  leavesLoginCookies: ["CN"],
  /** Elsewhere the app finds out what members have changed on the identity service's pages about their account. */
  trustsAccountPages: ["CN"],
  /** Members with a social account cannot give a phone number of these countries. */
  takesNoPhoneNumbers: ["AK", "CN", "BR"],
  explainsPermissions: ["CN"],

  // Profile
  /** A company is chosen from the trade register, which knows its number. */
  findsCompanyByName: ["CN"],
  /** The tax number (GST) brings the name of the company, which nobody can type. */
  findsCompanyByTaxNumber: ["IN"],
  hasCompanyNumbersOfDigits: ["BR"],
  /** Professionals have a complete profile without one. */
  needsNoCompany: ["BR"],
  needsNoCompanyEmail: RAF,
  needsBirthday: ["BR"],
  asksForNoBirthday: ["IN"],
  hasMoreGenders: ["BR"],
  /** An address is kept as street, number and district. */
  splitsAddresses: ["BR"],
  asksForNoMarketing: ["CN"],
  /** Who is asked for the marketing consent can read the data protection notice there. */
  linksNoticeToMarketing: ["BR"],
  remindsOfEmail: ["BR"],
  /** The profile asks the back end first what it knows of the member by now. */
  refreshesProfile: ["CN"],
  /** The profile marks the number of a corporate member's company as mandatory. */
  marksCompanyNumber: ["IN", "BR"],
  /** Who has logged in there as a company does not say how many tools it uses. */
  asksForNoToolCount: ["CN"],
  linksNoticeToProfile: ["BR"],
  /** Phone numbers and postcodes are written in groups of digits. */
  groupsDigits: ["BR"],
  /** In Traditional Chinese, state and city have one name. */
  callsAllDistricts: ["HK"],

  // Settings
  /** English, French and Arabic, elsewhere all languages. */
  offersThreeLanguages: ["TN", "MA"],

  // Account deletion
  /** Within seven days, elsewhere within fifteen. Until then it can be taken back. */
  deletesAccountsInAWeek: ["BR"],
  /** Members may use the account in another client too, and have to log out there by themselves. */
  hasOtherClients: ["CN"],
  /** The first sentence leaves it to the notice below to say what is lost. */
  explainsDeletionBriefly: ["CN"],
  /** Members with nothing but a social account can delete their account at the identity service, too. */
  deletesSocialAccounts: ["CN"],
  /** Its address stands where others read the hotline. */
  servesByEmail: ["TW"],

  // Registration
  /** There is no form for a tool's numbers on the home page. */
  registersByCodeOnly: ["CN", "TW", "HK"],
  takesTavikToolsOnly: ["CN", "TW", "HK"],
  needsNoSeller: RAF,
  /** The picture of the tool is asked for all the same. */
  hidesStarOfPicture: RAF,
  sellsFullService: ["CN", "IN", "MY"],
  /** It runs from the day on which the tool was made until an invoice is uploaded. */
  grantsWarrantyWithoutInvoice: ["IN"],

  // Rewards
  /** Registrations let the membership grow. */
  hasMembershipLevels: ["CN"],
  /** To a UPI account, from a wallet in the app. */
  paysFromWallet: ["IN"],
  paysByMobileWallet: ["PH"],
  /** The wallet in the app shows the payments only. */
  paysByWeChat: ["CN"],
  /** Cash stands in the history of all rewards. Elsewhere it comes in red packets, which have a list of their own. */
  listsCashWithRewards: ["IN"],
  /** Earned points come with a note on where to use them. */
  explainsPoints: ["CN"],
  /** Ambril points are approved within seven days, elsewhere within five. */
  approvesAmbrilInAWeek: ["CN", "TW"],
  /** The picture above the rewards comes without its English word. */
  translatesCongratulations: ["BR"],

  // My tools
  /** The form for repairs is the one in Chinese. */
  hasOwnRepairForm: ["CN"],
  /** The terms of the warranty are a picture that the app brings along. */
  showsWarrantyTerms: ["ID"],
  showsProductPrices: RAF,
  /** The details of each product recommend the dust extraction system. */
  recommendsDustExtraction: ["BR"],

  // Reviews
  takesNoReviewPhotos: ["BR"],

  // Points and gifts
  /** Points can be won and spent there; elsewhere the history neither names nor filters such rows. */
  hasLuckyDraw: ["CN"],
  /** The postcode brings state, city and street of a delivery address. */
  findsAddressByPostcode: ["BR"],
  /** Gifts go only to somebody whose taxpayer number (CPF) is known. */
  needsTaxNumberForGifts: ["BR"],
  /** The history of gift orders begins with all of them, elsewhere with this month's. */
  listsOrdersOfAllTime: ["BR"],
  /** Who gets a gift by e-mail must give a name and a phone number only. */
  needsNoEmailForGifts: RAF,

  // Home page and menus
  /** In the place of the points, which the list of all functions has instead of the reviews. */
  offersToolsForYou: ["BR"],
  repairsOnline: ["CN", "IN"],
  /** A repair begins at one of the member's tools, elsewhere with the choice of any tool. */
  repairsOwnTools: ["CN"],
  offersRepairPage: ["CN"],
  checksForFakes: ["CN"],
  hidesDealers: ["BR"],
  /** The page with the maker's channels has an arrow back to the list of all functions. */
  leadsBackToMenu: ["BR"],
  invitesByWeChat: ["CN"],
  /** A loading sign lies over the inbox until its messages have come. */
  coversLoadingMessages: ["BR"],
} satisfies Record<string, readonly Country[]>;

export type CountryTrait = keyof typeof countriesWith;

/** An interface keeps the compiler's messages short. */
export interface CountryTraits extends Readonly<Record<CountryTrait, boolean>> {}

const traits = new Map<string, CountryTraits>();

/** What holds in a country, as in `traitsOf(country).hasOwnBackEnd`. Where no country is known, nothing does. */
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

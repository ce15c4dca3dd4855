/*
 * Opens the app's pages one by one while its servers keep silent, then lets the calls fail, then
 * lets them succeed, and checks what the member sees at each stage. The first table gives the text
 * expected of each page, and a loop turns each entry into a test of its own. A second table does
 * the same for presses that ask a server, on pages that have loaded normally. Both loops share
 * silenceServers, whose two functions depend on order: refuse releases the waiting calls, and
 * answer decides beforehand whether calls get through.
 */
import type { Locator, Page } from "@playwright/test";

import type { RouteName, RouteParams } from "#/foundation/navigation/routeParams";

import { expect, test } from "./app";
import { logInAs } from "./steps/desk";
import { openPage } from "./steps/home";

/** What a page shows while no server answers, and afterwards. */
type Expected =
  /** It needs no reply: this can be read at once. */
  | { atOnce: string }
  /** An overlay, unless the page `isOpen` meanwhile, then why nothing came. "Try again" brings this. */
  | { shows: string; isOpen?: true }
  /** The same for a text or page of a server. */
  | { opens: string }
  /** The same for a page of another server. A browser doesn't tell the app that such a page has failed. */
  | { leadsOutside: string }
  /** An overlay, then another page or a dialog that says this. */
  | { endsWith: string };

/**
 * Ties the params to the route they belong to, so a wrong field is a type error, while Partial
 * allows an entry to give only what its page needs for the test.
 */
type Opened<Name extends RouteName> = Expected & {
  /** "amir" unless given. */
  member?: string;
  /** Functions can't be handed over, and no page calls them by itself. */
  params?: Partial<RouteParams[Name]>;
};

const gift = {
  productName: "Work gloves",
  points: 150,
  item: { id: 403, name: "Work gloves", giftTypeCategory: 1, unlimitedTime: 1 },
};
const tool = { id: 5008, name: "DMH 16", productName: "DMH 16", baretoolNum: "3611C35000" };
const campaign = { name: "Summer", triggerEvent: "", compaignId: 1, campaignDetails: [] };
const survey = { surveyId: 5 };
const maintenance = { id: 1, title: "Back soon", startTime: 0, endTime: Infinity, userId: 104 };
/** Stands for the address of the stand-ins, which differs with each run. */
const site = "https://site";
/**
 * The placeholder sits inside a larger object here. That works because it is replaced in the JSON
 * text, at whatever depth it stands.
 */
const loginPage = { location: `${site}/identity/wechat`, cookie: [] };

/** Each page of the app has to say here what its members see without a network. */
const pages: { [Name in RouteName]: Opened<Name> } = {
  AuthLoading: { atOnce: "REGISTER TOOLS" },
  MigrationPage: { opens: "Your account now belongs" },
  loginPage: { atOnce: "LOGIN WITH MY TAVIK ID" },
  HomePage: { atOnce: "REGISTER TOOLS" },
  accountDeletionReason: { atOnce: "We are sorry to see you go" },
  status: { atOnce: "Log off", params: { success: true } },
  wxLogin: { endsWith: "Login failed", params: loginPage },
  availableSellers: { shows: "Tool Corner 2", params: { id: 901 } },
  couponStatus: { atOnce: "Thank you for redeeming" },
  profile: { atOnce: "Amir Hassan" },
  myTools: { shows: "Demolition Hammer" },
  Register: { shows: "Before getting started" },
  withdrawStatus: { atOnce: "Redemption completed", params: { success: true } },
  transactions: { member: "ravi", shows: "User Register Product" },
  uploadInvoice: { atOnce: "Add PDF" },
  tc: { leadsOutside: "Terms", params: { type: "tc" } },
  languageSelect: { atOnce: "Bahasa Melayu" },
  register: { atOnce: "Bare Tool" },
  success: { atOnce: "Congratulations" },
  // Not what friends bring: that is another call, which may be answered although this one was refused.
  myReferral: { shows: "Your referral code" },
  redeemCoupon: {
    member: "zara",
    shows: "Coupon ID",
    params: { id: 7001, item: { id: 901, couponName: "Bit set" } },
  },
  hotDeal: { shows: "Valid Period" },
  chinaWallet: { member: "yating", isOpen: true, shows: "76.5" },
  hotDealDetail: { atOnce: "Summer", params: { item: campaign } },
  hotDealSearch: { atOnce: "Hot Deals", params: { item: [campaign] } },
  certification: { atOnce: "WARRANTY CERTIFICATE", params: { item: tool } },
  ciam: { opens: "New mobile number", params: { type: 1 } },
  successful: { atOnce: "Thank you for your review", params: { point: 3 } },
  message: { isOpen: true, shows: "Double points" },
  coupon: { member: "zara", shows: "Bit set" },
  // The inbox shows whatever can still be read.
  messageContent: { shows: "Double points", params: { id: 1 } },
  Select: { atOnce: "Gender", params: { title: "Gender", array: [], pName: "gender" } },
  levelSelect: { atOnce: "Industry", params: { title: "Industry", array: [], pName: "tradeId" } },
  rights: { opens: "Tavik has built", params: { page: "About Us" } },
  webviewPage: { endsWith: "Network Error" },
  welcome: { endsWith: "An unforeseen error has occurred" },
  registerWebview: { opens: "24 months", params: { link: `${site}/site/warranty-terms` } },
  error: { atOnce: "An unforeseen error has occurred" },
  box: { endsWith: "An unforeseen error has occurred" },
  scan: { atOnce: "Please scan the QR code" },
  reviewCenter: { shows: "Demolition Hammer" },
  submitReview: { shows: "Demolition Hammer", params: { productId: tool.id } },
  batchSubmitReview: { atOnce: "Submit review", params: { product: [] } },
  productReview: { shows: "No reviews", params: { item: { productName: "DMH 16" } } },
  productCatalogue: { shows: "Combi Drill" },
  myReview: { shows: "Demolition Hammer", params: { productId: tool.id } },
  Point: { isOpen: true, shows: "1,250" },
  pointDetail: { shows: "1,050" },
  policy: { opens: "Points Policy" },
  myBuddyView: { opens: "Your tools at work", params: { link: `${site}/site/instagram` } },
  address: { member: "bruna", atOnce: "Curitiba" },
  productDetail: { shows: "Weight", params: { toolData: tool } },
  featureView: { atOnce: "Motor", params: { featureType: "brushlessMotor", title: "Motor" } },
  bannerDetail: { atOnce: "Banner Detail", params: { compaignId: 1 } },
  video: { opens: "Videos", params: { item: { gtin: "1", name: "Drill" } } },
  clause: { opens: "Terms of Use", params: { type: "tc" } },
  phoneList: { atOnce: "Ana", params: { contactArr: [{ displayName: "Ana", cellphone: "1" }] } },
  ossLicense: { atOnce: "MIT License" },
  GiftList: { shows: "Work gloves" },
  giftDetail: { atOnce: "Work gloves", params: { item: gift } },
  submitOrder: { atOnce: "Work gloves", params: { item: gift } },
  newAddress: { atOnce: "Mobile number" },
  deliveryAddress: { shows: "No results" },
  orderConfirmation: { atOnce: "Work gloves", params: { item: gift, addressItem: {}, count: 1 } },
  orderSuccessful: { atOnce: "Redeem more" },
  redeemHistory: { shows: "No results", params: { giftTypes: [] } },
  countryList: { shows: "Malaysia", params: {} },
  antiFake: { atOnce: "查询真伪方法" },
  repair: { atOnce: "保修流程" },
  wallet: { member: "arjun", shows: "450" },
  withDraw: {
    member: "arjun",
    atOnce: "maximum withdrawal",
    params: { upi: "9845010102", balance: 100, upiList: [] },
  },
  walletHelp: { atOnce: "Cash amount note" },
  cashPolicy: { member: "yating", opens: "Cash Reward Policy" },
  accountDeletion: { atOnce: "Customer Service Hotline" },
  surveyWebview: { opens: "A short survey", params: { survey } },
  ERepairChooseTools: { member: "arjun", shows: "Combi Drill" },
  NewERepairWrapper: {
    member: "arjun",
    endsWith: "Please try again later",
    params: { products: [5004] },
  },
  pdfWebview: { shows: "", params: { url: "/pictures/documents/invoice.pdf" } },
  toolsForYou: { shows: "Drilling" },
  addNonTavikTools: { atOnce: "Brand" },
  sellerSelect: { atOnce: "add the seller yourself", params: { value: "Toolhouse" } },
  previewImage: { atOnce: "Codes", params: { title: "Codes", imageUrl: [] } },
  connectivity: { atOnce: "BLE Tools" },
  binding: { member: "yating", atOnce: "Phone Number", params: { nonce: "1" } },
  maintenance: { atOnce: "Back soon", params: { params: maintenance } },
  IpCountry: { atOnce: "SORRY!" },
};

/**
 * Playwright refuses to act on a locator that matches several elements. Taking the first visible
 * one also passes over matches that are in the document but hidden.
 */
const shown = (texts: Locator) => texts.filter({ visible: true }).first();
/**
 * A plain string matches part of a text and ignores case, so the tables need only a telling piece
 * of it.
 */
const text = (app: Page, content: string) => shown(app.getByText(content));
const overlay = (app: Page) => shown(app.getByRole("progressbar"));
const tryAgain = (app: Page) => shown(app.getByRole("button", { name: "Try again" }));
/**
 * Text inside a frame is out of reach for the locators above, so pages that show a server's
 * document are checked through this one.
 */
const framed = (app: Page, content: string) =>
  app.frameLocator("iframe").getByText(content).first();

/** Lets all servers keep silent until they `refuse`, and from then on until they `answer`. */
async function silenceServers(app: Page) {
  // The empty function only satisfies the type checker: a promise runs its callback at once, so
  // end is the real resolve before any request is caught.
  let end: () => void = () => undefined;
  let isBack = false;
  // One promise serves all requests. Those made before it resolves wait together; those made later
  // pass it without delay and depend on isBack alone.
  const silence = new Promise<void>((resolve) => {
    end = resolve;
  });
  // Only paths with one of these segments are caught, so the app's own scripts still load. Of the
  // pictures just the documents are held back.
  await app.route(/\/(api|identity|site|survey|pictures\/documents)\//, async (route) => {
    await silence;
    // isBack is read when the silence ends, not when the request came in. An aborted request fails
    // like a lost connection, without any HTTP status.
    await (isBack ? route.continue() : route.abort());
  });
  return {
    // Resolving a second time does nothing. Calling answer alone releases nothing, so requests
    // that still wait need refuse as well, whatever its name suggests.
    refuse: () => end(),
    answer() {
      isBack = true;
    },
  };
}

// Takes member and params out of each entry, which leaves in expected just the text with its key.
// That key selects the checks below.
for (const [name, { member = "amir", params, ...expected }] of Object.entries(pages)) {
  test(`${name} waits and fails as all pages do`, async ({ app, backend }) => {
    // Logging in needs the servers, so it comes before the silence, and the silence before the
    // page, whose first calls would otherwise slip through.
    await logInAs(app, member);
    const servers = await silenceServers(app);
    const given = JSON.stringify(params ?? {}).replaceAll(site, backend.url);
    await openPage(app, name, JSON.parse(given) as object);

    // Ends with the servers still silent, which proves that the text did not wait for a reply.
    if ("atOnce" in expected) {
      await expect(text(app, expected.atOnce)).toBeVisible();
      return;
    }
    if ("isOpen" in expected) {
      // The Back button is awaited first, because an overlay is also absent as long as the page
      // has not appeared at all.
      await expect(shown(app.getByRole("button", { name: "Back" }))).toBeVisible();
      await expect(overlay(app)).toBeHidden();
    } else await expect(overlay(app)).toBeVisible();
    if ("leadsOutside" in expected) {
      // With answer first, the waiting requests go through instead of being aborted. The failing
      // stage is left out, as the app would not hear of it.
      servers.answer();
      servers.refuse();
      await expect(framed(app, expected.leadsOutside)).toBeVisible();
      return;
    }
    // Nobody has called answer yet, so the waiting requests fail now, and so does each one made
    // after them.
    servers.refuse();
    if ("endsWith" in expected) {
      await expect(text(app, expected.endsWith)).toBeVisible();
      return;
    }
    await expect(tryAgain(app)).toBeVisible();
    // Has to come before the press: the silence is over, so a new request would be aborted at once
    // while isBack is false.
    servers.answer();
    await tryAgain(app).click();
    if ("opens" in expected) await expect(framed(app, expected.opens)).toBeVisible();
    else await expect(text(app, expected.shows)).toBeVisible();
    // The text alone would not show that the notice of the failure has gone.
    await expect(tryAgain(app)).toBeHidden();
  });
}

/** Presses that ask a server first, and what they bring. */
const presses = {
  "Video of a member's tool": {
    open: (app: Page) => openPage(app, "myTools"),
    // Returns the locator without pressing it, because the test looks for it once and presses it
    // twice.
    press: (app: Page) => text(app, "Video"),
    shows: "There is no video for this product!",
  },
  "Video of a product": {
    open: (app: Page) => openPage(app, "productCatalogue"),
    press: (app: Page) => text(app, "Video"),
    opens: "Videos",
  },
  "Check Update": {
    open: (app: Page) => openPage(app, "Setting"),
    press: (app: Page) => text(app, "Check Update"),
    shows: "This is already the latest version!",
  },
  "Warranty terms": {
    open: (app: Page) => openPage(app, "register"),
    press: (app: Page) => text(app, "warranty terms and conditions"),
    opens: "24 months",
  },
};

for (const [name, { open, press, ...expected }] of Object.entries(presses)) {
  test(`${name}: a press waits and fails as all presses do`, async ({ app }) => {
    await logInAs(app, "amir");
    await open(app);
    // The page has to be complete before the servers fall silent. Otherwise the overlay seen after
    // the press could be one left over from loading.
    await expect(press(app)).toBeVisible();
    await expect(overlay(app)).toBeHidden();
    const servers = await silenceServers(app);
    await press(app).click();
    await expect(overlay(app)).toBeVisible();
    servers.refuse();
    // A failed press is told in a passing message and leaves the page usable, so the second try is
    // the same press again, not "Try again".
    await expect(app.getByRole("status")).toHaveText("Network Error");
    servers.answer();
    await press(app).click();
    if ("opens" in expected) await expect(framed(app, expected.opens)).toBeVisible();
    else await expect(text(app, expected.shows)).toBeVisible();
  });
}

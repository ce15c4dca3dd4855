const pageNames = {
  loginPage: "Login page",
  Register: "Registration page",
  profile: "Profile",
  scan: "Register tools",
  productCatalogue: "Product category",
  myBuddy: "My buddy",
  myReferral: "My referral",
  hotDeal: "Hot deal",
  message: "Message",
  more: "more",
  HomePage: "Home",
  Home: "Home",
  Point: "My Point",
  Tools: "My Tools",
  Setting: "Setting",
  bannerDetail: "Advertisements",
  welcome: "Registration step 0",
  submitReview: "Submit review",
  reviewCenter: "Review center",
  manualRegisterStep1: "Manual registration step 1",
  manualRegisterStep2: "Manual registration step 2",
  manualRegisterStep3: "Manual registration step 3",
  registerStep1: "Registration step 1",
  registerStep2: "Registration step 2",
  registerStep3: "Registration step 3",
  toolsForYou: "Tools For You",
};

/** The name under which the analytics service counts each route or tab. Routes without a name are not counted. */
export const pageNameObject: typeof pageNames & Readonly<Record<string, string | undefined>> =
  pageNames;

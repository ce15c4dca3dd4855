export const buddy = {
  title: "Follow Us",
  facebookTips: "Follow us on Facebook",
  InstagramTips: "Follow us on Instagram",
  websiteTips: "Check our website",
  hotLineTips: "Contact our hotline",
  email: "Contact our Service Email",
  dealerTips: "Dealer Locator",
  authorized: "Authorized Service Centres",
};

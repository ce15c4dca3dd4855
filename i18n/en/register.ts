export const register = {
  title: "Fill-up info",
  confirm: "Confirm",
  tc: "Terms of Use",
  sms: "I wish to subscribe and receive Tavik promotions and offers.",
  mktPermissionText1:
    "With your consent, we're excited to enhance your experience through our marketing communications. Here's what you stand to gain:",
  benefitTitle1: "Gift Redemption Alerts",
  benefitDescription1: "Never miss an opportunity to convert your points into fantastic rewards.",
  benefitTitle2: "Device Repair Updates",
  benefitDescription2: "Stay informed with real-time updates on your device repairs.",
  benefitTitle3: "Exclusive Launches & Promotions",
  benefitDescription3: "Stay updated about our latest products and enticing promotions.",
  mktPermissionText2:
    "Remember, your engagement is at your discretion, and you can withdraw your consent anytime.",
  accept: "Accept",
  dontNeed: "I don't need",
};

export const newTCAndPP = {
  TC: "Terms of Conditions",
  PP: "Data Protection Notice",
  TCFront: "I am above 18 years of age and have read and understood the ",
  TCBehind: ".",
  PPFront: "I have read and understood the ",
  PPBehind: " and consent to the processing of my personal information for the specified purpose.",
  updateTerms: "User Terms of Conditions and Data Protection Notice Update",
  updateTermsContent:
    "Welcome to Tavik Tradeloom! Please read and confirm Tradeloom Terms of Conditions and Data Protection Notice and click Confirm to continue",
  confirm: "Confirm",
};

export const wallet = {
  title: "My wallet",
  amount: "₨ %{number}",
  withdraw: "Withdraw",
  balance: "Available balance",
  processing: "Processing",
  withdrawn: "Withdrawn",
  total: "Total earnings",
  payment: "Payments",
  link: "Link",
  tips: "Please link payment first.",
  success: "Payment link successfully.",
  note: "Note",
  text1:
    "1. You can link any UPI account through the mobile number that you registered in Tradeloom.",
  text2: "2. You can delete your account details at any time.",
  text3: "3. Without a linked wallet or UPI address, cashback cannot be withdrawn.",
  text4: "4. Maximum withdrawal limit is ₨1,000/day.",
  text5:
    "5. By linking, you agree that we fetch the UPI addresses of your registered mobile number from the UPI portal.",
  text6:
    "6. Entering a UPI address by hand and transfers to other people's accounts are not allowed.",
  text7: "7. You can view Cashback Policy here.",
  linkTitle: "By proceeding further, I hereby confirm that:",
  cashbackLegal: "I have read and understood the Cashback Policy and agree to abide by the same",
  cashbackLegalContent: "Cashback Policy",
  cashbackRequireTips: "Please accept the Cashback Policy before continuing",
  linkFailedTips:
    "Unable to find any UPI account linked to the mobile number entered. Kindly change your mobile number from Profile which is linked to your UPI account and try again.",
  upi: "Please enter your UPI ID",
  upiEnsure:
    "Please check your UPI address. A Paytm wallet needs a completed KYC, otherwise the transfer fails.",
  payTmPhone: "Please enter your Paytm mobile number",
  payTmEnsure:
    "Please check your Paytm mobile number. The wallet needs a completed KYC, otherwise the transfer fails.",
  placeholder: "UPI ID",
  incorrect: "Please check the account details you entered",
  remove: "Please confirm that you want to remove the linkage with Tradeloom.",
  withdrawEmpty: "please enter the amount of cash you would like to withdraw",
  insufficient: "Insufficient balance",
  max: "Maximum ₹1,000 each transfer",
  error: "Maximum ₹1,000 each day",
};

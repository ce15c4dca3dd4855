export const binding = {
  title: "Please Complete Your Phone Number",
  otp: "OTP",
  send: "Send",
  resend: "Resend",
  second: "s",
  agreeInfo: "I agree to the",
  readInfo: "and I have read the",
  notice: {
    title: "Notice of new login service",
    tips: "Please try using your initial mobile number to log in.",
    content:
      "From 2024.04.24 Tradeloom has activated new login service Quillon ID. If you are already a Tradeloom user, previously used accounts need to be registered again to link with your remaining profile. Sorry for the inconvenience brought to you and thanks for your cooperation.",
  },
  notice_br: {
    title: "You are on the Tradeloom login",
    content:
      "Quillon ID is now joined with Tradeloom: one login takes you to all Tavik platforms.\n\nAlready a member? Your data, your phone number and your password stay as they are.\n\nNew here? Welcome! Create your Quillon ID and join us.",
  },
};

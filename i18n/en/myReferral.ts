export const myReferral = {
  title: "My Referral",
  share_wechat: "WeChat",
  share_moment: "Moments",
  facebook: "Facebook",
  message: "Send SMS",
  link: "Copy Link",
};

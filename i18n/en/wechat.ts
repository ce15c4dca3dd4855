export const wechat = {
  linked: "Linked",
  not_link: "Not linked",
  link_wechat: "Link WeChat",
  reject_auth: "User reject authorize",
  link_success: "Successfully link WeChat!",
  install: "Wechat is not installed",
};

export const wxLoginComponents = {
  loginTitle: "Login/Register via WeChat",
  text1: "By logging in/Registering via Wechat, you hereby agree to Tavik ID",
  text2: " Terms & Conditions ",
  text3: "and have read the ",
  text4: " Data Protection Notice ",
  agree: "Please read the agreement to login",
};

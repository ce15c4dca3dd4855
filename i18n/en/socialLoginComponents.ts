export const socialLoginComponents = {
  loginTitle: "Login/Register via Social App",
  text1: "By logging in/registering via social media, you hereby agree to Quillon ID",
};

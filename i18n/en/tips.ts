export const tips = {
  inputPlaceHolder: "Please enter {msg}",
};

export const menu = {
  home: "Home",
  message: "Messages",
  scan: "Scan",
};

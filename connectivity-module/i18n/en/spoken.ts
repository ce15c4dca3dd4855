/** What screen readers say for icons without text. */
export const spoken = {
  back: "Back",
  close: "Close",
  logIn: "Log in",
  refresh: "Refresh",
  options: "Options",
  changePicture: "Change picture",
  changeName: "Change name",
  previousMonth: "Previous month",
  nextMonth: "Next month",
  connected: "Connected",
  connectedByOther: "Connected to another phone",
  inRange: "In range",
  notAvailable: "Not available",
  corded: "Corded",
  newAlerts: "New alerts",
};

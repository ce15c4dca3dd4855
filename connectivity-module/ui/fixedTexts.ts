/** What the module says in English, whatever the member's language. */
export const fixedTexts = {
  /** Read out for the arrow of the title bar. */
  back: "Back",
  /** Read out for the cross of a banner. */
  close: "Close",
  /** Read out for the icons of a tool's page. */
  logIn: "Log in",
  refresh: "Refresh",
  changePicture: "Change picture",
  changeName: "Change name",
  /** On the button that stands in for the one of a simulated tool. */
  simulatePress: "Simulate an HMI press",
  error: "Error!",
  ok: "OK",
  goToSettings: "Go to Settings",
  allowMedia: "To export report, please enable media write permission in settings.",
} as const;

/** What the module says in English, whatever the member's language. */
export const fixedTexts = {
  /** Read out for the arrow of the title bar. */
  back: "Back",
  /** Read out for the cross of a banner. */
  close: "Close",
  /** Read out for the icons of title bars and of tools. */
  logIn: "Log in",
  refresh: "Refresh",
  changePicture: "Change picture",
  changeName: "Change name",
  options: "Options",
  /** Read out for the arrows of a calendar. */
  previousMonth: "Previous month",
  nextMonth: "Next month",
  /** Read out for the signs of a tool's connection. */
  connection: {
    connected: "Connected",
    connecting: "Connecting",
    inRange: "In range",
    byOther: "Connected to another phone",
    notAvailable: "Not available",
  },
  /** On the button that stands in for the one of a simulated tool. */
  simulatePress: "Simulate an HMI press",
  error: "Error!",
  ok: "OK",
  goToSettings: "Go to Settings",
  allowMedia: "To export report, please enable media write permission in settings.",
  /** For those who develop or test the module. */
  diagnostics: {
    title: "More Detail Information",
    environment: "Environment",
    geolocation: "Geolocation",
    history: "IoT History Data",
    tool: "Tool",
  },
} as const;

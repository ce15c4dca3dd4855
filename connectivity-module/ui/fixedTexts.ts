/** What the module says in English, whatever the member's language. */
export const fixedTexts = {
  /** On the button that simulates a press on the tool's own button. */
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

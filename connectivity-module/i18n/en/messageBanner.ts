export const messageBanner = {
  adjustmentSaved: "Adjustment saved!",
  bleAdapter: "Please enable Bluetooth® function to detect your tools.",
  contactToolAdmin: "Please contact your tool administrator to access this function.",
  locationAvailability:
    "Please enable the Location Service, which allow us to personalize our services based on your current location.",
  restReminder: {
    resetPrompt: "Please reset rest reminder",
    resetSuccess: "Rest Reminder has been reset!",
  },
  maintenanceReminder: {
    resetPrompt: "Please reset maintenance reminder",
    resetSuccess: "Reminder has been reset!",
    networkTimeout: "Please check your internet connection or try again later",
  },
  maintenanceHistory: "Please sign in to see the maintenance history.",
  dailyELVReminder: { resetSuccess: "Daily ELV Reminder has been reset!" },
  nfc: {
    readSuccess: "Data transfer success!",
    error: {
      default: "Data transfer failed!",
      differentTool: "Sorry, incorrect tool scanned! Please retry with the correct tool.",
      toolPoweredOff:
        "The tool is not in the standby mode, please ensure a functional battery is inserted, briefly press and release the main trigger, then try scanning again.",
      unsupportedTool: "The tool is currently unsupported. Please update the app and try again.",
      unsupportedHardware: "The scanned tag is not supported.",
    },
    refreshPrompt: "Refresh to see the latest info.",
  },
  pictureFailed: "The picture could not be added!",
  journal: {
    loadFailed: "Journal load failed!",
    loadInsufficientData: "Journal load failed, insufficient data!",
    exportFailed: "Report export failed!",
    exportInsufficientData: "Insufficient data to generate a report, please select a wider range.",
  },
};

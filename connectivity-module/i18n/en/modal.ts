export const modal = {
  ok: "OK",
  cancel: "Cancel",
  agree: "Agree",
  disagree: "Disagree",
  donotAllow: "Don't Allow",
  doNotShowAgain: "Don't show again",
  save: "Save",
  disconnect: "Tool Disconnected",
  caution: "Caution",
  photoSelection: {
    takePhoto: "Take Photo",
    fromAlbum: "Choose From Album",
    useDefault: "Use Default Tool Image",
  },
  bleWakeup: {
    title: "ID Tool",
    content:
      "Cordless Tool: Activate tool by inserting battery pack, pulling trigger switch briefly or pushing user interface button.\n\nCorded Tool: Activate tool by inserting the power plug and power ON the tool.",
  },
  repairedTool: { title: "Please select your tool: " },
  bleAdapter: {
    title: "Please enable your phone's Bluetooth® function",
    subTitle: "To enable the Bluetooth® wireless connectivity with your power tools.",
  },
  connection: {
    error: "Connection failed, please try again later.",
    disconnected: "Tool has been disconnected, other users may connect it now.",
    exceedMaximumConnections: "Sorry! Only 5 tools (maximum) can be connected at the same time.",
    connectedByOthersMessage:
      "Stated tool has been connected by someone, further connection is not allowed. Please try again later.",
  },
  autoDisconnect: {
    content:
      "Phone lost connection to tool. Briefly turn on tool. Make sure you are within Bluetooth® range and verify that a battery is attached to tool or power cord is plugged.",
  },
  loading: {
    default: "Loading",
    connecting: "Connecting",
    reading: "Reading data",
    writing: "Writing data",
    resetting: "Resetting",
  },
  disconnectMessage: "Tool Disconnected!",
  removeToolConfirmation: {
    title: "Remove Tool",
    subTitle: "Are you sure you want to remove this tool from your App?",
    removeButton: "Remove",
    removedMessage: "Tool Removed.",
  },
  permissionManager: {
    title: "Permission Manager",
    rationale:
      "%{appName} would like to use Bluetooth® to connect to your power tools and when using Low Energy Bluetooth®, Android system requires to access this device's location. Please confirm in order to use this application.",
    denied:
      "%{appName} would like to use Bluetooth® to connect to your power tools and when using Low Energy Bluetooth®, Android requires us to ask for this device location access this device's location. Please confirm in order to use this application.",
    rationale_ble:
      "%{appName} App would like to use Bluetooth to connect to your power tools.Please confirm in order to use this application.",
    denied_ble:
      "%{appName} App would like to use Bluetooth to connect to your power tools.Please confirm in order to use this application.",
    location:
      "To provide you with a better service, we would like to request your permission to access your tool location information. This will enable us to personalize our services based on your current location. Please confirm in order to use this application.",
  },
  locationPermission: {
    title: "Location Service",
    content:
      "Your smartphone may require location service to be enabled in order to find Tavik connected tools, if you are sure that there are connected tools in range and you don't see them in the list, try enabling service, this is a requirement of the Android operating System.",
  },
  locationService: {
    title: "Location Service Disabled",
    content:
      "Please enable the Location Service, which allow us to personalize our services based on your current location.",
  },
  appAuthorization: {
    authorizeTitle: "Authorize App",
    confirmationFor1stTime: "Tool was added successfully. ",
    confirmation:
      "In order to adjust settings in the tool, an authorization of the app is needed. Do you wish to perform this authorization now?",
    content1: "Please press any of the tool's User Interface buttons within next",
    content2: "seconds for authorizing tools access.",
    success: "App authorization success!",
    timeout: "Authorization Timeout",
    timeoutMessage:
      "The authorization procedure has not been confirmed on the user interface panel, the app has not been authorized by the tool. Please try again.",
  },
  coinCellLow: {
    title: "Coin Cell Battery Low",
    content:
      "The coin cell battery of tool's built-in Bluetooth® module is running low, please consider replacing it to further connect to this app. Please get in touch with your closest Tavik service center if you need further assistance.",
    checkBoxText: "Remind me a month later",
  },
  cutoffDistribution: {
    title: "Tool Protection Distribution Tips",
    content:
      "Overview of the total automatic cutoff protections activated to protect your tool from damage / malfunction due to excessive/ extreme applications. Which can be used to improve your skill and better understanding of your tool. ",
  },
  loadDistribution: {
    title: "Load Distribution Tips",
    content:
      "Overview of tool loading distribution, which can be used to identify whether the tool is applied ideally or under excessive condition. So that you know whether a right tool and right skill applied. ",
  },
  workingDirection: {
    title: "Working Direction Tips",
    content:
      "Overview of tool working direction distribution, which can be used to identify whether overhead operation percentage is extremely high and tool rest or greasing is necessary. ",
  },
  usageDistribution: {
    title: "Operating Mode Distribution Tips",
    content:
      "An overview of the tool's operating modes, which can be used to distinguish work patterns.",
  },
  transferError: { title: "Transfer Not Possible", content: "Please transfer your setting again." },
  hiddenInformation: {
    title: "Tool Information",
    uuid: "UUID:",
    hardware: "Hardware Version:",
    software: "Software Version:",
    bootLoader: "Boot Loader Version:",
    extendedMcuSoftware: "Extended Mcu Software:",
    module: "App Module Version:",
    sdk: "SDK Version:",
    mobile: "Mobile Id:",
  },
  jawsRemind: {
    title: "Jaws Checking Due!",
    content:
      "Your preset jaws checking reminder due! Please perform jaws checking and replace worn jaws if necessary. You are recommended to use genuine Tavik jaws only for maximum tool performance.",
    jawsReplaced: "Jaws replaced",
    remindMeLater: "Remind me later",
  },
  restReminder: {
    title: "Tool Rest Reminder Due!",
    content:
      "Please rest your tool as per manufacturer recommended rest times or reset the reminder via App by pressing the “Reset” button on the Rest Reminder panel.",
  },
  maintenanceAlmostDue: {
    title: "Maintenance almost due!",
    content: "Please send your tool for maintenance.",
  },
  maintenanceRequired: {
    title: "Maintenance required!",
    content: "Please send your tool for maintenance.",
  },
  accessDeniedMessage: "Please contact admin to access.",
  dailyELVReminder: {
    title: "Daily ELV Cycle Limit Reached!",
    content:
      "You have reached the maximum allowed usage time for this tool today. Kindly stop using the tool or ask another person to continue the work for the rest of the day.",
  },
  highAltitudeMode: {
    title: "Enabling High Altitude Mode",
    content:
      "Enabling High Altitude Mode automatically overrides any customized Speed Level and Soft Start adjustments, and strictly follows the factory preset parameters under High Altitude Mode.",
  },
  loginRequired: {
    title: "Please Sign-in first",
    content: "Please sign in to your account to access this function.",
  },
  nfc: {
    readyToTap: {
      title: "Ready to Scan",
      content: "Please move your phone close to the tool's NFC tag.",
      iOS: "Ready to Scan\nPlease move your phone close to the tool's NFC tag.",
    },
    startToTap: {
      title: "Processing...",
      content: "Please hold and don't move your phone away from tool.",
      iOS: "Processing...\nPlease hold and don't move your phone away from tool.",
    },
    requestFailed: {
      title: "NFC Read/Write Failed!",
      content:
        "NFC operation failed! Please try again.\nPlease ensure that your phone's NFC function is enabled.\nIf the error persists, please contact the nearest Tavik Service Center for troubleshooting.",
    },
    standby: {
      title: "Standby Mode Activation",
      content: "Place your tool into standby mode by briefly press and release the main trigger.",
    },
    status: {
      notSupport: {
        title: "No NFC Functionality!",
        content:
          "This phone doesn't have NFC functionality. Please switch to another NFC enabled phone to continue.",
      },
      notEnabled: {
        title: "Enable NFC Functionality!",
        content: "Please enable your phone's NFC functionality to continue.",
      },
      areaPrompt: {
        title: "NFC Area on your phone",
        content:
          "The illustrations above are possible NFC detection areas on your phone. For a more accurate detection area, please check your phone specifications.",
      },
    },
  },
  tighteningModeDistribution: {
    title: "Tightening Torque Level Distribution",
    content:
      "An overview of all completed tightening applications, organized according to the ten levels achieved. This allows for monitoring and ensuring that applications are performed correctly as intended.",
  },
  tighteningStatusDistribution: {
    title: "Tightening Assessment Distribution",
    content:
      "An overview of all tightening applications completed, categorized by specific outcomes achieved. This allows for monitoring and ensuring that applications are performed correctly as intended.",
  },
};

import { informationDetail } from "./informationDetail";

export const toolDetail = {
  usageData: "Usage Data",
  toolInfo: "Tool Info",
  maintenance: "Maintenance",
  tapToAuthorizeApp: "Tap to authorize app",
  connection: "Connection",
  toolFlightMode: "Tool Flight Mode",
  toolFlightModeHint:
    "In flight mode the tool sends no Bluetooth® signal while it is switched off. Your phone finds it again as soon as you switch it on.",
  toolFlightModeWarning:
    "Caution!\n\nPlease turn on flight mode before the tool travels by air, to comply with safety regulations.",
  alerts: {
    title: "Alerts",
    noAlerts: "No alert is the best alert.",
    delete: "Delete",
    alertDelete: "Delete Alert",
    alertsEdit: "Edit Alerts",
    alertDeleteTitle: "Delete Alert Message",
    alertsDeleteTitle: "Delete Alert Messages",
    alertDeleteMessage: "Alert message deleted.",
    alertsDeleteMessage: "Alert messages deleted.",
    deleteText: "Are you sure you want to delete this alert message? ",
    deleteTextLeft: "Are you sure you want to delete ",
    deleteTextRight: { one: "alert message?", other: "alert messages?" },
    selectAll: "Select All",
  },
  informationDetail,
  journal: {
    title: "Journal",
    locationSection: {
      title: "Last Known Location",
      location: "Location:",
      updateTime: "Last Updated:",
    },
    reportSection: {
      title: "Usage Report",
      duration: "Period",
      type: "File Type",
      hour: "Hour",
      export: "Export",
      generate: "Generate Report",
      shareTitle: "Tool Usage Report",
      fromSelection: "Report Starts",
      toSelection: "Report Ends",
      close: "Close",
      okEvents: "OK Events",
    },
  },
  toolHighAltitudeMode: {
    title: "High Altitude Mode",
    content:
      "Turn on High Altitude Mode when you work at 2,000 to 3,000 meters above sea level.\n\n\nThe tool then adjusts itself to the thinner air to keep up its performance.",
  },
  workLight: {
    title: "Work Light",
    workLightFunction: "Work Light",
    afterGlowDescription:
      "Afterglow is how long the LED work light stays on after you release the trigger.",
    brightnessDescription: "Brightness is how strongly the LED work light shines.",
  },
  hcu: {
    title: "User Interface",
    afterGlowDescription:
      "Afterglow is how long the tool's user interface stays lit after you release the trigger.",
    brightnessDescription: "Brightness is how strongly the tool's user interface is lit.",
  },
  commonAfterGlow: { label: "Afterglow", range: "Ranging %{range} seconds", durationUnit: "sec." },
  commonBrightness: {
    line: " / ",
    brightness: "Brightness",
    adjustment: { lower: "Low", mid: "Mid", higher: "High" },
    range: "Choose the brightness that suits your work",
  },
  favoriteMode: {
    title: "Favorite Mode Adjustment",
    description:
      "Choose one of three factory presets for the speed of your tool:\n\n• Min. (500 rpm)\nFor soft or brittle materials such as plaster and tiles.\n• Mid (700 rpm)\nFor brick and other masonry.\n• Max. (900 rpm)\nFor concrete and other hard materials.",
    adjustment: { lower: "Min.", mid: "Mid", higher: "Max." },
    kickback: {
      title: "Zozadedi Roduver",
      content: "Adjust the sensitivity of Zozadedi Roduver.",
      earlier: "Earlier",
      regular: "Regular",
      description:
        'Zozadedi Roduver shuts off the tool when it binds up. Set it to "Earlier" to have it react sooner in the tool\'s "Favorite" mode.',
    },
    highAltitudeMode: {
      title: "High Altitude Mode",
      description:
        "High Altitude Mode adjusts the tool to work at 2,000 to 3,000 meters above sea level. While it is on, Speed Level and Soft Start follow the factory presets.",
    },
    speedLevel: {
      title: "Speed Level",
      content: 'Adjust the maximum speed in the tool\'s "Favorite" mode.',
      adjustment: { lower: "Low", mid: "Mid", higher: "High" },
    },
    softStart: {
      title: "Soft Start",
      content: 'Adjust how long the tool takes to reach full speed in its "Favorite" mode.',
      adjustment: { short: "Short", mid: "Mid", long: "Long" },
    },
    epc: {
      title: "Hammer Drilling (EPC)",
      speedLevel: {
        title: "EPC Speed Level",
        content: "Adjust the maximum speed for hammer drilling.",
        forwardMode: "Forward",
        reverseMode: "Reverse",
      },
      softStart: {
        title: "EPC Soft Start",
        content: "Adjust how long the tool takes to reach full speed.",
      },
      description:
        'These settings apply when "Favorite" is selected on the tool\'s user interface.',
      applySetting: "Apply Settings",
    },
    asc: {
      title: "Chiseling (ASC)",
      speedLevel: { title: "ASC Speed Level", content: "Adjust the maximum speed for chiseling." },
      softStart: {
        title: "ASC Soft Start",
        content: "Start slowly, so that the chisel stays where you place it.",
      },
    },
  },
  jawsCheckingReminder: {
    title: "Jaws Checking Reminder",
    description:
      "The tool counts its rivets and reminds you to check the clamping jaws when the number you set is reached. It also reminds you to clean them after 1/3 and 2/3 of the rivet cycles.",
    rivets: "Rivets",
    reminderFunction: "Reminder",
    setting: "Remind me after",
    remaining: "Rivets Remaining",
    prompt: "Once you have checked the jaws, please reset the reminder.",
    reset: {
      button: "Reset",
      title: "Reset Jaws Checking Reminder",
      content:
        "Have you checked the clamping jaws? The rivet cycles will be counted from zero again.",
    },
    resetMessage: "Jaws Checking Reminder has been reset!",
  },
  maintenanceReminder: {
    title: "Maintenance Reminder",
    reminderFunction: "Reminder",
    remainingTimes: "Next Maintenance Remaining Time",
    prompt:
      "Please send your tool to an authorized Tavik Service Center for maintenance and service.",
    reset: {
      button: "Reset",
      title: "Reset Maintenance Reminder",
      content: "Has your tool been maintained? The time to the next maintenance will start again.",
    },
    tooEarly:
      "The reminder can be switched on and reset once the motor has run for %{hours} hours.",
    staysOn: "The reminder can be switched off once the motor has run for %{hours} hours.",
    firstReset: "The reminder can be reset once the first maintenance is almost due.",
    description:
      "The tool measures how long its motor has run and reminds you when maintenance is due. Once the maintenance is done, please reset the reminder.",
  },
  electronicAngleDetection: {
    title: "Electronic Angle Detection (EAD)",
    durationUnit: "°",
    detail: {
      title: "Electronic Angle Detection",
      label: "Drilling / screwdriving angle",
      range: "Ranging %{range}°",
    },
    description:
      "Electronic Angle Detection (EAD) helps you drill and drive screws at the angle that you set. The tool's user interface shows when you hold the tool at this angle.",
  },
  restReminder: {
    title: "Rest Reminder",
    description:
      "The tool reminds you to let it rest for 10 minutes when it has been operated for the time that you set. You can reset the reminder on the tool or in the app.",
    unit: "minutes",
    cellUnit: "mins / 10 mins",
    selectUnit: "minutes (Operating) - 10 minutes (Rest)",
    reminderFunction: "Reminder",
    setting: "Remind me after",
    prompt: "Reset the reminder once the tool has rested",
  },
  rpmAdjustment: {
    title: "RPM Adjustment",
    speedLevelsCount: "Number of Speed Levels",
    speedLevelsRPM: "Edit RPM",
    prompt: "Speed Level (Min. %{rpmMinValue} - Max. %{rpmMaxValue})",
    description:
      "The rated speed is 11000 RPM according to EN / IEC 60745-2-3. The no-load speed is about 9800 RPM, measured with an 18V 8.0Ah Pro battery at 20-25 °C. It depends on the battery, its charge and the temperature. With future batteries, too, the speed will stay below the rated 11000 RPM.",
    countAdjustmentConfirmation: {
      title: "RPM Settings Will Be Lost",
      content:
        "When you change the number of speed levels, your customized speeds are replaced by the factory presets. Do you want to continue?",
    },
    rpmAdjustmentConfirmation: {
      title: "Confirm on Your Tool",
      content:
        "Please press a button on the tool's user interface within the next 10 seconds to confirm the change of settings.",
    },
  },
  dustExtraction: {
    title: "Dust Extraction",
    description:
      "These settings are for the dust extraction attachment DXA 18V-24 Pro. With Pre-Run it starts before the tool does. With After-Run it goes on for the time that you set, to catch the remaining dust.",
    preRun: "Pre-Run",
    afterRuntime: "After-Run",
    durationUnit: "sec.",
  },
  dailyELVReminder: {
    title: "Daily ELV Reminder",
    tips: {
      title: "What Is Daily ELV About?",
      content:
        "Working with vibrating tools for a long time can cause Hand Arm Vibration Syndrome (HAVS), which damages the nerves, blood vessels and joints of hands and arms.\n\nThe Exposure Limit Value (ELV) is the amount of vibration that a person must not exceed on any day. It counts for all the tools that you use on that day.",
    },
    remainingTimes: "Daily ELV Remaining Time",
    prompt: "Start a new ELV cycle every day, and whenever another person takes over the tool.",
    dailyCheck: {
      button: "Daily Check-in",
      title: "Start Today's ELV Cycle",
      content: "The ELV time will be counted from zero again. Please check in only once a day.",
    },
    restart: {
      button: "Restart ELV Cycle",
      title: "Restart ELV Cycle",
      content:
        "The daily ELV limit has been reached. Please restart the ELV cycle only if another person takes over the tool.",
    },
    description:
      "The tool measures how long its vibration acts on you and reminds you when the daily Exposure Limit Value (ELV) is reached.",
  },
  additionalInfoIndicator: {
    title: "Additional Info Indicator",
    content:
      "When this indicator on your tool is lit, please connect the tool to see more information in the app.",
  },
  factoryReset: {
    title: "Reset to Factory Default",
    description:
      "You can also reset the tool without the app: press and hold the button on its user interface for 5 seconds.",
    prompt: "Reset all customized tool settings",
    button: "Reset",
    modalContent:
      "All your customized tool settings will be lost. Are you sure you want to reset them to the factory default?",
    resetMessage: "Your customized tool settings have been reset to the factory default. ",
  },
  torqueLevelAdjustment: {
    title: "Torque Adjustment Lock",
    torqueAdjustmentLock: "Torque Adjustment Lock",
    description:
      "While the lock is on, the torque level cannot be changed on the tool itself.\nChoose the level that the tool should keep, then apply the settings.",
    lock: "Locked",
    soft: "Soft",
    hard: "Hard",
    torqueLevel: "Torque Level",
    jointType: "Joint Type",
    jointTypeDescription: "A hard joint is tight at once, a soft joint gives way first.",
    range: "Ranging from Level 1 – H.",
  },
  powerGuard: {
    title: "Power Guard",
    description:
      "Power Guard stops the tool when the battery no longer has enough power to reach the set torque.",
  },
  buzzerSound: {
    title: "Buzzer",
    description: "When the buzzer is on, you can hear the signals of the tool as well as see them.",
  },
  kickbackControl: {
    title: "ZozaDedi Roduver",
    description:
      "ZozaDedi Roduver shuts off the tool when it binds up, to protect you from injury.",
  },
  favoriteTorqueLevels: {
    title: "Favorite Torque Levels",
    torqueLevel: "Torque Level %{level}",
    description:
      "Turn on the torque levels that you use. When you step through the levels on the tool, it leaves out all others.",
  },
};

export const alerts = {
  socWarning: {
    title: "Battery Almost Empty!",
    content: "Tool battery has less than 20% capacity remaining. ",
  },
  tempWarning: {
    title: "Battery Warning!",
    content:
      "Battery temperature in critical limit! To ensure that you can keep working, change your battery pack or charge current battery briefly. This will help cool down the battery. When the tool display turns green, you can continue working. Otherwise, your tool may shut down. ",
  },
  powerPCBATempWarning: {
    title: "Electronics Warning!",
    content:
      "Electronic temperature in critical limit! Tool power will be reduced to prevent damage. To continue working, run your tool in no load speed briefly until the tool display on your tool turns green. This indicates a return to full performance. Otherwise, your tool may shut down. ",
  },
  socError: {
    title: "Battery Empty!",
    content: "Battery needs to be charged or replaced with a new battery. ",
  },
  tempError: {
    title: "Battery Overheated!",
    content:
      "Tool shut off to prevent damage to the battery pack. Change out the battery pack or charge the current battery briefly to continue working with full power. ",
  },
  powerPCBATempError: {
    title: "Electronics Overheated!",
    content:
      "Tool shut off to prevent damage to the internal electronics. Once you turn the tool back on, a green ring around the tool display will indicate you are safe to get back to work. ",
    contentNfc:
      "Tool shut off to prevent damage to the internal electronics. Set your tool to the side and let it cool down.",
  },
  spindleCleaningDueWarning: {
    title: "Clamping Jaws Cleaning Due!",
    content:
      "Clamping jaws cleaning is recommended! Please reset the reminder, once the cleaning work is done. ",
  },
  spindleReplacementDueWarning: {
    title: "Clamping Jaws Check Due!",
    content:
      "Clamping jaws are expected to have critical wear! You are recommended to replace the clamping jaws on your tool with a new set. Please reset the reminder, once the installation is done. You are recommended to use only genuine Tavik original clamping jaws for maximum tool performance. ",
  },
  spindleStateDueWarning: {
    title: "Clamping Jaws Not In Home/Work Position!",
    content:
      "Clamping jaws are not in home/work position due to unforeseen circumstance. Please press the Release Switch until the clamping jaws are back to home/work position. If the problem still persists, you are recommended to send the tool to the nearest Tavik service center for proper troubleshooting. ",
  },
  spindleStateError: {
    title: "Clamping Jaws Jammed!",
    content:
      "Clamping jaws are jammed due to an unforeseen circumstance! You are recommended to remove the clamping jaw sleeve and clear the jammed mandrel. After reassembling the clamping jaw sleeve, please press the release switch until the clamping jaws are back to home/work position, to initiate the tool back to work. If the problem still persists, you are recommended to send the tool to the nearest Tavik service center for proper troubleshooting. ",
  },
  kickbackError: {
    title: "Zozadedi Roduver Activated!",
    content:
      "Your tool just protected you from potential injury. Tool sensor detected a bind up situation and shut off tool. ",
  },
  motorTempWarning: {
    title: "Motor Warning!",
    content:
      "Motor temperature in critical limit! Tool power will be reduced to prevent damage. To continue working, run your tool in no load speed briefly until the tool display on your tool turns green. This indicates a return to full performance. Otherwise, your tool may shut down. ",
  },
  motorTempError: {
    title: "Motor Overheated!",
    content:
      "Tool shut off to prevent damage to the motor. Set your tool to the side and let it cool down. Once you turn the tool back on, a green ring around the tool display will indicate you are safe to get back to work. ",
  },
  restartProtectionError: {
    title: "Restart Protection Activated!",
    content:
      "Your tool just protected you from potential injury. Make sure to turn your tool off before re-inserting battery into tool or plug in your power cord. ",
  },
  dropControlDetectionError: {
    title: "Dizo Vazezer Activated!",
    content:
      "Your tool just protected you from potential injury. Tool sensor detected a fall and shut Off tool. ",
  },
  runtimePreWarning: {
    title: "Maintenance almost due!",
    content: "Please send your tool for maintenance.",
  },
  runtimeWarning: {
    title: "Maintenance required!",
    content: "Please send your tool for maintenance.",
  },
  cycleDurationError: {
    title: "Tool Rest Reminder Due!",
    content:
      'Please rest your tool as per manufacturer recommended rest times or reset the reminder via App by pressing the "Reset" button on the Rest Reminder panel.',
  },
  electronicsAlertsError: {
    title: "Electronics Alerts!",
    content:
      "Please approach Tavik Service Center for troubleshooting, if error still persists even though power off/on the tool.",
  },
  elvDurationError: {
    title: "Daily ELV Reminder!",
    content:
      "You have reached your daily usage limit for this tool. Please refrain from using it for the rest of the day, or consider inviting another person to take over the task.",
  },
  filterCleanWarning: {
    title: "Filter Cleaning Reminder! ",
    content:
      "Please clean the detachable dust filter, and then reassemble it once it has been cleaned.",
  },
};

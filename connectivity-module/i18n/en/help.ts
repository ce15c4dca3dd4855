import { compatibleTools } from "./compatibleTools";

export const help = {
  title: "Help Center",
  subject: "Function Instructions",
  offlineText: "You are offline\nGo online to watch this video",
  sectionTitles: {
    connectedToolsScreen: "Connected Tools Screen",
    batteryStatus: "Battery Status",
    toolBLEConnectivityStatus: "Tool Bluetooth® Status",
    toolOrSmartDeviceConnected: "Tool or Smart Device Connected",
    addConnectedToolOrSmartDevice: "Add Connected Tool or Smart Device",
    appAuthorization: "App Authorization",
    compatibleTools: "Compatible Tools",
    alertsAndNotifications: "Alerts and Notifications",
    coinCellBatteryLow: "Coin Cell Battery Low",
  },
  contents: {
    connectedToolsScreen:
      "This screen lists your tools. It shows which of them are connected, which are nearby and which are not available. Tap a tool to see its data and adjust its settings.",
    batteryStatus:
      "The battery symbol shows how much charge the tool has left. It turns yellow when the battery is low and red when it is empty. Corded tools have a plug instead.",
    toolBLEConnectivityStatus: {
      head: "The symbol beside a tool shows whether your phone can reach it:",
      connected: "The tool is connected to your phone.",
      connect: {
        content: "The tool is ready to be connected. You also see this symbol in these cases:",
        sleep: "• The tool is asleep, as it has not been used for more than 5 minutes.",
        withoutBattery: "• The battery has been removed from the tool.",
      },
      connectedByOther: "The tool is connected to another phone.",
      notAvailable: "The tool is not available, as it is out of range or sends no signal.",
    },
    toolOrSmartDeviceConnected:
      "This symbol marks a tool or smart device that is connected to your phone.",
    addConnectedToolOrSmartDevice:
      "Get Tools shows the tools and smart devices near you. Turn on Bluetooth®, switch on the tool, and tap it in the list to add it.",
    appAuthorization:
      "• A tool lets the app adjust its settings only after you have authorized the app.\n\n• To do so, press any button on the tool's user interface within 10 seconds when the app asks you to.",
    alertsAndNotifications:
      "The tool tells you when something needs your attention, for example an empty battery or due maintenance. Tap an alert to read what to do.",
    coinCellBatteryLow:
      "The coin cell battery of the tool's built-in Bluetooth® module is running low. Please replace it to keep the tool connected to this app. If you need help, please get in touch with your closest Tavik service center.",
    compatibleTools,
  },
};

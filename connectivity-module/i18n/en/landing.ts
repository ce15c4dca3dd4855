export const landing = {
  title: "Connectivity",
  noTools: "No connected tools yet",
  connectTools: "Get Tools",
  menu: { connect: "Connect", disconnect: "Disconnect", remove: "Remove" },
  lastSeen: "Last seen:",
  serialNumber: "S/N:",
  toolsNotAvailable: "Tools not available",
  nfc: { button: "Scan to add/read tools", swipe: "Swipe down to refresh" },
  connectionMode: { ble: "BLE Tools", nfc: "NFC Tools" },
};

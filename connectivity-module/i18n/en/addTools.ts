export const addTools = {
  title: "Add Tools",
  isBLEOff: "Bluetooth® is off. Please turn it on to find your tools.",
  turnOnBLE: "Turn on Bluetooth®",
};

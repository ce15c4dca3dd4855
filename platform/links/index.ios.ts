import { Linking } from "react-native";

import type { Links } from "./contract";
import { open, shared } from "./shared";

const openAppSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );

export const links: Links = {
  ...shared,
  // In a telephone's address a plus stands for itself, and blanks have no place.
  dial: (number) => open(`tel:${encodeURI(number.replaceAll(/\s/g, ""))}`),
  // Apps have a web address in Apple's store.
  openMarket: async () => false,
  openAppSettings,
  // The store refuses apps that open other pages of the settings. NFC has no switch.
  openSystemSettings: async (page) => page !== "nfc" && openAppSettings(),
};

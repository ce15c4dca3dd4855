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
  // Phone addresses take a plus as it is, and must not contain spaces.
  dial: (number) => open(`tel:${encodeURI(number.replaceAll(/\s/g, ""))}`),
  openMarket: async () => false,
  openAppSettings,
  // The App Store rejects apps that open other pages of the settings. NFC has no switch.
  openSystemSettings: async (page) => page !== "nfc" && openAppSettings(),
};

import { applicationId } from "expo-application";
import { ActivityAction, startActivityAsync } from "expo-intent-launcher";
import { Linking } from "react-native";

import { isForPhone, isPage, type Links } from "./contract";

/** No app for an address is an answer, not a failure. */
const open = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

const settingsPages = {
  bluetooth: ActivityAction.BLUETOOTH_SETTINGS,
  location: ActivityAction.LOCATION_SOURCE_SETTINGS,
  nfc: ActivityAction.NFC_SETTINGS,
};

const openSettings = (action: ActivityAction, data?: string): Promise<boolean> =>
  startActivityAsync(action, { data }).then(
    () => true,
    () => false,
  );

export const links: Links = {
  openPage: async (address) => isPage(address) && open(address),
  dial: (number) => open(`tel:${encodeURIComponent(number)}`),
  writeMail: (address, subject) =>
    open(
      `mailto:${encodeURIComponent(address)}${subject ? `?subject=${encodeURIComponent(subject)}` : ""}`,
    ),
  handOver: async (address) => isForPhone(address) && open(address),
  openMarket: (packageName) => open(`market://details?id=${encodeURIComponent(packageName)}`),
  openAppSettings: () =>
    openSettings(ActivityAction.APPLICATION_DETAILS_SETTINGS, `package:${applicationId ?? ""}`),
  openSystemSettings: (page) => openSettings(settingsPages[page]),
  watchIncoming(opened) {
    let watching = true;
    void Linking.getInitialURL().then((address) => {
      if (watching && address) opened(address);
    });
    const subscription = Linking.addEventListener("url", ({ url }) => {
      opened(url);
    });
    return () => {
      watching = false;
      subscription.remove();
    };
  },
};

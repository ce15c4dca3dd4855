import { applicationId } from "expo-application";
import { ActivityAction, startActivityAsync } from "expo-intent-launcher";

import type { Links } from "./contract";
import { open, shared } from "./shared";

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
  ...shared,
  dial: (number) => open(`tel:${encodeURIComponent(number)}`),
  openMarket: open,
  openAppSettings: () =>
    openSettings(ActivityAction.APPLICATION_DETAILS_SETTINGS, `package:${applicationId ?? ""}`),
  openSystemSettings: (page) => openSettings(settingsPages[page]),
};

import type { ReactNode } from "react";

import { Text } from "#/common/widgets/text";
import { getConfig } from "#/connectivity-module/host/config";
import { tc } from "#/connectivity-module/host/texts";
import type { AccordionSection } from "#/connectivity-module/ui/accordionList";
import { BluetoothFrameError, TavikICMyIot } from "#/connectivity-module/ui/drawnIcons";
import { fixedTexts } from "#/connectivity-module/ui/fixedTexts";
import {
  TavikICAddFrame,
  TavikICAlertError,
  TavikICBatteryLoading,
  TavikICBluetooth,
  TavikICInfo,
  TavikICLinkConnected,
  TavikICListView,
  TavikICSecurity,
} from "#/connectivity-module/ui/icons";
import { TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { CompatibleToolList } from "./compatibleToolList";
import { ConnectionSigns } from "./connectionSigns";
import { Diagnostics } from "./diagnostics";

const size = TrlonIconSize.xlarge;
const { tavikBlue50, tavikRedError } = ConnectivityColors;

/** The sections that consist of text alone. */
type Explained =
  | "connectedToolsScreen"
  | "batteryStatus"
  | "toolOrSmartDeviceConnected"
  | "addConnectedToolOrSmartDevice"
  | "appAuthorization"
  | "alertsAndNotifications"
  | "coinCellBatteryLow";

const explained = (name: Explained, leftIcon: ReactNode): AccordionSection => ({
  leftIcon,
  title: tc(`help.sectionTitles.${name}`),
  content: <Text style={TrlonTextStyles.regular.normal}>{tc(`help.contents.${name}`)}</Text>,
});

export const helpSections = (): AccordionSection[] => [
  explained("connectedToolsScreen", <TavikICListView size={size} />),
  explained("batteryStatus", <TavikICBatteryLoading size={size} />),
  {
    leftIcon: <TavikICBluetooth size={size} />,
    title: tc("help.sectionTitles.toolBLEConnectivityStatus"),
    content: <ConnectionSigns />,
  },
  explained("toolOrSmartDeviceConnected", <TavikICLinkConnected size={size} />),
  explained("addConnectedToolOrSmartDevice", <TavikICAddFrame size={size} />),
  explained("appAuthorization", <TavikICSecurity size={size} />),
  {
    leftIcon: <TavikICMyIot color={tavikBlue50} width={scaleSizeW(22)} height={scaleSizeW(25)} />,
    title: tc("help.sectionTitles.compatibleTools"),
    component: <CompatibleToolList />,
  },
  explained("alertsAndNotifications", <TavikICAlertError color={tavikRedError} size={size} />),
  explained(
    "coinCellBatteryLow",
    <BluetoothFrameError color={tavikRedError} width={scaleSizeW(31)} height={scaleSizeW(31)} />,
  ),
  ...(getConfig().env === "prod" ? [] : [diagnostics]),
];

const diagnostics: AccordionSection = {
  leftIcon: <TavikICInfo color={tavikBlue50} size={size} />,
  title: fixedTexts.diagnostics.title,
  component: <Diagnostics />,
};

import type { ToolPage } from "../vocabulary/actionTypes";
import { action } from "./action";
import type { ModuleAction } from "./rootState";
import type { DeviceRecord } from "./tool/record";

type ToolPageAction<End extends "MOUNT" | "UNMOUNT"> = {
  [Page in ToolPage]: { type: `tool/${Page}/${End}`; id: string; isNfc?: boolean };
}[ToolPage];

/** Pages that open and close, and presses on them. */
export const pageActions = {
  landingPageMount: () => action("landingPage/MOUNT"),
  landingPageUnmount: () => action("landingPage/UNMOUNT"),
  landingPageBLEMount: () => action("landing/BLE/Page/MOUNT"),
  landingPageNFCMount: () => action("landing/NFC/Page/MOUNT"),
  emptyViewButtonTapped: () => action("landingPage/EMPTY_VIEW_BUTTON_TAPPED"),
  addToolsButtonTapped: () => action("landingPage/ADD_TOOLS_BUTTON_TAPPED"),

  mountAddToolsPage: () => action("addToolsPage/MOUNT"),
  unmountAddToolsPage: () => action("addToolsPage/UNMOUNT"),
  sortedScannedDevices: (devices: readonly DeviceRecord[]) =>
    action("addToolsPage/DEVICES_SORTED", { devices }),
  newScannedDevices: (device: DeviceRecord) => action("addToolsPage/DEVICES_NEW", { device }),

  toolPageMount: (page: ToolPage, id: string, isNfc?: boolean) =>
    ({ type: `tool/${page}/MOUNT`, id, isNfc }) as ToolPageAction<"MOUNT">,
  toolPageUnmount: (page: ToolPage, id: string, isNfc?: boolean) =>
    ({ type: `tool/${page}/UNMOUNT`, id, isNfc }) as ToolPageAction<"UNMOUNT">,
  toolDetailConnectionToggled: (id: string, value: boolean) =>
    action("tool/DetailPage/CONNECTION_TOGGLED", { id, value }),
  /** `index`: 0 for the tab with the usage, 1 for the tool's own data, 2 for its service. */
  toolInfoPageTabSwitched: (id: string, index: number) =>
    action("tool/InfoPage/TAB_SWITCHED", { id, index }),
  toolUsageDataView: (id: string, viewpart: string) =>
    action("tool/USAGE_DATA_VIEW", { id, viewpart }),
};

/** A page of one tool has opened. */
export const isToolPageMount = (change: ModuleAction): change is ToolPageAction<"MOUNT"> =>
  change.type.startsWith("tool/") && change.type.endsWith("/MOUNT");

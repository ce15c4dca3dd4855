import { map } from "rxjs";

import type { ModuleTextKey } from "#/connectivity-module/host/texts";
import { version as nfcSdkVersion } from "#/connectivity-module/nfc/version";
import { version as bleSdkVersion } from "#/connectivity-module/sdk/version";
import { version } from "#/connectivity-module/vocabulary/version";

import { commonActions } from "../../common/common";
import { fiveQuickTaps } from "../../operators/fiveQuickTaps";
import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import type { AnyCapabilityName } from "../capabilities";
import type { DeviceRecord } from "../record";
import { selectCapabilityData } from "../selectors";

type VersionName = "UUID" | "TOOL_IDENTITY_UUID" | Extract<AnyCapabilityName, `${string}_VERSION`>;
type Line = [label: ModuleTextKey, name: VersionName];

const ofBluetoothTools: readonly Line[] = [
  ["modal.hiddenInformation.uuid", "TOOL_IDENTITY_UUID"],
  ["modal.hiddenInformation.hardware", "TOOL_HW_VERSION"],
  ["modal.hiddenInformation.software", "TOOL_SW_VERSION"],
  ["modal.hiddenInformation.bootLoader", "TOOL_BOOTLOADER_VERSION"],
];
const ofNfcTools: readonly Line[] = [
  ["modal.hiddenInformation.uuid", "UUID"],
  ["modal.hiddenInformation.hardware", "HARDWARE_VERSION"],
  ["modal.hiddenInformation.software", "SOFTWARE_VERSION"],
  ["modal.hiddenInformation.extendedMcuSoftware", "EXTENDED_MCU_SOFTWARE_VERSION"],
];

type Told = [label: ModuleTextKey, value?: string | null];

const linesOf = (tool: DeviceRecord, mobileId: string): Told[] => [
  ...(tool.isNfc ? ofNfcTools : ofBluetoothTools).map(([label, name]): Told => [
    label,
    selectCapabilityData(tool, name)?.data,
  ]),
  ["modal.hiddenInformation.module", version],
  ["modal.hiddenInformation.sdk", tool.isNfc ? nfcSdkVersion : bleSdkVersion],
  ["modal.hiddenInformation.mobile", mobileId],
];

/** Details that the maker's support may ask for. Five quick taps on a heading show them. */
export const showHiddenInformation: ToolFlow = (action$, tool$, { I18n: { tc }, now, platform }) =>
  action$.pipe(
    ofType("device/TRIGGER_HIDDEN_INFORMATION"),
    fiveQuickTaps(() => now().getTime()),
    map(() => {
      const lines = linesOf(tool$.value, platform.uniqueId()).map(
        ([label, value]) => `${tc(label)} ${value ?? tc("error.notAvailable")}\n`,
      );
      return commonActions.sendModalMessage(
        "info",
        tc("modal.hiddenInformation.title"),
        lines.join(""),
      );
    }),
  );

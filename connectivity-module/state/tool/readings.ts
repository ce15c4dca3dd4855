import type { CapabilityName } from "../../vocabulary/capabilities";
import type { RestrictionLevel } from "../../vocabulary/capabilityValues";
import { action } from "../action";
import { reducerOf } from "../reducers";
import { generateRandomAccessToken } from "./accessToken";
import type { Capabilities } from "./capabilities";
import { afterTransfer, withCapabilities, withStatus } from "./changes";
import { formatFailures, mergeFailures } from "./failures";
import type { DeviceRecord, ToolInfo } from "./record";

/** What a tool reports, on request or by itself. Only a read with an `operationId` shows the loading message. */
export const readingActions = {
  deviceToolInfoUpdated: (toolInfo: ToolInfo) =>
    action("device/DEVICE_TOOLINFO_UPDATED", { toolInfo }),
  deviceToolPermissionUpdated: (toolPermission: RestrictionLevel) =>
    action("device/DEVICE_TOOLPERMISION_UPDATED", { toolPermission }),

  deviceCapabilitiesReading: (autoConnect?: boolean, operationId?: number) =>
    action("device/DEVICE_CAPABILITIES_READING", { autoConnect, operationId }),
  deviceCapabilitiesReadSuccessful: (
    capabilities: Capabilities,
    autoConnect?: boolean,
    operationId?: number,
  ) =>
    action("device/DEVICE_CAPABILITIES_READ_SUCCESSFUL", {
      capabilities,
      autoConnect,
      operationId,
    }),
  deviceCapabilitiesReadFailed: (error: unknown, autoConnect?: boolean, operationId?: number) =>
    action("device/DEVICE_CAPABILITIES_READ_FAILED", { error, autoConnect, operationId }),
  deviceDataLogsForCapabilitiesReadSuccessful: (capabilities: Capabilities) =>
    action("device/DEVICE_CAPABILITIES_DATALOGS_READ_SUCCESSFUL", { capabilities }),
  /** Reads these values again, or all without `names`, after a request that has changed them or may have done so. */
  readBack: (names?: readonly CapabilityName[]) =>
    action("device/DEVICE_CAPABILITIES_READ_BACK", { names }),

  readDeviceReminderCurrentValue: (featureData: unknown) =>
    action("device/READ_REMINDER_CURRENT_VALUE", { featureData }),
  readWorkLightData: () => action("device/READ_WORK_LIGHT_DATA"),
  readServiceDoneCounter: () =>
    action("device/DEVICE_SERVICE_DONE_COUNTER_READING", {
      operationId: generateRandomAccessToken(),
    }),
  readServiceDoneCounterSuccessful: (capabilities: Capabilities, operationId: number) =>
    action("device/DEVICE_SERVICE_DONE_COUNTER_READ_SUCCESSFUL", { capabilities, operationId }),
  readServiceDoneCounterFailed: (operationId: number) =>
    action("device/DEVICE_SERVICE_DONE_COUNTER_READ_FAILED", { operationId }),

  failuresChanged: (capabilities: Capabilities) =>
    action("device/FAILURES_CHANGED", { capabilities }),
  triggerHiddenInformation: () => action("device/TRIGGER_HIDDEN_INFORMATION"),
};

export const readingReducer = reducerOf<DeviceRecord>({
  "device/DEVICE_TOOLINFO_UPDATED": (tool, { toolInfo }) => ({ ...tool, ...toolInfo }),
  "device/DEVICE_TOOLPERMISION_UPDATED": (tool, { toolPermission }) => ({
    ...tool,
    toolPermission,
  }),

  "device/DEVICE_CAPABILITIES_READING": (tool) => withStatus(tool, { readingCapabilities: true }),
  "device/DEVICE_CAPABILITIES_READ_SUCCESSFUL": (tool, { capabilities }) =>
    withCapabilities(withStatus(tool, afterTransfer), capabilities),
  "device/DEVICE_CAPABILITIES_READ_FAILED": (tool, { error }) =>
    withStatus(tool, { ...afterTransfer, error }),
  "device/DEVICE_CAPABILITIES_DATALOGS_READ_SUCCESSFUL": (tool, { capabilities }) =>
    withCapabilities(tool, capabilities),
  "device/DEVICE_SERVICE_DONE_COUNTER_READ_SUCCESSFUL": (tool, { capabilities }) =>
    withCapabilities(tool, capabilities),

  "device/FAILURES_CHANGED": (tool, { capabilities }) => ({
    ...tool,
    failures: mergeFailures(tool.failures, formatFailures(capabilities)),
  }),
  DEVICE_AUTDIT_DATA_UPDATED: (tool, { timestamp }) => ({ ...tool, updatedDate: timestamp }),
});

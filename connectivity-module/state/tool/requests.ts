import type { MessageBanner } from "../../vocabulary/messages";
import { action } from "../action";
import { reducerOf } from "../reducers";
import { generateRandomAccessToken } from "./accessToken";
import type { BluetoothValues, Capabilities } from "./capabilities";
import { afterTransfer, countDown, withCapabilities, withStatus } from "./changes";
import type { DeviceRecord } from "./record";

// Each request has its own `operationId`, which its authorisation and its outcome repeat.

export const requestActions = {
  /** `timeout`: in milliseconds, shown as a countdown. */
  writeCapabilitiesDataToDevice: (capabilities: BluetoothValues, timeout?: number) =>
    action("device/DEVICE_CAPABILITIES_WRITING", {
      capabilities,
      timeout,
      operationId: generateRandomAccessToken(),
    }),
  resetFactory: () => action("device/RESET_FACTORY", { operationId: generateRandomAccessToken() }),
  /** The banner shows once the tool has reset the reminder. */
  resetReminderCurrentValue: (resetSuccessfulMessage: MessageBanner) =>
    action("device/RESET_REMINDER_CURRENT_VALUE", {
      resetSuccessfulMessage,
      operationId: generateRandomAccessToken(),
    }),
  resetRestReminder: (resetSuccessfulMessage: MessageBanner) =>
    action("device/RESET_REST_REMINDER", {
      resetSuccessfulMessage,
      operationId: generateRandomAccessToken(),
    }),
  resetELVReminder: (resetSuccessfulMessage: MessageBanner) =>
    action("device/RESET_ELV_REMINDER", {
      resetSuccessfulMessage,
      operationId: generateRandomAccessToken(),
    }),
};

/** Requests that a tool only accepts from a phone with access. */
export type ToolRequest = ReturnType<(typeof requestActions)[keyof typeof requestActions]>;

export const outcomeActions = {
  deviceCapabilitiesWriteSuccess: (capabilities: Capabilities, operationId?: number) =>
    action("device/DEVICE_CAPABILITIES_WRITE_SUCCESSFUL", { capabilities, operationId }),
  deviceCapabilitiesWriteFailed: (error: unknown, operationId: number) =>
    action("device/DEVICE_CAPABILITIES_WRITE_FAILED", { error, operationId }),
  writingCountdown: () => action("device/CAPABILITIES_WRITING_COUNTDOWN"),

  resetFactorySuccess: (operationId: number) =>
    action("device/RESET_FACTORY_SUCCESSFUL", { operationId }),
  resetFactoryFailed: (error: unknown, operationId: number) =>
    action("device/RESET_FACTORY_FAILED", { error, operationId }),
  resetReminderCurrentValueSuccess: (resetSuccessfulMessage: MessageBanner, operationId: number) =>
    action("device/RESET_REMINDER_CURRENT_VALUE_SUCCESSFUL", {
      resetSuccessfulMessage,
      operationId,
    }),
  resetReminderCurrentValueFailed: (error: unknown, operationId: number) =>
    action("device/RESET_REMINDER_CURRENT_VALUE_FAILED", { error, operationId }),
  resetRestReminderSuccess: (resetSuccessfulMessage: MessageBanner, operationId: number) =>
    action("device/RESET_REST_REMINDER_SUCCESSFUL", { resetSuccessfulMessage, operationId }),
  resetRestReminderFailed: (error: unknown, operationId: number) =>
    action("device/RESET_REST_REMINDER_FAILED", { error, operationId }),
  resetELVReminderSuccess: (resetSuccessfulMessage: MessageBanner, operationId: number) =>
    action("device/RESET_ELV_REMINDER_SUCCESSFUL", { resetSuccessfulMessage, operationId }),
  resetELVReminderFailed: (error: unknown, operationId: number) =>
    action("device/RESET_ELV_REMINDER_FAILED", { error, operationId }),

  // Resets that somebody made on the tool itself, not in the app.
  userHMIResetFactory: () => action("device/USER_HMI_RESET_FACTORY"),
  userHMIResetServiceReminder: () => action("device/USER_HMI_RESET_SERVICE_REMINDER"),
  userHMIResetRestReminder: () => action("device/USER_HMI_RESET_REST_REMINDER"),
  userHMIResetELVReminder: () => action("device/USER_HMI_RESET_ELV_REMINDER"),

  switchToFavoriteModeSuccess: () => action("device/SWITCH_TO_FAVORITE_MODE_SUCCESSFUL"),
  switchToFavoriteModeFailed: () => action("device/SWITCH_TO_FAVORITE_MODE_FAILED"),
};

const startReset = (tool: DeviceRecord) => withStatus(tool, { resetting: 10 });
const endReset = (tool: DeviceRecord) => withStatus(tool, { resetting: 0 });
const failReset = (tool: DeviceRecord, { error }: { error: unknown }) =>
  withStatus(tool, { resetting: 0, error });
/** A factory reset also takes away this phone's access. */
const afterFactoryReset = (tool: DeviceRecord): DeviceRecord => ({
  ...endReset(tool),
  toolPermission: "MEDIUM",
});

export const requestReducer = reducerOf<DeviceRecord>({
  "device/DEVICE_CAPABILITIES_WRITING": (tool, { capabilities, timeout = 0 }) =>
    withStatus(tool, {
      writingCapabilities: true,
      writingCountdown: timeout / 1000,
      writingDraft: { capabilities },
    }),
  "device/CAPABILITIES_WRITING_COUNTDOWN": (tool) =>
    withStatus(tool, { writingCountdown: countDown(tool._status?.writingCountdown) }),
  "device/DEVICE_CAPABILITIES_WRITE_SUCCESSFUL": (tool, { capabilities }) =>
    withCapabilities(withStatus(tool, afterTransfer), capabilities),
  "device/DEVICE_CAPABILITIES_WRITE_FAILED": (tool, { error }) =>
    withStatus(tool, { ...afterTransfer, error }),

  "device/RESET_FACTORY": startReset,
  "device/RESET_FACTORY_SUCCESSFUL": afterFactoryReset,
  "device/RESET_FACTORY_FAILED": failReset,
  "device/USER_HMI_RESET_FACTORY": afterFactoryReset,
  "device/RESET_REMINDER_CURRENT_VALUE": startReset,
  "device/RESET_REMINDER_CURRENT_VALUE_SUCCESSFUL": endReset,
  "device/RESET_REMINDER_CURRENT_VALUE_FAILED": failReset,
  "device/RESET_REST_REMINDER": startReset,
  "device/RESET_REST_REMINDER_SUCCESSFUL": endReset,
  "device/RESET_REST_REMINDER_FAILED": failReset,
  "device/RESET_ELV_REMINDER": startReset,
  "device/RESET_ELV_REMINDER_SUCCESSFUL": endReset,
  "device/RESET_ELV_REMINDER_FAILED": failReset,
});

import type { MessageBanner } from "../../vocabulary/messages";
import { action } from "../action";
import { generateRandomAccessToken } from "./accessToken";
import type { BluetoothValues, Capabilities } from "./capabilities";

// Each request has an `operationId` of its own, by which its authorisation and its end are known.

export const requestActions = {
  /** `timeout`: in milliseconds, shown as a countdown. */
  writeCapabilitiesDataToDevice: (capabilities: BluetoothValues, timeout?: number) =>
    action("device/DEVICE_CAPABILITIES_WRITING", {
      capabilities,
      timeout,
      operationId: generateRandomAccessToken(),
    }),
  resetFactory: () => action("device/RESET_FACTORY", { operationId: generateRandomAccessToken() }),
  /** The banner shows once the tool has done it. */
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

/** What the tool does only for a phone that it has let in. */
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

  // Done on the tool itself.
  userHMIResetFactory: () => action("device/USER_HMI_RESET_FACTORY"),
  userHMIResetServiceReminder: () => action("device/USER_HMI_RESET_SERVICE_REMINDER"),
  userHMIResetRestReminder: () => action("device/USER_HMI_RESET_REST_REMINDER"),
  userHMIResetELVReminder: () => action("device/USER_HMI_RESET_ELV_REMINDER"),

  switchToFavoriteModeSuccess: () => action("device/SWITCH_TO_FAVORITE_MODE_SUCCESSFUL"),
  switchToFavoriteModeFailed: () => action("device/SWITCH_TO_FAVORITE_MODE_FAILED"),
};

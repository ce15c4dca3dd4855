import { toolWith } from "../../catalogue/products";
import type { ToolValues } from "../../nfc";
import { torqueLevelNumber } from "../nfc/torqueLevelNumber";
import { nfcDataLogs, toCloudDataLogs } from "./dataLogs";
import { type ReportedTool, valuesOf } from "./reportedTool";

/** One model has no reminder of its own, so the app keeps one for it. */
function serviceReminder(
  { eloNumber, simulateServiceReminderSetting }: ReportedTool,
  { SERVICE_REMINDER_SETTINGS: settings }: ToolValues,
) {
  if (settings)
    return {
      enabled: Boolean(settings.isServiceReminderEnabled),
      currentValue: settings.serviceReminderCounterCurrentValue,
      alertThreshold: settings.serviceReminderCounterAlertThreshold,
    };
  if (!toolWith(eloNumber)?.hasReminderInApp) return null;
  return { enabled: simulateServiceReminderSetting?.enabled ?? false };
}

function featuresOf(tool: ReportedTool, values: ToolValues) {
  const {
    HMI_LOCK: lock,
    POWERTRAIN_MODE_OF_OPERATION: mode,
    IMPACT_CONTROL_SETTINGS: impact,
    POWER_GUARD: powerGuard,
    BUZZER_SOUND: buzzer,
    KICKBACK_CONTROL_SETTINGS: kickback,
    FAVORITE_TORQUE_LEVEL: favourites,
  } = values;
  return {
    serviceReminderSettings: serviceReminder(tool, values),
    hcu: lock && { isLocked: lock.isHmiLocked },
    electronicPrecisionControlSettings: mode && [{ operationMode: mode.modeOfOperation }],
    impactControlSettings: impact && [{ modeId: impact.impactControlModeId }],
    powerGuard: powerGuard && { enabled: powerGuard.isPowerGuardActivated },
    buzzerSound: buzzer && { enabled: buzzer.isBuzzerSoundEnabled },
    // The cloud expects the list also of tools without the setting.
    kickbackControlSettings: [
      kickback
        ? {
            enabled: kickback.kickbackControlEnableSetting,
            sensitivity: kickback.sensitivitySetting,
          }
        : null,
    ],
    favoriteTorqueLevels: favourites && {
      enabled: torqueLevelNumber(favourites.isTorqueLevelCustomized),
    },
  };
}

/** The part of the report that only NFC tools have. */
export function nfcReport(tool: ReportedTool) {
  const values = valuesOf<ToolValues>(tool);
  const { moduleVariant } = tool;
  return {
    // This bit distinguishes NFC modules from Bluetooth modules.
    moduleVariant: moduleVariant ? 256 | moduleVariant : null,
    version: { hardware: values.HARDWARE_VERSION, software: values.SOFTWARE_VERSION },
    dataLogs: toCloudDataLogs(nfcDataLogs, {
      ...values,
      TIGHTENING_MODE_HISTOGRAM:
        values.TIGHTENING_MODE_HISTOGRAM ?? values.TIGHTENING_MODE_EXT_HISTOGRAM,
    }),
    features: featuresOf(tool, values),
  };
}

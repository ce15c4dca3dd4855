import type { BluetoothValues } from "../tool/capabilities";
import { ApplicationSelect, ModeOfOperation, SpindleMotion } from "../tool/settingNumbers";
import { bluetoothDataLogs, toCloudDataLogs } from "./dataLogs";
import { type ReportedTool, unlessEmpty, valuesOf } from "./reportedTool";

const isGiven = (value: unknown): boolean => value !== undefined;

const complete = <Settings extends object>(settings: Settings) =>
  Object.values(settings).every(isGiven) ? settings : null;

/** Which work the settings of the favourite mode are for. */
const favourite = (application: ApplicationSelect, motion: SpindleMotion) => ({
  operationMode: ModeOfOperation.FAVORITE,
  applicationSelect: application,
  spindleMotion: motion,
});
const always = favourite(ApplicationSelect.ALL, SpindleMotion.ALL);
const hammering = favourite(ApplicationSelect.HAMMER_DRILL, SpindleMotion.ALL);
const hammeringLeft = favourite(ApplicationSelect.HAMMER_DRILL, SpindleMotion.ROTATE_LEFT);
const hammeringRight = favourite(ApplicationSelect.HAMMER_DRILL, SpindleMotion.ROTATE_RIGHT);
const chiselling = favourite(ApplicationSelect.CHISEL, SpindleMotion.LINEAR);

function speeds(values: BluetoothValues) {
  const entries = [
    {
      ...always,
      maxSpeedPercentage: values.POWERTRAIN_FAVORITE_MODE_MAX_SPEED,
      rampUpTime: values.POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME,
    },
    {
      ...hammeringLeft,
      maxSpeedPercentage: values.POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED,
      rampUpTime: values.POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME,
    },
    {
      ...hammeringRight,
      maxSpeedPercentage: values.POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED,
      rampUpTime: values.POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME,
    },
    {
      ...chiselling,
      maxSpeedPercentage: values.POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_MAX_SPEED,
      rampUpTime: values.POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_RAMPUP_TIME,
    },
  ];
  return entries.filter(({ applicationSelect, maxSpeedPercentage, rampUpTime }) => {
    const given = [maxSpeedPercentage, rampUpTime].filter(isGiven).length;
    return given >= (applicationSelect === ApplicationSelect.HAMMER_DRILL ? 2 : 1);
  });
}

function kickbackControls(values: BluetoothValues) {
  const {
    TOOL_FAVORITE_MODE_KICKBACK_SENSITIVITY: general,
    TOOL_FAVORITE_MODE_HAMMER_KICKBACK_SENSITIVITY: hammer,
    TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON: enabled = null,
  } = values;
  const levelOf = (sensitivity: string) => (sensitivity === "EARLIER" ? 1 : 0);
  return [
    ...(general ? [{ ...always, sensitivity: levelOf(general) }] : []),
    ...(hammer ? [{ ...hammering, enabled, sensitivity: levelOf(hammer) }] : []),
  ];
}

function featuresOf(values: BluetoothValues) {
  const {
    POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_ON: overallEnabled,
    POWERTRAIN_SPEED_LEVELS_COUNT: speedLevels,
    POWERTRAIN_SPEED_LEVELS_RPM: rpm,
  } = values;
  return {
    flightModeEnabled: values.TOOL_COMO_BATTERY_SAVER_ON,
    hcu: {
      modeOfBrightness: values.TOOL_CONTROL_PANEL_MODE_OF_BRIGHTNESS,
      brightnessLevel: values.TOOL_CONTROL_PANEL_BRIGHTNESS,
      afterglowDuration: values.TOOL_CONTROL_PANEL_AFTERGLOW_DURATION,
    },
    workLight: {
      enabled: values.TOOL_WORKLIGHT_ON,
      brightnessLevel: values.TOOL_WORKLIGHT_BRIGHTNESS,
      afterglowDuration: values.TOOL_WORKLIGHT_AFTERGLOW_DURATION,
    },
    electronicPrecisionControlSettings: unlessEmpty(speeds(values)),
    adaptiveSpeedControlSettings:
      overallEnabled === undefined ? null : [{ ...chiselling, overallEnabled }],
    kickbackControlSettings: unlessEmpty(kickbackControls(values)),
    serviceReminderSettings: complete({
      enabled: values.TOOL_MAINTENANCE_REMINDER_ON,
      currentValue: values.TOOL_MAINTENANCE_REMINDER_COUNTER,
      alertThreshold: values.TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD,
    }),
    toolOrientationSettings: complete({
      userDefinedTargetPitchAngle: values.TOOL_CUSTOM_TARGET_PITCH_ANGLE,
    }),
    restReminderSettings: complete({
      enabled: values.TOOL_REST_REMINDER_ON,
      reminderThreshold: values.TOOL_REST_REMINDER_ALERT_THRESHOLD,
      restDuration: values.TOOL_REST_REMINDER_REST_DURATION,
    }),
    rpmSettings:
      speedLevels === undefined || rpm === undefined
        ? null
        : rpm.map((rpmValue, at) => ({ speedLevel: at + 1, rpmValue })),
    vacuumSettings: complete({
      preRuntime: values.TOOL_VACUUM_PRE_RUNTIME_DURATION,
      afterRuntime: values.TOOL_VACUUM_AFTER_RUNTIME_DURATION,
    }),
    dailyElvReminderSettings: complete({
      enabled: values.TOOL_ELV_REMINDER_ON,
      currentValue: values.TOOL_ELV_REMINDER_COUNTER,
      alertThreshold: values.TOOL_ELV_REMINDER_ALERT_THRESHOLD,
    }),
  };
}

/** The part of the report that only Bluetooth tools have. */
export function bluetoothReport(tool: ReportedTool) {
  const values = valuesOf<BluetoothValues>(tool);
  return {
    isCoinCellLow: tool.coinLow,
    busProtocol: tool.busProtocol,
    moduleVariant: tool.moduleVariant,
    state: {
      isEloAwake: tool.isEloAwake,
      isWakeUpAllowed: tool.isWakeUpAllowed,
      isLocked: tool.isLocked,
      isAppConnected: tool.isConnectedToMobileClient,
      powerSource: tool.powerSource,
    },
    version: {
      hardware: values.TOOL_HW_VERSION,
      software: values.TOOL_SW_VERSION,
      bootloader: values.TOOL_BOOTLOADER_VERSION,
    },
    infoLog: {
      batteryLevel: tool.batteryLevel,
      activeModeOperation: tool.activeModeOfOperation ?? 0,
      activeApplicationSelection: tool.activeApplicationSelectSetting ?? 0,
      activeSpindleMotion: tool.activeSpindleMotionSetting ?? 0,
      activeSpeedLevel: tool.activeSpeedLevel ?? 0,
      activeAbrControlLevel: tool.activeAbrControlLevel ?? 0,
      isAbrControlEnabled: tool.isAbrControlEnabled ?? false,
    },
    dataLogs: toCloudDataLogs(bluetoothDataLogs, values),
    features: featuresOf(values),
  };
}

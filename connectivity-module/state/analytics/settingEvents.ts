import { ModeOfOperation } from "../../nfc";
import type { CapabilityName } from "../../vocabulary/capabilities";
import type { Capabilities, NfcSettings } from "../tool/capabilities";

// The names of the analytics events for settings that members change on their tools.

/** One name for every change, or separate names for switching on and off. */
type Event = string | { on: string; off?: string };

const switched = (name: string): Event => ({ on: `${name}_on`, off: `${name}_off` });
const favouriteMode = "tool_favorite_mode_updated";

const bluetoothEvents: { readonly [Name in CapabilityName]?: Event } = {
  // The setting saves the battery by switching off the radio, like a flight mode.
  TOOL_COMO_BATTERY_SAVER_ON: { on: "tool_flight_mode_on" },
  POWERTRAIN_FAVORITE_MODE_MAX_SPEED: favouriteMode,
  POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME: favouriteMode,
  POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED: favouriteMode,
  POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME: favouriteMode,
  POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED: favouriteMode,
  POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME: favouriteMode,
  POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_MAX_SPEED: favouriteMode,
  POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_RAMPUP_TIME: favouriteMode,
  POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_ON: favouriteMode,
  TOOL_FAVORITE_MODE_KICKBACK_SENSITIVITY: favouriteMode,
  TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON: favouriteMode,
  TOOL_FAVORITE_MODE_HAMMER_KICKBACK_SENSITIVITY: favouriteMode,
  TOOL_WORKLIGHT_AFTERGLOW_DURATION: "tool_worklight_afterglow_duration_updated",
  TOOL_WORKLIGHT_BRIGHTNESS: "tool_worklight_brightness_updated",
  TOOL_WORKLIGHT_ON: switched("tool_worklight"),
  TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: "tool_hcu_afterglow_duration_updated",
  TOOL_CONTROL_PANEL_BRIGHTNESS: "tool_hcu_brightness_updated",
  TOOL_MAINTENANCE_REMINDER_ON: switched("tool_service_reminder"),
  TOOL_CUSTOM_TARGET_PITCH_ANGLE: "tool_orientation_settings_updated",
  POWERTRAIN_SPEED_LEVELS_COUNT: "tool_powertrain_speed_levels_count_updated",
  POWERTRAIN_SPEED_LEVELS_RPM: "tool_powertrain_speed_levels_rpm_updated",
  POWERTRAIN_MODE_OF_OPERATION_HIGH_ALTITUDE: switched(
    "tool_powertrain_mode_of_operation_high_altitude",
  ),
  TOOL_ELV_REMINDER_ON: switched("tool_elv_reminder"),
  TOOL_VACUUM_PRE_RUNTIME_DURATION: "tool_vacuum_pre_runtime_duration_updated",
  TOOL_VACUUM_AFTER_RUNTIME_DURATION: "tool_vacuum_after_runtime_duration_updated",
};

const given = (event: string | undefined): string[] => (event ? [event] : []);

export const bluetoothSettingEvents = (written: Capabilities): string[] =>
  Object.entries(written).flatMap(([name, capability]) => {
    const event = bluetoothEvents[name as CapabilityName];
    return given(typeof event === "object" ? event[capability.value ? "on" : "off"] : event);
  });

/** Flags of NFC tools are 1 or 0, and absent where they were not written. */
const flagged = (name: string, flag?: number): string[] =>
  given(flag === 1 ? `${name}_on` : flag === 0 ? `${name}_off` : undefined);

const modes = new Map<number | undefined, string>([
  [ModeOfOperation.AUTO, "auto"],
  [ModeOfOperation.SOFT, "soft"],
  [ModeOfOperation.MANUAL, "manual"],
]);

const nfcEvents: {
  readonly [Name in keyof NfcSettings]?: (written: NonNullable<NfcSettings[Name]>) => string[];
} = {
  HMI_LOCK: ({ isHmiLocked }) => flagged("tool_control_panel_locked", isHmiLocked),
  IMPACT_CONTROL_SETTINGS: ({ impactControlModeId }) =>
    given(impactControlModeId ? "powertrain_impact_control_modeId_updated" : undefined),
  POWERTRAIN_MODE_OF_OPERATION({ modeOfOperation }) {
    const mode = modes.get(modeOfOperation);
    return given(mode && `tool_powertrain_mode_of_operation_${mode}_on`);
  },
  SERVICE_REMINDER_SETTINGS: ({ isServiceReminderEnabled, serviceReminderCommand }) => [
    ...flagged("tool_service_reminder", isServiceReminderEnabled),
    ...given(serviceReminderCommand === 1 ? "tool_reset_maintenance_reminder" : undefined),
  ],
  POWER_GUARD: ({ isPowerGuardActivated }) => flagged("tool_power_guard", isPowerGuardActivated),
  BUZZER_SOUND: ({ isBuzzerSoundEnabled }) => flagged("tool_buzzer_sound", isBuzzerSoundEnabled),
  KICKBACK_CONTROL_SETTINGS: ({ kickbackControlEnableSetting }) =>
    flagged("tool_kickback_control", kickbackControlEnableSetting),
  FAVORITE_TORQUE_LEVEL: () => ["tool_favorite_torque_levels_updated"],
};

export const nfcSettingEvents = (written: NfcSettings): string[] =>
  Object.entries(written).flatMap(
    ([name, value]) =>
      (nfcEvents as Readonly<Record<string, (value: object) => string[]>>)[name]?.(value) ?? [],
  );

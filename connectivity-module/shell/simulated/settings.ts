import { FeatureDisableBroadcasting } from "../../messages/settings/connectivityModule";
import { FeatureFavoriteModeEpcAll } from "../../messages/settings/favouriteMode";
import {
  FeatureHcuAfterGlowTimeSettings,
  FeatureHcuBrightness,
  FeatureWorkLightAfterGlowTimeSettings,
  FeatureWorkLightBrightness,
} from "../../messages/settings/lights";
import { FeatureModeOfOperation } from "../../messages/settings/powertrain";
import { FeatureMaintenanceReminder, FeatureRestReminder } from "../../messages/settings/reminders";

// The settings of simulated tools, in the same messages that real tools use.

export const favouriteSpeed = (percent: number) =>
  new FeatureFavoriteModeEpcAll({ MaxSpeedPercentageSetting: percent });

export const workLightAfterglow = (seconds: number) =>
  new FeatureWorkLightAfterGlowTimeSettings({ AfterglowDuration: seconds });

export const workLight = (isOn: boolean, percent: number) =>
  new FeatureWorkLightBrightness({ IsWorklightEnabled: isOn, BrightnessPercentage: percent });

export const panelAfterglow = (seconds: number) =>
  new FeatureHcuAfterGlowTimeSettings({ AfterglowDuration: seconds });

export const panelBrightness = (percent: number) =>
  new FeatureHcuBrightness({ BrightnessPercentage: percent });

export const batterySaver = (isOn: boolean) =>
  new FeatureDisableBroadcasting({ IsPowerModeEnabled: isOn });

export const speedLevel = (level: number) =>
  new FeatureModeOfOperation({ ActiveSpeedLevel: level });

/** In minutes. */
export const restReminder = (isOn: boolean, after: number, duration: number) =>
  new FeatureRestReminder({
    IsRestReminderEnabled: isOn,
    RestReminderAlertSetThreshold: after,
    RestReminderAlertResetThreshold: duration,
  });

export const maintenanceReminder = (isOn: boolean, counter: number, threshold: number) =>
  new FeatureMaintenanceReminder({
    IsServiceReminderEnabled: isOn,
    ServiceReminderCounterCurrentValue: counter,
    ServiceReminderCounterAlertThreshold: threshold,
  });

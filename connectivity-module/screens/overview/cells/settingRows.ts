import type { FeatureItem } from "#/connectivity-module/catalogue/toolUIConfig";
import type { ModuleTextKey } from "#/connectivity-module/host/texts";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import type { ModuleRoute } from "#/connectivity-module/vocabulary/routes";

import * as texts from "./settingTexts";
import { torqueLevel, torqueLevelWithJoint } from "./torqueLevelTexts";

/** Leads to the page of a setting. */
interface SettingRow {
  title: ModuleTextKey;
  route: ModuleRoute;
  /** The current value. Undefined when the tool lacks the setting. */
  text?: (tool: DeviceRecord) => string | undefined;
  arrow?: "large";
  /** The admin of a company's tools can lock this setting. */
  needsPermission?: true;
  /** The page undoes the member's settings, so the title is red. */
  isRisky?: true;
}

/** The features left out here have no page: their rows are switches. */
export type SettingName = Exclude<
  FeatureItem["value"],
  "FeatureDisableBroadcasting" | "FeatureHighAltitudeMode"
>;

export const settingRows: Readonly<Record<SettingName, SettingRow>> = {
  FeatureWorkLightSettings: {
    title: "toolDetail.workLight.title",
    route: "workLightDetail",
    text: texts.workLight,
    arrow: "large",
  },
  FeatureUserInterfaceSettings: {
    title: "toolDetail.hcu.title",
    route: "userInterfaceDetail",
    text: texts.userInterface,
  },
  FeatureFavoriteModeAdjustment: {
    title: "toolDetail.favoriteMode.title",
    route: "favorModeAdjustDetail",
    arrow: "large",
  },
  FeatureFavoriteModeAdjustmentYendra: {
    title: "toolDetail.favoriteMode.title",
    route: "favorModeAdjustYendraDetail",
    text: texts.hammerSpeed,
    arrow: "large",
  },
  FeatureFavoriteModeAdjustmentRTH18V40C: {
    title: "toolDetail.favoriteMode.title",
    route: "favorModeAdjustRTH18V40CDetail",
    arrow: "large",
  },
  FeatureFavoriteModeSpeedLevelAdjustment: {
    title: "toolDetail.favoriteMode.title",
    route: "favorModeSpeedLevelDetail",
    text: texts.drillSpeed,
    arrow: "large",
  },
  FeatureRestReminderSettings: {
    title: "toolDetail.restReminder.title",
    route: "restReminderDetail",
    text: texts.restReminder,
  },
  FeatureMaintenanceReminderSettings: {
    title: "toolDetail.maintenanceReminder.title",
    route: "maintenanceReminderDetail",
    text: texts.maintenanceReminder,
  },
  FeatureJawsCheckingReminderSettings: {
    title: "toolDetail.jawsCheckingReminder.title",
    route: "jawsCheckingReminderDetail",
    text: texts.jawsCheckingReminder,
  },
  FeatureElectronicAngleDetection: {
    title: "toolDetail.electronicAngleDetection.title",
    route: "electronicAngleDetectionDetail",
    text: texts.angleDetection,
    arrow: "large",
  },
  FeatureRPMAdjustmentSettings: {
    title: "toolDetail.rpmAdjustment.title",
    route: "rpmAdjustmentDetail",
  },
  FeatureDustExtractionCellSettings: {
    title: "toolDetail.dustExtraction.title",
    route: "dustExtractionDetail",
    text: texts.dustExtraction,
    arrow: "large",
  },
  FeatureDailyELVReminderSettings: {
    title: "toolDetail.dailyELVReminder.title",
    route: "dailyELVReminderDetail",
    text: texts.dailyELVReminder,
  },
  FeatureServiceReminderWistel: {
    title: "toolDetail.maintenanceReminder.title",
    route: "serviceReminderWistelDetail",
    text: texts.simulatedServiceReminder,
  },
  FeatureServiceReminderNFC: {
    title: "toolDetail.maintenanceReminder.title",
    route: "serviceReminderDetailNFC",
    text: texts.serviceReminder,
  },
  FeatureTorqueLevelAdjustment: {
    title: "toolDetail.torqueLevelAdjustment.title",
    route: "torqueLevelDetail",
    text: torqueLevelWithJoint,
    needsPermission: true,
  },
  FeatureTorqueLevelAdjustmentNoJointType: {
    title: "toolDetail.torqueLevelAdjustment.title",
    route: "torqueLevelDetailNoJointType",
    text: torqueLevel,
    needsPermission: true,
  },
  FeaturePowerGuard: {
    title: "toolDetail.powerGuard.title",
    route: "powerGuardDetail",
    text: texts.powerGuard,
  },
  FeatureBuzzerSound: {
    title: "toolDetail.buzzerSound.title",
    route: "buzzerSoundDetail",
    text: texts.buzzerSound,
  },
  FeatureKickbackControl: {
    title: "toolDetail.kickbackControl.title",
    route: "kickbackControlDetail",
    text: texts.kickbackControl,
  },
  FeatureFavoriteTorqueLevels: {
    title: "toolDetail.favoriteTorqueLevels.title",
    route: "favoriteTorqueLevelsDetail",
  },
  ResetToFactoryDefault: {
    title: "toolDetail.factoryReset.title",
    route: "factoryResetDetail",
    arrow: "large",
    isRisky: true,
  },
};

/** The value beside the title of the row. Undefined when the tool lacks the setting, and so gets no row. */
export function settingText(
  tool: DeviceRecord,
  name: SettingName,
  needsOneOf?: FeatureItem["needsOneOf"],
): string | undefined {
  if (needsOneOf?.every((each) => !tool.capabilities[each])) return undefined;
  const { text } = settingRows[name];
  return text ? text(tool) : "";
}

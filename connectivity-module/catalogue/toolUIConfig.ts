import type { CapabilityName } from "../vocabulary/capabilities";
import type { CapabilityName as NfcCapabilityName } from "../vocabulary/nfcCapabilities";

/** An element of a page, by its name. */
interface Item<Type extends string, Name extends string> {
  readonly type: Type;
  readonly value: Name;
}

interface DataItem<Type extends string, Name extends string> extends Item<Type, Name> {
  /** The count or data log of the tool that is shown in place of the usual one. */
  readonly capabilityName?: CapabilityName | NfcCapabilityName;
}

/** A line between rows or tiles, or a gap between groups of rows. */
export type Separator = Item<
  "separator",
  "table-cell" | "section" | "section-header" | "section-footer"
>;

export type CardItem = Item<
  "card",
  "AlertsCard" | "UsageDataCard" | "ToolInfoCard" | "MaintenanceCard" | "JournalCard"
>;

/** A row on the tool's own page: it leads to a setting, or is one. */
export interface FeatureItem extends Item<
  "feature",
  | "FeatureDisableBroadcasting"
  | "FeatureHighAltitudeMode"
  | "FeatureWorkLightSettings"
  | "FeatureUserInterfaceSettings"
  | "FeatureFavoriteModeAdjustment"
  | "FeatureFavoriteModeAdjustmentYendra"
  | "FeatureFavoriteModeAdjustmentRTH18V40C"
  | "FeatureFavoriteModeSpeedLevelAdjustment"
  | "FeatureRestReminderSettings"
  | "FeatureMaintenanceReminderSettings"
  | "FeatureJawsCheckingReminderSettings"
  | "FeatureElectronicAngleDetection"
  | "FeatureRPMAdjustmentSettings"
  | "FeatureDustExtractionCellSettings"
  | "FeatureDailyELVReminderSettings"
  | "FeatureServiceReminderWistel"
  | "FeatureServiceReminderNFC"
  | "FeatureTorqueLevelAdjustment"
  | "FeatureTorqueLevelAdjustmentNoJointType"
  | "FeaturePowerGuard"
  | "FeatureBuzzerSound"
  | "FeatureKickbackControl"
  | "FeatureFavoriteTorqueLevels"
  | "ResetToFactoryDefault"
> {
  /** For the page that the row opens. */
  readonly extraParams?: { readonly levelsCount: number };
  /** Some models lack the setting: without any of these there is no row. */
  readonly needsOneOf?: readonly CapabilityName[];
}

/** A tile. "Space" leaves an empty place in the row. */
export type UsageItem = DataItem<
  "usage",
  | "Kickback"
  | "Switches"
  | "Restart"
  | "Dropped"
  | "Rivets"
  | "Clutches"
  | "TaluraRestart"
  | "Space"
>;

export type ChartItem = DataItem<
  "chart",
  | "CutoffDistribution"
  | "CutoffDistributionNfc"
  | "LoadDistribution"
  | "WorkDirection"
  | "UsageDistribution"
  | "TighteningStatusDistribution"
  | "TighteningModeDistribution"
>;

export type ServiceItem = Item<"service", "BasicInfo" | "MaintenanceInfo" | "EmptyView">;

export type FavoriteMenuItem = Item<"feature", "FavoriteDrilling" | "FavoriteChiselling">;

export type FavoriteModeItem = Item<
  "favoriteMode",
  "KickbackControl" | "HighAltitudeMode" | "SpeedLevel" | "SoftStart"
>;

/** The rows that a page of settings has. */
type Rows<Name extends string> = { readonly [Row in Name]?: true };

/** What the pages of a tool show. Each list is in the order of its page. */
export interface ToolUIConfig {
  readonly detail: {
    /** Above the cards. */
    readonly components?: readonly ("ServiceReminderProcessNFC" | "ServiceReminderProcessWistel")[];
    readonly card: readonly CardItem[];
    readonly feature: readonly (FeatureItem | Separator)[];
  };
  readonly usageInfo: {
    readonly motorRunTime: boolean;
    /** Tiles, row by row. */
    readonly simpleData: readonly (readonly (UsageItem | Separator)[])[];
    readonly chart: readonly ChartItem[];
  };
  readonly serviceInfo: readonly ServiceItem[];
  /** Where there is a `switch`, the other rows show only while the light is on. */
  readonly workLight?: Rows<"switch" | "afterGlow" | "brightness">;
  /** Settings of the tool's own control panel. */
  readonly hcu?: Rows<"afterGlow" | "brightness">;
  /** For a favourite mode that has separate settings for drilling and chiselling. */
  readonly favoriteMenu?: {
    readonly menu: readonly (FavoriteMenuItem | Separator)[];
    /** `subtip`: each row says for which direction it is. */
    readonly drilling: Rows<
      | "subtip"
      | "leftSpeedLevel"
      | "leftSoftStart"
      | "rightSpeedLevel"
      | "rightSoftStart"
      | "kickbackControl"
      | "kickbackSensitivity"
    >;
    readonly chiselling: Rows<"speedLevel" | "softStart" | "softStartAdjustment">;
  };
  /** For a favourite mode that has the same settings for all work. */
  readonly favoriteMode?: readonly (FavoriteModeItem | Separator)[];
}

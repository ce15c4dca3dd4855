import type { CapabilityName } from "../vocabulary/capabilities";
import type { CapabilityName as NfcCapabilityName } from "../vocabulary/nfcCapabilities";
import type {
  CardItem,
  ChartItem,
  FeatureItem,
  FavoriteMenuItem,
  FavoriteModeItem,
  Separator,
  ServiceItem,
  ToolUIConfig,
  UsageItem,
} from "./toolUIConfig";

// Builds the configuration of a tool's pages from its record.

/** A name alone, or with the count or data log to show in place of the usual one. */
type Shown<Name, Log> = Name | readonly [name: Name, log: Log];

/** `Log`: the names of counts and data logs, which differ between Bluetooth and NFC. */
interface Pages<Log> extends Pick<
  ToolUIConfig,
  "workLight" | "hcu" | "favoriteMenu" | "favoriteMode"
> {
  /** Rows of the tool's own page. */
  readonly features: readonly (FeatureItem["value"] | FeatureItem)[];
  /** Tiles, row by row. */
  readonly usage: readonly (readonly Shown<UsageItem["value"], Log>[])[];
  readonly charts: readonly Shown<ChartItem["value"], Log>[];
}

export interface BluetoothPages extends Pages<CapabilityName> {
  /** Rows above the others, separated by a gap. */
  readonly topFeatures?: readonly FeatureItem["value"][];
}

export interface NfcPages extends Pages<NfcCapabilityName> {
  /** Its services are recorded. */
  readonly isMaintained?: true;
  readonly hasJournal?: true;
}

const separator = (value: Separator["value"]): Separator => ({ type: "separator", value });
const line = separator("table-cell");
const gap = separator("section");
const header = separator("section-header");
const footer = separator("section-footer");

const rows = (features: Pages<never>["features"]): (FeatureItem | Separator)[] =>
  features.flatMap((feature) => [
    typeof feature === "string" ? { type: "feature", value: feature } : feature,
    line,
  ]);

function dataItem<Type extends string, Name extends string, Log extends string>(
  type: Type,
  shown: Shown<Name, Log>,
) {
  if (typeof shown === "string") return { type, value: shown };
  const [value, capabilityName] = shown;
  return { type, value, capabilityName };
}

function pagesOf<Log extends CapabilityName | NfcCapabilityName>(
  { usage, charts, features: _rows, ...settings }: Pages<Log>,
  { isMaintained, hasJournal }: Pick<NfcPages, "isMaintained" | "hasJournal">,
  detail: Omit<ToolUIConfig["detail"], "card">,
): ToolUIConfig {
  const cards: CardItem["value"][] = ["AlertsCard", "UsageDataCard", "ToolInfoCard"];
  if (isMaintained) cards.push("MaintenanceCard");
  if (hasJournal) cards.push("JournalCard");
  const services: ServiceItem["value"][] = isMaintained
    ? ["BasicInfo", "MaintenanceInfo"]
    : ["EmptyView"];
  return {
    detail: { ...detail, card: cards.map((value) => ({ type: "card", value })) },
    usageInfo: {
      motorRunTime: true,
      simpleData: usage.map((tiles) =>
        tiles.flatMap((tile, at) => [...(at > 0 ? [line] : []), dataItem("usage", tile)]),
      ),
      chart: charts.map((chart) => dataItem("chart", chart)),
    },
    serviceInfo: services.map((value) => ({ type: "service", value })),
    ...settings,
  };
}

export const bluetoothPages = (
  { topFeatures = [], ...pages }: BluetoothPages,
  isMaintained: boolean,
): ToolUIConfig =>
  pagesOf(pages, isMaintained ? { isMaintained } : {}, {
    feature: [
      ...rows(topFeatures),
      gap,
      ...rows(pages.features),
      header,
      ...rows(["ResetToFactoryDefault"]),
      footer,
    ],
  });

export const nfcPages = (
  { isMaintained, hasJournal, ...pages }: NfcPages,
  hasReminderInApp: boolean,
): ToolUIConfig =>
  pagesOf(
    pages,
    { isMaintained, hasJournal },
    {
      components: [hasReminderInApp ? "ServiceReminderProcessWistel" : "ServiceReminderProcessNFC"],
      feature: [header, ...rows(pages.features), footer],
    },
  );

// Parts that the pages of several tools share.

export const lights = ["FeatureWorkLightSettings", "FeatureUserInterfaceSettings"] as const;
export const afterGlow = { afterGlow: true } as const;
export const brightness = { brightness: true } as const;
export const glow = { ...afterGlow, ...brightness };

/** The simpler models have neither speed levels nor a panel. */
export const grinderFeatures: readonly FeatureItem[] = [
  {
    type: "feature",
    value: "FeatureRPMAdjustmentSettings",
    needsOneOf: ["POWERTRAIN_SPEED_LEVELS_RPM"],
  },
  {
    type: "feature",
    value: "FeatureUserInterfaceSettings",
    needsOneOf: ["TOOL_CONTROL_PANEL_AFTERGLOW_DURATION", "TOOL_CONTROL_PANEL_BRIGHTNESS"],
  },
];

/** The menu of a favourite mode that has separate settings for drilling and chiselling. */
export const drillingAndChiselling: readonly (FavoriteMenuItem | Separator)[] = [
  gap,
  { type: "feature", value: "FavoriteDrilling" },
  line,
  { type: "feature", value: "FavoriteChiselling" },
  line,
];

const control = (value: FavoriteModeItem["value"]): FavoriteModeItem => ({
  type: "favoriteMode",
  value,
});

/** The rows of a favourite mode that has the same settings for all work. */
export const favouriteControls: readonly (FavoriteModeItem | Separator)[] = [
  gap,
  control("KickbackControl"),
  line,
  gap,
  control("HighAltitudeMode"),
  line,
  control("SpeedLevel"),
  line,
  control("SoftStart"),
];

/** The usage data of tools that tighten to a set torque. `modes` is the data log of their torque levels. */
export const tightening = (modes: NfcCapabilityName) =>
  ({
    usage: [[["Switches", "SWITCH_CYCLES_COUNTER"]]],
    charts: [
      ["TighteningStatusDistribution", "TIGHTENING_STATUS_HISTOGRAM"],
      ["TighteningModeDistribution", modes],
      ["CutoffDistributionNfc", "CUTOFF_HISTOGRAM"],
      ["LoadDistribution", "MOTOR_POWER_HISTOGRAM"],
    ],
    isMaintained: true,
  }) satisfies Partial<NfcPages>;

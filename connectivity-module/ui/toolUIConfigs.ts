import { byEloNumber, type eloNumbers } from "../catalogue/products";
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

// What the pages of each tool show. A page reads it here and has no list of tools of its own.

/** A name alone, or with the count or data log that is shown in place of its own. */
type Shown<Name, Log> = Name | readonly [name: Name, log: Log];

/** `Log` is the vocabulary of the tool's radio. */
interface Facts<Log> {
  features: readonly (FeatureItem["value"] | FeatureItem)[];
  /** Tiles, row by row. */
  usage: readonly (readonly Shown<UsageItem["value"], Log>[])[];
  charts: readonly Shown<ChartItem["value"], Log>[];
  /** Its services are recorded. */
  isMaintained?: true;
  hasJournal?: true;
  settings?: Pick<ToolUIConfig, "workLight" | "hcu" | "favoriteMenu" | "favoriteMode">;
}

interface BluetoothFacts extends Facts<CapabilityName> {
  /** Apart from the others, above them. */
  topFeatures?: readonly FeatureItem["value"][];
}

interface NfcFacts extends Facts<NfcCapabilityName> {
  component: NonNullable<ToolUIConfig["detail"]["components"]>[number];
}

const separator = (value: Separator["value"]): Separator => ({ type: "separator", value });
const line = separator("table-cell");
const gap = separator("section");
const header = separator("section-header");
const footer = separator("section-footer");

const rows = (features: Facts<never>["features"]): (FeatureItem | Separator)[] =>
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

function configOf<Log extends CapabilityName | NfcCapabilityName>(
  { usage, charts, isMaintained, hasJournal, settings }: Facts<Log>,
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

const bluetoothTool = ({ topFeatures = [], ...facts }: BluetoothFacts) =>
  configOf(facts, {
    feature: [
      ...rows(topFeatures),
      gap,
      ...rows(facts.features),
      header,
      ...rows(["ResetToFactoryDefault"]),
      footer,
    ],
  });

const nfcTool = ({ component, ...facts }: NfcFacts) =>
  configOf(facts, {
    components: [component],
    feature: [header, ...rows(facts.features), footer],
  });

const lights = ["FeatureWorkLightSettings", "FeatureUserInterfaceSettings"] as const;
const afterGlow = { afterGlow: true } as const;
const brightness = { brightness: true } as const;
const glow = { ...afterGlow, ...brightness };

const menu: readonly (FavoriteMenuItem | Separator)[] = [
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

const quorlen = bluetoothTool({
  topFeatures: ["FeatureDisableBroadcasting"],
  features: [...lights, "FeatureJawsCheckingReminderSettings"],
  usage: [["Rivets", "Space"]],
  charts: ["CutoffDistribution"],
  settings: { workLight: afterGlow, hcu: glow },
});

const dalmet = bluetoothTool({
  topFeatures: ["FeatureDisableBroadcasting"],
  features: [...lights, "FeatureFavoriteModeSpeedLevelAdjustment"],
  usage: [["Kickback", "Switches"]],
  charts: ["CutoffDistribution", "LoadDistribution", "WorkDirection"],
  settings: { workLight: afterGlow, hcu: afterGlow },
});

const halvek4 = bluetoothTool({
  features: [...lights, "FeatureElectronicAngleDetection"],
  usage: [["Kickback"]],
  charts: ["CutoffDistribution", "LoadDistribution"],
  settings: { workLight: { switch: true, ...glow }, hcu: glow },
});

const selvane = bluetoothTool({
  topFeatures: ["FeatureHighAltitudeMode"],
  features: [
    "FeatureUserInterfaceSettings",
    "FeatureMaintenanceReminderSettings",
    "FeatureRestReminderSettings",
  ],
  usage: [["Restart", "Switches"]],
  charts: ["CutoffDistribution", ["LoadDistribution", "MOTOR_CURRENT_HISTOGRAM"]],
  isMaintained: true,
  settings: { hcu: brightness },
});

const numbra4 = bluetoothTool({
  features: [...lights],
  usage: [["Kickback"]],
  charts: ["CutoffDistribution", "LoadDistribution"],
  settings: { workLight: { switch: true, ...glow }, hcu: glow },
});

/** The simpler models have neither speed levels nor a panel. */
const grinderFeatures: readonly FeatureItem[] = [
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

const gravlo = bluetoothTool({
  features: grinderFeatures,
  usage: [["Kickback", "Restart"], ["Dropped"]],
  charts: ["CutoffDistribution", "LoadDistribution"],
  settings: { hcu: glow },
});

const yendra = bluetoothTool({
  features: [...lights, "FeatureFavoriteModeAdjustmentYendra", "FeatureDustExtractionCellSettings"],
  usage: [["Kickback", "Switches"]],
  charts: ["CutoffDistribution", "LoadDistribution"],
  settings: { workLight: { switch: true, ...afterGlow }, hcu: glow },
});

const rth18V40C = bluetoothTool({
  features: [...lights, "FeatureFavoriteModeAdjustmentRTH18V40C"],
  usage: [["Kickback", "Switches"]],
  charts: ["CutoffDistribution", "LoadDistribution"],
  settings: { workLight: { switch: true, ...afterGlow }, hcu: glow },
});

const kolbit = bluetoothTool({
  features: [...lights, "FeatureFavoriteModeAdjustment"],
  usage: [["Kickback", "Restart"], ["Switches"]],
  charts: ["CutoffDistribution", "LoadDistribution"],
  settings: {
    workLight: { switch: true, ...afterGlow },
    hcu: glow,
    favoriteMenu: {
      menu,
      drilling: { rightSpeedLevel: true, rightSoftStart: true, kickbackSensitivity: true },
      chiselling: { speedLevel: true, softStart: true, softStartAdjustment: true },
    },
  },
});

const fennic = bluetoothTool({
  features: [...lights, "FeatureFavoriteModeAdjustment"],
  usage: [["Kickback", "Restart"], ["Switches"]],
  charts: ["CutoffDistribution", "LoadDistribution"],
  settings: {
    workLight: { switch: true, ...glow },
    hcu: glow,
    favoriteMenu: {
      menu,
      drilling: {
        subtip: true,
        leftSpeedLevel: true,
        leftSoftStart: true,
        rightSpeedLevel: true,
        rightSoftStart: true,
        kickbackControl: true,
        kickbackSensitivity: true,
      },
      chiselling: { speedLevel: true, softStart: true },
    },
  },
});

const talura = bluetoothTool({
  features: [
    "FeatureFavoriteModeAdjustment",
    "FeatureMaintenanceReminderSettings",
    "FeatureRestReminderSettings",
    "FeatureDailyELVReminderSettings",
    "FeatureUserInterfaceSettings",
  ],
  usage: [["Kickback", "TaluraRestart"]],
  charts: [
    "UsageDistribution",
    "CutoffDistribution",
    ["LoadDistribution", "MOTOR_CURRENT_HISTOGRAM"],
    "WorkDirection",
  ],
  isMaintained: true,
  settings: {
    hcu: brightness,
    favoriteMode: [
      gap,
      control("KickbackControl"),
      line,
      gap,
      control("HighAltitudeMode"),
      line,
      control("SpeedLevel"),
      line,
      control("SoftStart"),
    ],
  },
});

const anx187 = bluetoothTool({
  features: grinderFeatures,
  usage: [["Kickback", "Restart"], ["Dropped"]],
  charts: ["CutoffDistribution", ["LoadDistribution", "MOTOR_POWER_HISTOGRAM"]],
  settings: { hcu: glow },
});

const wistel = nfcTool({
  component: "ServiceReminderProcessWistel",
  features: ["FeatureServiceReminderWistel"],
  usage: [["Clutches", ["Switches", "SWITCH_CYCLES_COUNTER"]]],
  charts: [
    ["CutoffDistribution", "CUTOFF_HISTOGRAM"],
    ["LoadDistribution", "MOTOR_POWER_HISTOGRAM"],
  ],
});

const tightening = (modes: NfcCapabilityName) =>
  ({
    component: "ServiceReminderProcessNFC",
    usage: [[["Switches", "SWITCH_CYCLES_COUNTER"]]],
    charts: [
      ["TighteningStatusDistribution", "TIGHTENING_STATUS_HISTOGRAM"],
      ["TighteningModeDistribution", modes],
      ["CutoffDistributionNfc", "CUTOFF_HISTOGRAM"],
      ["LoadDistribution", "MOTOR_POWER_HISTOGRAM"],
    ],
    isMaintained: true,
  }) satisfies Partial<NfcFacts>;

const zandorPlus = nfcTool({
  ...tightening("TIGHTENING_MODE_HISTOGRAM"),
  features: ["FeatureServiceReminderNFC", "FeatureTorqueLevelAdjustment"],
  hasJournal: true,
});

const ombrel = nfcTool({
  ...tightening("TIGHTENING_MODE_HISTOGRAM"),
  features: [
    "FeatureServiceReminderNFC",
    "FeatureTorqueLevelAdjustment",
    "FeaturePowerGuard",
    "FeatureBuzzerSound",
  ],
  hasJournal: true,
});

const noctarin = nfcTool({
  ...tightening("TIGHTENING_MODE_EXT_HISTOGRAM"),
  features: [
    "FeatureServiceReminderNFC",
    "FeatureKickbackControl",
    "FeatureTorqueLevelAdjustmentNoJointType",
    { type: "feature", value: "FeatureFavoriteTorqueLevels", extraParams: { levelsCount: 13 } },
    "FeaturePowerGuard",
    "FeatureBuzzerSound",
  ],
});

const byTool: Readonly<Record<keyof typeof eloNumbers, ToolUIConfig>> = {
  quorlen,
  dalmet,
  dalmetOneChuck: dalmet,
  halvek4,
  selvane,
  selvane_REE: selvane,
  selvane_LV: selvane,
  numbra4,
  gravlo_ANX_SC_RAP: gravlo,
  gravlo_ANX_SC_REE: gravlo,
  gravlo_ANX_C: gravlo,
  gravlo_ANX_PC: gravlo,
  gravlo_ANX_PSC: gravlo,
  gravlo_ANQ_SC: gravlo,
  gravlo_ANQ_C: gravlo,
  gravlo_ANQ_PSC: gravlo,
  yendra,
  RTH_18V40_C: rth18V40C,
  ANX187_LI_BE: anx187,
  ANX187_LI: anx187,
  ANQ187_LI: anx187,
  kolbit_RTH_C: kolbit,
  kolbit_RTH_C_O: kolbit,
  fennic_RTH_18V34_CF: fennic,
  fennic_RTH_18V36_C: fennic,
  talura_RTH: talura,
  talura_RTH_LV: talura,
  wistel,
  zandorPlus,
  ombrel_QTB: ombrel,
  ombrel_QTA: ombrel,
  lurit: ombrel,
  noctarin,
};

const byElo = byEloNumber(byTool);

/** For a tool that another version of the app has stored. */
const nothing: ToolUIConfig = {
  detail: { card: [], feature: [] },
  usageInfo: { motorRunTime: false, simpleData: [], chart: [] },
  serviceInfo: [],
};

/** All models with the same electronics show the same. */
export const getToolUIConfigByElo = (eloNumber: string): ToolUIConfig =>
  byElo.get(eloNumber) ?? nothing;

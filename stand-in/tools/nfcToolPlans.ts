import { eloNumbers } from "../../connectivity-module/catalogue/products";
import type { DatalogName } from "../../connectivity-module/nfc/fields/datalogs";
import type { FeatureValues } from "../../connectivity-module/nfc/fields/features";
import { DynamicProtocolVersion } from "../../connectivity-module/nfc/protocolVersions";
import { featureDefaultsByElo } from "../../connectivity-module/nfc/tags/featureDefaults";
import type { nfcLabels } from "./toolsAtRest";

export interface NfcToolPlan {
  id: string;
  /** The bare tool's number, or after a repair that of the electronics. */
  number: string;
  serialNumber: string;
  protocolVersion: string;
  settings: FeatureValues;
  logs: readonly DatalogName[];
  /** The version of its software that tells a tool from a program that plays one. */
  software?: string;
}

const { V2_1_4, MAX } = DynamicProtocolVersion;

const commonLogs = [
  "RUNTIME_MOTOR_COUNTER",
  "RUNTIME_ELECTRONICS_COUNTER",
  "SWITCH_CYCLES_COUNTER",
  "CUTOFF_HISTOGRAM",
  "PCBA_TEMPERATURE_END_HISTOGRAM",
  "MOTOR_POWER_HISTOGRAM",
  "POWER_INTEGRAL_COUNTER",
] as const;
const olderLogs = [
  ...commonLogs,
  "RUNTIME_LEFT_COUNTER",
  "BATTERY_TEMPERATURE_END_HISTOGRAM",
] as const;
const tighteningLogs = ["SERVICE_RECORDS", "TIGHTENING_STATUS_HISTOGRAM"] as const;

const lockable = [
  "MCU_STATUS",
  "HMI_LOCK",
  "SERVICE_REMINDER_SETTINGS",
  "POWERTRAIN_MODE_OF_OPERATION",
  "IMPACT_CONTROL_SETTINGS",
] as const;
const guarded = [...lockable, "POWER_GUARD", "BUZZER_SOUND"] as const;

interface Kind {
  elo: string;
  protocolVersion: string;
  features: readonly (keyof FeatureValues)[];
  logs: readonly DatalogName[];
}

const wistel: Kind = {
  elo: eloNumbers.wistel,
  protocolVersion: V2_1_4,
  features: ["MCU_STATUS"],
  logs: [
    ...olderLogs,
    "BATTERY_TYPE_HISTOGRAM",
    "CYCLE_DURATION_HISTOGRAM",
    "MOTOR_RPM_HISTOGRAM",
    "PCBA_START_COUNTER",
    "PRECISION_CLUTCH_COUNTER",
  ],
};
const zandorPlus: Kind = {
  elo: eloNumbers.zandorPlus,
  protocolVersion: V2_1_4,
  features: lockable,
  logs: [...olderLogs, ...tighteningLogs, "PCBA_START_COUNTER", "TIGHTENING_MODE_HISTOGRAM"],
};
const ombrel: Omit<Kind, "elo"> = {
  protocolVersion: MAX,
  features: guarded,
  logs: [...olderLogs, ...tighteningLogs, "TIGHTENING_MODE_HISTOGRAM", "APPLICATION_JUDGEMENT"],
};
const lurit: Kind = {
  elo: eloNumbers.lurit,
  protocolVersion: MAX,
  features: guarded,
  logs: [...ombrel.logs, "PCBA_START_COUNTER"],
};
const noctarin: Kind = {
  elo: eloNumbers.noctarin,
  protocolVersion: MAX,
  features: [...guarded, "KICKBACK_CONTROL_SETTINGS", "FAVORITE_TORQUE_LEVEL"],
  logs: [
    ...commonLogs,
    ...tighteningLogs,
    "TIGHTENING_MODE_EXT_HISTOGRAM",
    "APPLICATION_JUDGEMENT",
  ],
};

type Row = Pick<NfcToolPlan, "number" | "serialNumber" | "software"> & {
  id: Exclude<keyof typeof nfcLabels, "foreignTag">;
  kind: Kind;
};

const rows: Row[] = [
  {
    id: "wistelP",
    number: "3601NF0110",
    serialNumber: "325000101",
    kind: wistel,
  },
  {
    id: "wistelPHX",
    number: "3601NF0150",
    serialNumber: "326000102",
    kind: wistel,
  },
  {
    id: "zandorPlus",
    number: "3601NF0210",
    serialNumber: "421000103",
    kind: zandorPlus,
  },
  {
    id: "ombrelQTB",
    number: "3601NF0310",
    serialNumber: "422000104",
    kind: { ...ombrel, elo: eloNumbers.ombrel_QTB },
  },
  {
    id: "ombrelQTA",
    number: "3601NF0410",
    serialNumber: "423000105",
    kind: { ...ombrel, elo: eloNumbers.ombrel_QTA },
  },
  {
    id: "lurit",
    number: "3601NF0510",
    serialNumber: "524000106",
    kind: lurit,
  },
  {
    id: "noctarin",
    number: "3601NF0610",
    serialNumber: "525000107",
    kind: noctarin,
  },
  {
    id: "wistelRepaired",
    number: eloNumbers.wistel,
    serialNumber: "FFF000108",
    kind: wistel,
  },
  {
    id: "emulated",
    number: "3601NF0520",
    serialNumber: "526000109",
    kind: lurit,
    software: "mivol.v1.0.0",
  },
];

const settingsOf = ({ elo, features }: Kind): FeatureValues =>
  Object.fromEntries(features.map((name) => [name, featureDefaultsByElo(elo, name)]));

/** The NFC tools on the desk, as they are after a year's work. */
export const nfcToolPlans: readonly NfcToolPlan[] = rows.map(({ kind, ...row }) => ({
  ...row,
  protocolVersion: kind.protocolVersion,
  settings: settingsOf(kind),
  logs: kind.logs,
}));

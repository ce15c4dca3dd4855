import type { CapabilityName } from "../../vocabulary/nfcCapabilities";
import {
  belongToCategory,
  CapabilityActions,
  CapabilityCategories,
  type CapabilityRights,
} from "../capabilities";

/** Capabilities of every NFC tool. */
const common: readonly CapabilityName[] = [
  "BASIC_INFO",
  "BASIC_INFO_STATUS",
  "MODULE_TYPE_NAME",
  "HARDWARE_VERSION",
  "SOFTWARE_VERSION",
  "PTID",
  "ELO",
  "UUID",
  "EXTENDED_MCU_SOFTWARE_VERSION",
  "SYSTEM_TOOL_IDENTITY_UUID",
  "MCU_STATUS",
];

type Kind = "wistel" | "zandor" | "ombrel" | "noctarin";

const all: readonly Kind[] = ["wistel", "zandor", "ombrel", "noctarin"];
const allButNoctarin: readonly Kind[] = ["wistel", "zandor", "ombrel"];
const allButWistel: readonly Kind[] = ["zandor", "ombrel", "noctarin"];

/** Further capabilities, each with the kinds of tools that have it. */
const owners: readonly (readonly [CapabilityName, readonly Kind[]])[] = [
  ["RUNTIME_MOTOR_COUNTER", all],
  ["RUNTIME_ELECTRONICS_COUNTER", all],
  ["RUNTIME_LEFT_COUNTER", allButNoctarin],
  ["SWITCH_CYCLES_COUNTER", all],
  ["CUTOFF_HISTOGRAM", all],
  ["BATTERY_TYPE_HISTOGRAM", ["wistel"]],
  ["BATTERY_TEMPERATURE_END_HISTOGRAM", allButNoctarin],
  ["PCBA_TEMPERATURE_END_HISTOGRAM", all],
  ["CYCLE_DURATION_HISTOGRAM", ["wistel"]],
  ["FAILURE_MEMORY", ["wistel"]],
  ["MOTOR_POWER_HISTOGRAM", all],
  ["MOTOR_RPM_HISTOGRAM", ["wistel"]],
  ["POWER_INTEGRAL_COUNTER", all],
  ["PCBA_START_COUNTER", ["wistel", "zandor"]],
  ["PRECISION_CLUTCH_COUNTER", ["wistel"]],
  ["SERVICE_RECORDS", allButWistel],
  ["TIGHTENING_STATUS_HISTOGRAM", allButWistel],
  ["TIGHTENING_MODE_HISTOGRAM", ["zandor", "ombrel"]],
  ["TIGHTENING_MODE_EXT_HISTOGRAM", ["noctarin"]],
  ["APPLICATION_JUDGEMENT", ["ombrel", "noctarin"]],
  ["HMI_LOCK", allButWistel],
  ["SERVICE_REMINDER_SETTINGS", allButWistel],
  ["POWERTRAIN_MODE_OF_OPERATION", allButWistel],
  ["IMPACT_CONTROL_SETTINGS", allButWistel],
  ["POWER_GUARD", ["ombrel", "noctarin"]],
  ["BUZZER_SOUND", ["ombrel", "noctarin"]],
  ["KICKBACK_CONTROL_SETTINGS", ["noctarin"]],
  ["FAVORITE_TORQUE_LEVEL", ["noctarin"]],
];

/** Settings can be changed; everything else can only be read. */
const rightsTo = (names: readonly CapabilityName[]): CapabilityRights =>
  new Map(
    names.map((name) => [
      name,
      belongToCategory(name, CapabilityCategories.Feature)
        ? CapabilityActions.ReadWrite
        : CapabilityActions.Read,
    ]),
  );

const namesFor = (kind: Kind) => [
  ...common,
  ...owners.flatMap(([name, kinds]) => (kinds.includes(kind) ? [name] : [])),
];

/** What the phone may read from a tool's tag and write to it. */
export const toolRights = {
  wistel: rightsTo(namesFor("wistel")),
  zandor: rightsTo(namesFor("zandor")),
  lurit: rightsTo([...namesFor("zandor"), "APPLICATION_JUDGEMENT", "POWER_GUARD", "BUZZER_SOUND"]),
  ombrel: rightsTo(namesFor("ombrel")),
  noctarin: rightsTo(namesFor("noctarin")),
};

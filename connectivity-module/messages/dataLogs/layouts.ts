/** Part of a 32-bit word: its lower or higher half, or one of its bytes from the lowest (LL) to the highest (HH). */
export type WordPart = "L" | "H" | "LL" | "LH" | "HL" | "HH";

export interface Entry {
  address: number;
  /** Absent for the whole word. */
  part?: WordPart;
}

export interface Layout {
  unit: "#" | "0.1s" | "1mins" | "enum";
  entries: readonly Entry[];
}

/** One entry for each address and part, address by address. */
function entries(first: number, last: number, parts: readonly (WordPart | undefined)[]): Entry[] {
  const addresses = Array.from({ length: last - first + 1 }, (_, index) => first + index);
  return addresses.flatMap((address) => parts.map((part) => ({ address, part })));
}

const counts = (first: number, last = first, ...parts: WordPart[]): Layout => ({
  unit: "#",
  entries: entries(first, last, parts.length > 0 ? parts : [undefined]),
});
const tenthsOfSeconds = (first: number, last = first): Layout => ({
  unit: "0.1s",
  entries: entries(first, last, [undefined]),
});

/** Where a second-generation tool keeps its usage data. Several logs may lie in one word. */
export const layouts = {
  BATTERY_CURRENT_HISTOGRAM: tenthsOfSeconds(267, 273),
  BATTERY_TEMPERATURE_END_HISTOGRAM: counts(91, 97, "H"),
  BATTERY_TEMPERATURE_HISTOGRAM: tenthsOfSeconds(274, 283),
  BATTERY_TEMPERATURE_START_HISTOGRAM: counts(91, 97, "L"),
  BATTERY_TYPE_HISTOGRAM: counts(113, 118, "L", "H"),
  MOTOR_CURRENT_HISTOGRAM: tenthsOfSeconds(294, 301),
  MOTOR_INPUT_POWER_HISTOGRAM: tenthsOfSeconds(125, 132),
  MOTOR_POWER_HISTOGRAM: tenthsOfSeconds(335, 340),
  MOTOR_RIVET_TOTAL_CYCLES: counts(256),
  MOTOR_RPM_HISTOGRAM: tenthsOfSeconds(302, 307),
  MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM: tenthsOfSeconds(157, 162),
  MOTOR_RUNTIME_SPEED_LEVEL_HISTOGRAM: tenthsOfSeconds(163, 171),
  MOTOR_SWITCH_TOTAL_CYCLES: counts(87),
  MOTOR_TEMPERATURE_END_HISTOGRAM: counts(98, 103, "H"),
  MOTOR_TEMPERATURE_START_HISTOGRAM: counts(98, 103, "L"),
  MOTOR_TOTAL_CHISELING_RUNTIME: tenthsOfSeconds(82),
  MOTOR_TOTAL_CHISELING_SWITCH_CYCLES: counts(88),
  MOTOR_TOTAL_DRILLING_RUNTIME: tenthsOfSeconds(324),
  MOTOR_TOTAL_DRILLING_SWITCH_CYCLES: counts(325),
  MOTOR_TOTAL_ELV_RUNTIME: tenthsOfSeconds(327),
  MOTOR_TOTAL_HAMMER_DRILLING_RUNTIME: tenthsOfSeconds(83),
  MOTOR_TOTAL_HAMMER_DRILLING_SWITCH_CYCLES: counts(89),
  MOTOR_TOTAL_LEFT_RUNTIME: tenthsOfSeconds(86),
  MOTOR_TOTAL_RUNTIME: tenthsOfSeconds(80),
  MOTOR_WORKING_DIRECTION_HISTOGRAM: tenthsOfSeconds(258, 260),
  POWERTRAIN_CYCLE_DURATION_ABOVE_THRESHOLD_HISTOGRAM: counts(308, 313, "L"),
  POWERTRAIN_CYCLE_DURATION_HISTOGRAM: counts(107, 112),
  POWERTRAIN_PCBA_TEMPERATURE_END_HISTOGRAM: counts(104, 106, "H"),
  POWERTRAIN_PCBA_TEMPERATURE_HISTOGRAM: tenthsOfSeconds(261, 266),
  POWERTRAIN_PCBA_TEMPERATURE_START_HISTOGRAM: counts(104, 106, "L"),
  TOOL_CLEANING_COUNTER: counts(341),
  TOOL_CONTACT_PLATE_TEMPERATURE_HISTOGRAM: tenthsOfSeconds(174, 178),
  TOOL_CUTOFF_HISTOGRAM: counts(133, 135, "L", "H"),
  TOOL_DERATING_HISTOGRAM: counts(136, 138, "L", "H"),
  TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS: counts(139, 139, "H"),
  TOOL_ELECTRONICS_TOTAL_RUNTIME: tenthsOfSeconds(81),
  TOOL_ELV_REMINDER_TOTAL_ACTIVATIONS: counts(328),
  TOOL_FAILURE_MEMORY_EXTENDED_HISTOGRAM: counts(24, 27, "LL", "LH", "HL", "HH"),
  TOOL_FAILURE_MEMORY_HISTOGRAM: {
    unit: "enum",
    entries: entries(20, 23, ["LL", "LH", "HL", "HH"]),
  },
  TOOL_FAILURE_MEMORY_TIMESTAMP_HISTOGRAM: tenthsOfSeconds(28, 43),
  TOOL_KICKBACK_TOTAL_ACTIVATIONS: counts(139, 139, "L"),
  TOOL_MAINTENANCE_HISTOGRAM: { unit: "1mins", entries: entries(314, 323, ["L"]) },
  TOOL_MAINTENANCE_TOTAL_DONE: counts(257, 257, "LL"),
  TOOL_ORIENTATION_HISTOGRAM: tenthsOfSeconds(329, 334),
  TOOL_OVERCURRENT_PROTECTION_TOTAL_ACTIVATIONS: counts(140, 140, "H"),
  TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS: counts(140, 140, "L"),
  TOOL_SMARTPHONE_TOTAL_CONNECTIONS: counts(284),
  TOOL_VACUUM_THRESHOLD_TOTAL_ACTIVATIONS: counts(326, 326, "L"),
} satisfies Readonly<Record<string, Layout>>;

export type DataLogName = keyof typeof layouts;

export const dataLogNames = Object.keys(layouts) as DataLogName[];

export function isDataLogName(name: string): name is DataLogName {
  return Object.hasOwn(layouts, name);
}

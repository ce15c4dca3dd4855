import { many, type ParserPrinter, ParsingError } from "../kit/codec";
import { unsignedNumber } from "../kit/fields";

// The usage counters and histograms that NFC tools keep.

export interface DatalogEntry {
  id: number;
  name: DatalogName;
  /** Bytes of all values together. */
  size: number;
  unit: string;
  /** Number of values. */
  bins: number;
  description: string;
}

const rows = [
  [11, "RUNTIME_MOTOR_COUNTER", 4, 1, "0.1s", "Motor running"],
  [12, "RUNTIME_ELECTRONICS_COUNTER", 4, 1, "0.1s", "Electronics awake"],
  [13, "RUNTIME_CHISELING_COUNTER", 4, 1, "0.1s", "Motor running while chiselling"],
  [14, "RUNTIME_IMPACT_DRILLING_COUNTER", 4, 1, "0.1s", "Motor running while impact drilling"],
  [15, "RUNTIME_EPC_COUNTER", 4, 1, "0.1s", "Motor running under electronic power control"],
  [16, "RUNTIME_DUST_EXTRACTION_COUNTER", 4, 1, "0.1s", "Dust extraction running"],
  [17, "RUNTIME_LEFT_COUNTER", 4, 1, "0.1s", "Motor running to the left"],
  [18, "SWITCH_CYCLES_COUNTER", 4, 1, "#", "Presses of the main switch"],
  [19, "SWITCH_CYCLES_CHISELING_COUNTER", 4, 1, "#", "Presses of the main switch while chiselling"],
  [
    20,
    "SWITCH_CYCLES_IMPACT_DRILLING_COUNTER",
    4,
    1,
    "#",
    "Presses of the main switch while impact drilling",
  ],
  [21, "KICKBACK_CONTROL_COUNTER", 2, 1, "#", "Stops by the kickback control"],
  [22, "RESTART_PROTECTION_COUNTER", 2, 1, "#", "Starts refused by the restart protection"],
  [23, "CRASH_DETECTION_COUNTER", 2, 1, "#", "Crashes detected"],
  [24, "CUTOFF_HISTOGRAM", 12, 6, "#", "Cut-offs by cause"],
  [25, "DERATING_HISTOGRAM", 12, 6, "#", "Times of reduced power by cause"],
  [26, "BATTERY_TYPE_HISTOGRAM", 24, 12, "#", "Batteries inserted by type"],
  [27, "BATTERY_TEMPERATURE_START_HISTOGRAM", 14, 7, "#", "Switch-ons by battery temperature"],
  [28, "BATTERY_TEMPERATURE_END_HISTOGRAM", 14, 7, "#", "Switch-offs by battery temperature"],
  [29, "MOTOR_TEMPERATURE_START_HISTOGRAM", 12, 6, "#", "Switch-ons by motor temperature"],
  [30, "MOTOR_TEMPERATURE_END_HISTOGRAM", 12, 6, "#", "Switch-offs by motor temperature"],
  [
    31,
    "PCBA_TEMPERATURE_START_HISTOGRAM",
    6,
    3,
    "#",
    "Switch-ons by temperature of the electronics",
  ],
  [
    32,
    "PCBA_TEMPERATURE_END_HISTOGRAM",
    6,
    3,
    "#",
    "Switch-offs by temperature of the electronics",
  ],
  [33, "CYCLE_DURATION_HISTOGRAM", 12, 6, "#", "Work cycles by duration"],
  [
    34,
    "CYCLE_DURATION_ATTACHMENT_HISTOGRAM",
    12,
    6,
    "#",
    "Work cycles with an attachment by duration",
  ],
  [36, "MOTOR_POWER_HISTOGRAM", 24, 6, "0.1s", "Running time by motor power"],
  [
    37,
    "PCBA_TEMPERATURE_HISTOGRAM",
    24,
    6,
    "0.1s",
    "Running time by temperature of the electronics",
  ],
  [38, "MOTOR_RPM_MAX_HISTOGRAM", 24, 6, "0.1s", "Running time by highest motor speed"],
  [39, "MOTOR_CURRENT_HISTOGRAM", 32, 8, "0.1s", "Running time by motor current"],
  [40, "MOTOR_RPM_HISTOGRAM", 24, 6, "0.1s", "Running time by motor speed"],
  [41, "BATTERY_CURRENT_HISTOGRAM", 28, 7, "0.1s", "Running time by battery current"],
  [42, "BATTERY_TEMPERATURE_HISTOGRAM", 40, 10, "0.1s", "Running time by battery temperature"],
  [43, "INPUT_POWER_HISTOGRAM", 32, 8, "0.1s", "Running time by input power"],
  [44, "POWER_INTEGRAL_COUNTER", 4, 1, "0.1Ws", "Energy used"],
  [
    45,
    "RUNTIME_SWITCH_LT_100_PERCENT_COUNTER",
    4,
    1,
    "0.1s",
    "Running time with the switch not fully pressed",
  ],
  [46, "PCBA_START_COUNTER", 2, 1, "#", "Starts of the electronics"],
  [47, "SMARTPHONE_CONNECTION_COUNTER", 2, 1, "#", "Connections with a phone"],
  [48, "SETTING_CHANGES_APP_HISTOGRAM", 12, 6, "#", "Settings changed by app, by setting"],
  [49, "RUNTIME_MODE_SETTING_HISTOGRAM", 24, 6, "0.1s", "Running time by mode"],
  [50, "RUNTIME_RPM_SETTING_HISTOGRAM", 36, 9, "0.1s", "Running time by speed setting"],
  [51, "BATTERY_SOC_HISTOGRAM", 24, 6, "#", "Switch-ons by charge of the battery"],
  [52, "BATTERY_LOAD_VOLTAGE_HISTOGRAM", 20, 5, "#", "Switch-ons by battery voltage under load"],
  [53, "EVENT_HISTOGRAM", 10, 5, "#", "Events by kind"],
  [54, "EVENT_RUNTIME_HISTOGRAM", 12, 3, "0.1s", "Duration of events by kind"],
  [55, "DROP_HEIGHT_HISTOGRAM", 12, 6, "#", "Drops by height"],
  [56, "WORKING_DIRECTION_HISTOGRAM", 12, 3, "0.1s", "Running time by working direction"],
  [
    57,
    "ENVIRONMENTAL_TEMPERATURE_HISTOGRAM",
    12,
    6,
    "#",
    "Switch-ons by temperature around the tool",
  ],
  [58, "LOAD_CYCLES_HISTOGRAM", 12, 3, "#", "Load cycles by load"],
  [59, "RUNTIME_IMPACTING_COUNTER", 4, 1, "0.1s", "Time spent impacting"],
  [60, "RUNTIME_LEFT_IMPACTING_COUNTER", 4, 1, "0.1s", "Time spent impacting to the left"],
  [61, "CYCLE_DURATION_IMPACTING_HISTOGRAM", 12, 6, "#", "Impacting cycles by duration"],
  [
    62,
    "CYCLE_DURATION_ABOVE_THRESHOLD_HISTOGRAM",
    24,
    6,
    "#",
    "Work cycles above the threshold by duration",
  ],
  [63, "OUTPUT_POWER_HISTOGRAM", 24, 6, "0.1s", "Running time by output power"],
  [64, "RUNTIME_ABR_COUNTER", 4, 1, "0.1s", "Running time under adaptive control"],
  [65, "RPM_SETTING_HISTOGRAM", 36, 9, "rpm", "Speed set for each speed step"],
  [66, "PRESSURE_PRESET_HISTOGRAM", 12, 6, "#", "Presses by pressure set"],
  [
    67,
    "CONTACT_PLATE_TEMPERATURE_HISTOGRAM",
    20,
    5,
    "0.1s",
    "Running time by temperature of the contact plate",
  ],
  [68, "RIVET_CYCLES_COUNTER", 4, 1, "#", "Rivets set"],
  [69, "SERVICE_DONE_COUNTER", 1, 1, "#", "Services done"],
  [70, "SHOT_COUNTER", 4, 1, "#", "Shots"],
  [
    71,
    "SERVICE_RECORDS",
    20,
    10,
    "Time: min Counter: 10#",
    "Motor minutes at each of the first ten services, 0 for one to come",
  ],
  [72, "MAX_MOTOR_CURRENT", 4, 1, "0.1A", "Highest motor current"],
  [75, "RUNTIME_DRILLING_COUNTER", 4, 1, "0.1s", "Motor running while drilling"],
  [76, "SWITCH_CYCLES_DRILLING_COUNTER", 4, 1, "#", "Presses of the main switch while drilling"],
  [77, "BATTERY_COMBINATION_HISTOGRAM", 42, 21, "#", "Starts by combination of batteries"],
  [78, "RUNTIME_AUTO_START_COUNTER", 4, 1, "0.1s", "Running time after automatic starts"],
  [79, "TOOL_2_TOOL_COUNTER", 4, 1, "#", "Connections with other tools"],
  [
    80,
    "POWER_SOCKET_POWER_HISTOGRAM",
    24,
    6,
    "0.1s",
    "Running time by power drawn from the socket",
  ],
  [81, "CYCLE_DURATION_VACUUM_HISTOGRAM", 24, 6, "#", "Vacuum cycles by duration"],
  [82, "AFC_ACTIVATION_HISTOGRAM", 12, 3, "#", "Activations of the filter cleaning by kind"],
  [83, "RUNTIME_ELV_COUNTER", 4, 1, "0.1s", "Running time under the daily vibration limit"],
  [84, "ELV_REST_COUNTER", 4, 1, "#", "Resets of the daily vibration limit"],
  [85, "MOTOR_CYCLE_COUNTER", 4, 1, "#", "Motor cycles"],
  [86, "SHOT_MODE_HISTOGRAM", 8, 2, "#", "Shots by mode"],
  [87, "SOLENOID_TEMPERATURE_HISTOGRAM", 28, 7, "0.1s", "Running time by solenoid temperature"],
  [88, "TIME_BETWEEN_SHOTS_HISTOGRAM", 24, 6, "#", "Shots by time since the one before"],
  [89, "MOTOR_TEMPERATURE_HISTOGRAM", 32, 8, "0.1s", "Running time by motor temperature"],
  [90, "VACUUM_EXCEED_THRESHOLD_COUNTER", 2, 1, "#", "Times that the vacuum passed its threshold"],
  [91, "RUNTIME_BRIGHTNESS_LEVEL_HISTOGRAM", 12, 3, "0.1s", "Time lit by brightness"],
  [92, "RUNTIME_POWER_SOURCE_HISTOGRAM", 8, 2, "0.1s", "Running time by power source"],
  [93, "RUNTIME_USB_CHARGING_HISTOGRAM", 8, 2, "0.1s", "Time of charging by USB socket"],
  [94, "RUNTIME_LIGHTING_MODE_HISTOGRAM", 8, 2, "0.1s", "Time lit by lighting mode"],
  [95, "TOOL_ORIENTATION_HISTOGRAM", 24, 6, "0.1s", "Running time by orientation of the tool"],
  [96, "EVENT_COUNTER_HISTOGRAM", 4, 4, "#", "Events by kind"],
  [97, "PRECISION_CLUTCH_COUNTER", 4, 1, "#", "Work cycles of the precision clutch"],
  [98, "TIGHTENING_STATUS_HISTOGRAM", 20, 5, "#", "Tightenings by result"],
  [99, "TIGHTENING_MODE_HISTOGRAM", 40, 10, "#", "Tightenings by mode"],
  [
    100,
    "RUNTIME_BATTERY_INTOOL_CHARGING_HISTOGRAM",
    8,
    2,
    "0.1s",
    "Time of charging in the tool by battery",
  ],
  [
    101,
    "RUNTIME_PER_DAY",
    8,
    4,
    "#",
    "Days by running time: under 30 min, 30 to 60, 60 to 120, 120 and more",
  ],
  [102, "CLEANING_CYCLES_COUNTER", 4, 1, "#", "Cleaning cycles"],
  [103, "RUNTIME_PER_VOLUME_HISTOGRAM", 16, 4, "0.1s", "Playing time by volume"],
  [104, "RUNTIME_PER_EQ_SETTING_HISTOGRAM", 16, 4, "0.1s", "Playing time by equaliser setting"],
  [105, "MULTISPEAKER_AURACAST_COUNTER", 2, 1, "#", "Connections with several speakers"],
  [106, "BUTTON_PRESS_HISTOGRAM", 30, 15, "#", "Presses by button"],
  [107, "OVERCURRENT_EVENT_COUNTER", 2, 1, "#", "Overcurrents"],
  [108, "CYCLE_DURATION_AUDIO_HISTOGRAM", 28, 7, "#", "Playing cycles by duration"],
  [
    109,
    "PCBA2_TEMPERATURE_HISTOGRAM",
    24,
    6,
    "0.1s",
    "Running time by temperature of the second electronics",
  ],
  [110, "PCBA2_START_COUNTER", 2, 1, "#", "Starts of the second electronics"],
  [111, "POWER_SWITCH_CYCLES_COUNTER", 2, 1, "#", "Presses of the power switch"],
  [112, "REMAINING_SERVICE_COUNTER", 2, 1, "#", "Services to come"],
  [113, "MAX_PRESSURE_PER_CYCLE_HISTOGRAM", 4, 2, "#", "Cycles by highest pressure"],
  [114, "TEMPERATURE_APPLICATION_HISTOGRAM", 14, 7, "#", "Applications by temperature"],
  [115, "APPLICATION_COUNTER", 4, 1, "#", "Applications"],
  [116, "APPLICATION_STATUS_COUNTER", 8, 2, "#", "Applications by result"],
  [117, "APPLICATION_JUDGEMENT", 4, 1, "#", "Judgement of the last application"],
  [118, "BUMP_FIRE_HISTOGRAM", 28, 7, "#", "Bump firings by shots in a row"],
  [119, "RUNTIME_IDLE_COUNTER", 4, 1, "0.1s", "Time switched on without work"],
  [120, "TIGHTENING_MODE_EXT_HISTOGRAM", 80, 20, "#", "Tightenings by mode, in 20 bins"],
] as const;

type Row = (typeof rows)[number];

export type DatalogName = Row[1];

/** A single number, or a list with one number for each bin. */
export type DatalogCounts = { [Each in Row as Each[1]]?: Each[3] extends 1 ? number : number[] };

export const allDatalogs: readonly DatalogEntry[] = rows.map(
  ([id, name, size, bins, unit, description]) => ({ id, name, size, unit, bins, description }),
);

export const DatalogId = Object.fromEntries(
  allDatalogs.map(({ name, id }) => [name, id]),
) as Readonly<Record<DatalogName, number>>;

type DatalogValue = number | number[];

export function valueCodec({
  id,
  size,
  bins,
}: Pick<DatalogEntry, "id" | "size" | "bins">): ParserPrinter<DatalogValue> {
  const width = size / bins;
  if (width !== 1 && width !== 2 && width !== 4)
    throw new ParsingError(`datalog: ${id}, size ${size} and bins ${bins} do not match`);
  return bins === 1 ? unsignedNumber(width) : many(unsignedNumber(width), bins);
}

/** The codec for the value of each log. */
export const pps = Object.fromEntries(
  allDatalogs.map((entry) => [entry.name, valueCodec(entry)]),
) as Readonly<Record<DatalogName, ParserPrinter<DatalogValue>>>;

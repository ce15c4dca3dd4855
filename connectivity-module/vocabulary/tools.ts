import type { CapabilityName } from "./capabilities";
import type {
  BatteryAlerts,
  PowertrainAlerts,
  StatusLevelType,
  ToolAlerts,
} from "./capabilityValues";
import { textEnum } from "./textEnum";

/** State of the phone's Bluetooth adapter, in the words of the Bluetooth library. */
export const BleState = textEnum(
  "PoweredOff",
  "PoweredOn",
  "Resetting",
  "Unauthorized",
  "Unknown",
  "Unsupported",
);
export type BleState = keyof typeof BleState;

/** Whether Bluetooth is on, even if the app may not use it. `undefined` while the phone can't say. */
export const isSwitchedOn = (state: BleState): boolean | undefined =>
  ({
    PoweredOn: true,
    Unauthorized: true,
    PoweredOff: false,
    Unsupported: false,
    Resetting: false,
    Unknown: undefined,
  })[state];

export const BusProtocol = textEnum("GATT", "PTBUS", "STBUS");
export type BusProtocol = keyof typeof BusProtocol;

export const ToolCategory = textEnum(
  "ANGLE_GRINDER",
  "CIRCULAR_SAW",
  "DEMOLITION_HAMMER",
  "DRILL",
  "FLOODLIGHT",
  "GRINDER",
  "HAMMER_DRILL",
  "JIGSAW",
  "RIVET_GUN",
  "SCREWDRIVER",
);
export type ToolCategory = keyof typeof ToolCategory;

/** How a connection ended: the link dropped by itself, or the member or the app asked for it. */
export const operation = textEnum("AUTO", "MANUAL");
export type Operation = keyof typeof operation;

export enum OperationPriority {
  Low = 0,
  Normal = 1,
  High = 2,
}

export enum CoinCellStatus {
  NotLow = 0,
  Low = 1,
}

export enum PowerSource {
  MainsPowered = 0,
  BatteryPowered = 1,
}

/** Health of the tool, its battery or its powertrain, with the alerts at each level. */
export interface Status {
  status: StatusLevelType;
  warnings: AlertName[];
  errors: AlertName[];
  fatals: AlertName[];
}
export type AlertName = ToolAlerts | BatteryAlerts | PowertrainAlerts;

/** How a screwdriver reacts to the first impact, for one custom mode and one direction. Speeds in rpm. */
export interface ImpactControl {
  fallbackTime?: number;
  modeId?: number;
  sensitivity?: number;
  impactControlOn?: boolean;
  maxSpindleSpeedBeforeReaction?: number;
  maxSpindleSpeedInReaction?: number;
  duration?: number;
}

export type NumberTuple = readonly number[];

/** An entry of a data log is `null` if the tool was asked for it but did not send it. */
export type CapabilityValue =
  | boolean
  | number
  | string
  | null
  | Date
  | Status
  | ImpactControl
  | Uint8Array
  | ReadonlyArray<number | null | undefined>;

/** Allowed values of a setting; keyed by field where the setting is a record of several numbers. */
export interface Ranges<Value = number | Record<string, number>> {
  min: Value;
  max: Value;
  step?: Value;
  values?: Value extends number ? number[] : Record<string, number[]>;
  /** A list where the setting has one number for each speed level. */
  default: Value extends number ? number | number[] : Value;
}

export interface ToolCapability {
  name: CapabilityName;
  readable: boolean;
  writeable: boolean;
  requiresUserConfirmation?: boolean;
  ranges?: Ranges<number> | Ranges<Record<string, number>>;
  /** Absent until the tool has reported it. `null` is a value. */
  value?: CapabilityValue;
  /** When `value` was last set. */
  timestamp?: Date;
}

export class CapabilityMap extends Map<CapabilityName, ToolCapability> {}

export interface AdditionalInfo {
  batteryLevel?: number;
  bleModuleName?: string;
  busProtocol?: BusProtocol;
  coinCellStatus?: CoinCellStatus;
  isAppConnected?: boolean;
  isEloAwake?: boolean;
  isLocked?: boolean;
  isWakeUpAllowed?: boolean;
  manufacturingDate?: Date;
  powerSource?: PowerSource;
  ptId?: string;
  serialNumber?: string;
}

/** One catalogue entry as a tool object uses it. */
export interface ToolDescriptor {
  category: ToolCategory | "UNKNOWN";
  capabilities: ToolCapability[];
  productName: string;
  eloPartNumber: string;
}

/** One tool as the app sees it. */
export interface ToolRecord {
  productName: string;
  id: string;
  bareToolNumber?: string;
  eloPartNumber?: string;
  capabilities: ReadonlyMap<CapabilityName, ToolCapability>;
  /** Signal strength in dBm. */
  rssi?: number;
  category: ToolCategory | "UNKNOWN";
  additionalInfo: AdditionalInfo;
}

export interface ConnectionOptions {
  /** Milliseconds for the connect attempt. */
  timeout?: number;
  /** Bytes that one packet may carry. */
  requestMTU?: number;
}

export interface OperationOptions {
  /** Fail with the first failure instead of waiting until every request has ended. */
  failFast?: boolean;
  /** Milliseconds that the tool has for its answer. */
  timeout?: number;
  priority?: OperationPriority;
}

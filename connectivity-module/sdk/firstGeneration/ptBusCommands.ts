import type { CapabilityName } from "../../vocabulary/capabilities";
import type { KickbackSensitivity } from "../../vocabulary/capabilityValues";
import { UnsupportedValueError } from "../../vocabulary/errors";
import type { AlertName, CapabilityValue, Status } from "../../vocabulary/tools";
import { CommandNotWriteableError, UnexpectedDataLengthError, UnexpectedTypeError } from "./errors";
import { readSerialNumber } from "./serialNumber";

export type Values = Map<CapabilityName, CapabilityValue>;

export enum ServiceID {
  MCI = 18,
  LED = 19,
  DATALOGGING = 20,
}

/** One data object on the tool's bus, and the capabilities that it holds. */
export interface PTBusCommand {
  service: ServiceID;
  dataObject: readonly [number, number];
  handles: readonly CapabilityName[];
  decode(payload: Uint8Array): Values;
  /** The payload of a write, which is always one byte. */
  encode(values: Values): number;
  /** The value to write into a bit field whose capability the tool does not have. */
  standIn?(capability: CapabilityName): CapabilityValue;
}

type Codec = Omit<PTBusCommand, "service" | "dataObject">;

interface Field {
  capability: CapabilityName;
  type: "boolean" | "number";
  mask: number;
  offset?: number;
}

const flag = (capability: CapabilityName, mask = 0x01): Field => ({
  capability,
  type: "boolean",
  mask,
});
const amount = (capability: CapabilityName, mask = 0x7f, offset = 0): Field => ({
  capability,
  type: "number",
  mask,
  offset,
});

function readOnly(): never {
  throw new CommandNotWriteableError();
}

function singleByte(isWriteable: boolean, ...fields: Field[]): Codec {
  return {
    handles: fields.map(({ capability }) => capability),
    decode(payload) {
      if (payload.length !== 1) throw new UnexpectedDataLengthError(1, payload);
      return new Map(
        fields.map(({ capability, type, mask, offset = 0 }) => {
          const bits = payload[0]! & mask;
          return [capability, type === "boolean" ? bits > 0 : bits >>> offset];
        }),
      );
    },
    encode(values) {
      if (!isWriteable) readOnly();
      return fields.reduce((byte, { capability, type, mask, offset = 0 }) => {
        const value = values.get(capability);
        if (typeof value !== type) throw new UnexpectedTypeError(capability, type, value);
        return (
          byte |
          (type === "boolean" ? (value ? mask : 0) : fitting(value, mask >>> offset) << offset)
        );
      }, 0);
    },
    standIn: (name) =>
      fields.find(({ capability }) => capability === name)?.type === "number" ? 0 : false,
  };
}

/** Refuses a number that does not fit its bits. Truncated, it would set the tool to another value. */
function fitting(value: unknown, largest: number): number {
  if (!Number.isInteger(value) || Number(value) < 0 || Number(value) > largest)
    throw new UnsupportedValueError(value);
  return Number(value);
}

function reported(
  capability: CapabilityName,
  read: (payload: Uint8Array) => CapabilityValue,
): Codec {
  return {
    handles: [capability],
    decode: (payload) => new Map([[capability, read(payload)]]),
    encode: readOnly,
  };
}

const bigEndian = (payload: Uint8Array) =>
  payload.reduce((sum, byte) => ((sum << 8) | byte) >>> 0, 0);
const counter = (capability: CapabilityName, divisor = 1) =>
  reported(capability, (payload) => bigEndian(payload) / divisor);
/** The trailing blank must stay: stored versions have it, and versions are compared as texts. */
const version = (capability: CapabilityName) =>
  reported(capability, (payload) => `${payload[0]}.${payload[1]}.${payload[2]} `);

const sensitivities: KickbackSensitivity[] = ["LATER", "REGULAR", "EARLIER"];

const kickback: Codec = {
  handles: ["TOOL_KICKBACK_SENSITIVITY"],
  decode(payload) {
    if (payload.length > 1) throw new UnexpectedDataLengthError(1, payload);
    return new Map([
      ["TOOL_KICKBACK_SENSITIVITY", sensitivities[(payload[0] ?? 1) - 1] ?? "LATER"],
    ]);
  },
  encode(values) {
    const value = values.get("TOOL_KICKBACK_SENSITIVITY");
    if (typeof value !== "string")
      throw new UnexpectedTypeError("TOOL_KICKBACK_SENSITIVITY", "string", value);
    const place = sensitivities.findIndex((sensitivity) => sensitivity === value);
    if (place < 0) throw new UnsupportedValueError(value);
    return place + 1;
  },
};

/** Drills keep this value in a data object of their own, but report it as the same capability as other tools. */
const drillAfterglow: Codec = {
  handles: ["TOOL_WORKLIGHT_DRILL_DRIVER_AFTERGLOW_DURATION"],
  decode(payload) {
    if (payload.length !== 1) throw new UnexpectedDataLengthError(1, payload);
    return new Map([["TOOL_WORKLIGHT_AFTERGLOW_DURATION", payload[0]!]]);
  },
  encode(values) {
    const [capability] = this.handles;
    const value = values.get(capability!);
    if (typeof value !== "number") throw new UnexpectedTypeError(capability!, "number", value);
    return fitting(value, 0xff);
  },
};

const serialNumber: Codec = {
  handles: ["TOOL_SERIAL_NUMBER", "TOOL_MANUFACTURING_DATE"],
  decode(payload) {
    const read = readSerialNumber(payload);
    const values: Values = new Map([["TOOL_SERIAL_NUMBER", read.serialNumber]]);
    if (read.manufacturingDate) values.set("TOOL_MANUFACTURING_DATE", read.manufacturingDate);
    return values;
  },
  encode: readOnly,
};

type Bit = readonly [byte: number, mask: number];
type AlertBits = readonly [alert: AlertName, error: Bit, warning?: Bit];

const alertBits: Array<readonly [CapabilityName, AlertBits[]]> = [
  [
    "POWERTRAIN_STATUS",
    [
      ["MOTOR_OVERHEATING", [1, 0x01], [0, 0x08]],
      ["PCBA_OVERHEATING", [0, 0x20], [1, 0x04]],
    ],
  ],
  [
    "BATTERY_STATUS",
    [
      ["LOW_LEVEL", [0, 0x80], [1, 0x20]],
      ["OVERHEATING", [0, 0x10], [1, 0x02]],
    ],
  ],
  [
    "TOOL_STATUS",
    [
      ["KICKBACK", [0, 0x40]],
      ["RESTART_PROTECTION", [1, 0x10]],
      ["DROP_DETECTION", [1, 0x08]],
    ],
  ],
];

const status: Codec = {
  handles: ["TOOL_STATUS", "BATTERY_STATUS", "POWERTRAIN_STATUS"],
  decode(payload) {
    if (payload.length === 0) throw new UnexpectedDataLengthError(1, payload);
    const isSet = (bit?: Bit) => bit !== undefined && ((payload[bit[0]] ?? 0) & bit[1]) !== 0;
    return new Map(
      alertBits.map(([capability, alerts]) => {
        const errors = alerts.filter(([, error]) => isSet(error)).map(([alert]) => alert);
        const warnings = alerts
          .filter(([, error, warning]) => !isSet(error) && isSet(warning))
          .map(([alert]) => alert);
        const level = errors.length > 0 ? "ERROR" : warnings.length > 0 ? "WARNING" : "NORMAL";
        return [capability, { status: level, warnings, errors, fatals: [] } satisfies Status];
      }),
    );
  },
  encode: readOnly,
};

const { LED, DATALOGGING, MCI } = ServiceID;
const onBus = (service: ServiceID, object: number, codec: Codec): PTBusCommand => ({
  service,
  dataObject: [0, object],
  ...codec,
});

export const ptBusCommands: PTBusCommand[] = [
  onBus(LED, 18, drillAfterglow),
  onBus(DATALOGGING, 26, counter("MOTOR_TOTAL_RUNTIME", 10)),
  onBus(DATALOGGING, 30, counter("TOOL_KICKBACK_TOTAL_ACTIVATIONS")),
  onBus(DATALOGGING, 66, counter("TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS")),
  onBus(DATALOGGING, 32, counter("TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS")),
  onBus(
    MCI,
    143,
    singleByte(true, flag("TOOL_WORKLIGHT_ON", 0x80), amount("TOOL_WORKLIGHT_BRIGHTNESS")),
  ),
  onBus(MCI, 144, singleByte(true, amount("TOOL_WORKLIGHT_AFTERGLOW_DURATION"))),
  onBus(MCI, 1, version("TOOL_HW_VERSION")),
  onBus(MCI, 4, version("TOOL_SW_VERSION")),
  onBus(MCI, 7, version("TOOL_MAX_PROTOCOL_VERSION")),
  onBus(MCI, 164, serialNumber),
  onBus(MCI, 103, singleByte(true, flag("TOOL_RESTORE_FACTORY_SETTING"))),
  onBus(MCI, 137, kickback),
  onBus(MCI, 138, singleByte(true, flag("MOTOR_PRECISION_CLUTCH"))),
  onBus(
    MCI,
    139,
    singleByte(true, flag("MOTOR_SOFTSTART_ON"), amount("MOTOR_SOFTSTART_RAMPUP_TIME", 0xfe, 1)),
  ),
  onBus(MCI, 35, singleByte(false, amount("BATTERY_LEVEL"))),
  onBus(MCI, 58, singleByte(false, amount("BATTERY_CURRENT", 0xff))),
  onBus(MCI, 59, singleByte(false, amount("BATTERY_TEMPERATURE", 0xff))),
  onBus(MCI, 60, singleByte(false, amount("MOTOR_CURRENT_PEAK", 0xff))),
  onBus(
    MCI,
    61,
    reported("MOTOR_RPM", ([low = 0, high = 0]) => low + 256 * high),
  ),
  onBus(
    MCI,
    141,
    singleByte(true, flag("TOOL_CONTROL_PANEL_ON", 0x80), amount("TOOL_CONTROL_PANEL_BRIGHTNESS")),
  ),
  onBus(MCI, 142, singleByte(true, amount("TOOL_CONTROL_PANEL_AFTERGLOW_DURATION"))),
  onBus(MCI, 40, status),
];

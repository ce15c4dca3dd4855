import { ModeOfOperation, SpindleMotion } from "../../nfc/fields/featureValues";
import type { CapabilityName } from "../../vocabulary/capabilities";
import type { CapabilityMap } from "../../vocabulary/tools";
import type { Capabilities } from "./capabilities";

// For four settings the Bluetooth library gives the choice as a text. The store holds it as a number, as NFC tools do.

export { ModeOfOperation, SpindleMotion };

export enum ApplicationSelect {
  UNDEFINED = 0,
  HAMMER_DRILL = 1,
  CHISEL = 2,
  IMPACT_DRIVE = 3,
  ALL = 127,
}

export enum ModeOfBrightness {
  AUTO = 0,
  FIXED = 1,
}

const choices = {
  MOTOR_APPLICATION_SELECTION: ApplicationSelect,
  TOOL_CONTROL_PANEL_MODE_OF_BRIGHTNESS: ModeOfBrightness,
  POWERTRAIN_MODE_OF_OPERATION: ModeOfOperation,
  MOTOR_SPINDLE_MOTION: SpindleMotion,
} satisfies Partial<Record<CapabilityName, object>>;

const numbersOf = new Map<string, Readonly<Record<string, unknown>>>(Object.entries(choices));

/** Converts the library's capabilities for the store. A choice that has no number here becomes `undefined`. */
export function fromCapabilities(capabilities: Pick<CapabilityMap, "entries">): Capabilities {
  const stored = [...capabilities.entries()].map(([name, capability]) => {
    const numbers = numbersOf.get(name);
    return numbers && typeof capability.value === "string"
      ? [name, { ...capability, value: numbers[capability.value] }]
      : [name, capability];
  });
  return Object.fromEntries(stored) as Capabilities;
}

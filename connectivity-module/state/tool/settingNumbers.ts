import { ModeOfOperation, SpindleMotion } from "../../nfc/fields/featureValues";
import type { CapabilityName } from "../../vocabulary/capabilities";
import type { CapabilityMap } from "../../vocabulary/tools";
import type { Capabilities } from "./capabilities";

// The Bluetooth library names the choices of four settings. The store numbers them, as NFC tools do.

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

/** What the library knows of a tool, as the store holds it. A choice without a number gives no value. */
export function fromCapabilities(capabilities: Pick<CapabilityMap, "entries">): Capabilities {
  const stored = [...capabilities.entries()].map(([name, capability]) => {
    const numbers = numbersOf.get(name);
    return numbers && typeof capability.value === "string"
      ? [name, { ...capability, value: numbers[capability.value] }]
      : [name, capability];
  });
  return Object.fromEntries(stored) as Capabilities;
}

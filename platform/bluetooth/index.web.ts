import type { Central } from "./contract";

let plugged: Central | undefined;

/** A browser has no Bluetooth of its own that could reach the tools: its entry plugs a radio in. */
export function plugInCentral(radio: Central): void {
  plugged = radio;
}

export function central(): Central {
  if (!plugged) throw new Error("No Bluetooth radio is plugged in.");
  return plugged;
}

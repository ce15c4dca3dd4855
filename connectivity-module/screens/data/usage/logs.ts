import type { AnyCapabilityName } from "#/connectivity-module/state/tool/capabilities";

/** A tool's counters and histograms: all that the phone has read from the tool, or those of a period from the cloud. */
export type Logs = { readonly [Name in AnyCapabilityName]?: { readonly value?: unknown } };

const numberIn = (value: unknown) => (typeof value === "number" ? value : undefined);

/** Only a number counts as a value: for a counter that it doesn't have, the cloud answers with an empty list. */
export const countIn = (logs: Logs, name: AnyCapabilityName): number | undefined =>
  numberIn(logs[name]?.value);

/** Single bins can be missing from a tool's answer. */
export function binsIn(logs: Logs, name: AnyCapabilityName): readonly (number | undefined)[] {
  const value = logs[name]?.value;
  return Array.isArray(value) ? value.map(numberIn) : [];
}

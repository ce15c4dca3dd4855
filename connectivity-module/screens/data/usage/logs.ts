import type { AnyCapabilityName } from "#/connectivity-module/state/tool/capabilities";

/** What a tool has counted: all that the phone has read of it, or what the cloud tells of a period. */
export type Logs = { readonly [Name in AnyCapabilityName]?: { readonly value?: unknown } };

const numberIn = (value: unknown) => (typeof value === "number" ? value : undefined);

/** For a count that it lacks the cloud answers with an empty list: whatever is no number counts as absent. */
export const countIn = (logs: Logs, name: AnyCapabilityName): number | undefined =>
  numberIn(logs[name]?.value);

/** A tool may keep single bins to itself. */
export function binsIn(logs: Logs, name: AnyCapabilityName): readonly (number | undefined)[] {
  const value = logs[name]?.value;
  return Array.isArray(value) ? value.map(numberIn) : [];
}

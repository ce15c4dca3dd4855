import type { Capabilities } from "./capabilities";
import type { FailureRecord } from "./record";

/** The failure memory of a Bluetooth tool. Code 0 marks an empty slot. */
export function formatFailures({
  TOOL_FAILURE_MEMORY_HISTOGRAM: codes,
  TOOL_FAILURE_MEMORY_TIMESTAMP_HISTOGRAM: times,
}: Capabilities): FailureRecord[] {
  const eventDatetime = Date.now();
  return (codes?.value ?? []).flatMap((type, at) => {
    const timestamp = times?.value?.[at];
    return type && typeof timestamp === "number" ? { type, timestamp, eventDatetime } : [];
  });
}

/** Failures that are known keep the time at which the phone first learned of them. */
export function mergeFailures(
  known: readonly FailureRecord[] = [],
  reported: readonly FailureRecord[],
): readonly FailureRecord[] {
  const added = reported.filter(
    ({ type, timestamp }, at) =>
      ![...known, ...reported.slice(0, at)].some(
        (other) => other.type === type && other.timestamp === timestamp,
      ),
  );
  return [...known, ...added];
}

import type { Failure } from "../../nfc/fields/failureMemory";
import type { FailureRecord } from "../tool/record";

/** What an NFC tool remembers of its failures. A type of 0 is an empty place. */
export function formatFailures(failures: readonly Failure[] = []): FailureRecord[] {
  const eventDatetime = Date.now();
  return failures.flatMap(({ type, time }) =>
    type === 0 ? [] : { type, timestamp: time, eventDatetime },
  );
}

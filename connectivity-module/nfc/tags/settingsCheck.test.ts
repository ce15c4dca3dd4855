import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { fromHex } from "../../link/hex";
import { PTNfcSDKError } from "../errors";
import { checkSettings } from "./settingsCheck";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const lock = { HMI_LOCK: { isHmiLocked: 1 } } as const;
const reset = { SERVICE_REMINDER_SETTINGS: { serviceReminderCommand: 1 } } as const;
const isLocked = "85 03 01 00";
const isOpen = "85 03 00 00";
const countsFrom0 = "4a 04 00000000";
const countsOn = "4a 04 00000007";
const gone = new PTNfcSDKError("TransceiveError");
const unreadable = new PTNfcSDKError("ParsingError");

test.each([
  ["holds it", lock, [isLocked], "done"],
  ["stores it late", lock, [isOpen, isLocked], "done"],
  ["does not hold it", lock, [isOpen, isOpen], "RequestFailed"],
  ["knows no such setting", lock, ["", ""], "RequestFailed"],
  ["was taken away", lock, [gone], "done"],
  ["did not hold it when it was taken away", lock, [isOpen, gone], "RequestFailed"],
  ["shows what the app cannot read", lock, ["85"], "done"],
  ["shows more than it has room for", lock, [unreadable], "done"],
  ["counts anew", reset, [countsFrom0], "done"],
  ["counts anew a little later", reset, [countsOn, countsFrom0], "done"],
  ["counts on", reset, [countsOn, countsOn], "RequestFailed"],
])("a tool that %s", async (_tool, settings, looks, expected) => {
  const left = [...looks];
  const readFeatureData = async () => {
    const memory = left.shift();
    if (typeof memory !== "string") throw memory ?? new Error("Nobody has to look again");
    return fromHex(memory);
  };
  const end = checkSettings({ readFeatureData }, settings).then(
    () => "done",
    (error: Error) => error.message,
  );
  await vi.runAllTimersAsync();
  expect(await end).toBe(expected);
  expect(left).toEqual([]);
});

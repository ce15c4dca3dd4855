import { afterEach, describe, expect, test, vi } from "vitest";

import type { DurationType } from "../vocabulary/alerts";
import { alertsFilter, formatAlertTime } from "./alertTimes";

afterEach(() => {
  vi.useRealTimers();
});

const at = (time: string, day = 10) => new Date(`2026-03-${day}T${time}`).getTime();
const alert = (date: number, durationType?: DurationType, key = "KICKBACK") => ({
  key,
  durationType,
  date,
});

describe("an alert that repeats an earlier one", () => {
  test.each<[DurationType, number, number, number]>([
    ["THIRTY_SECONDS", at("12:00:00"), at("12:00:29"), at("12:00:29.001")],
    ["FIVE_MINUTES", at("12:00:00"), at("12:04:59"), at("12:04:59.500")],
    ["TEN_MINUTES", at("12:00:00"), at("12:09:59"), at("12:10:00")],
    ["ONE_HOUR", at("12:00:00"), at("12:59:59"), at("13:00:00")],
    ["ONE_DAY", at("00:01:00"), at("23:59:59.999"), at("00:00:00", 11)],
  ])("%s", (durationType, earlier, tooSoon, later) => {
    const pass = alert(later, durationType);
    expect(alertsFilter([alert(tooSoon, durationType), pass], [alert(earlier)])).toEqual([pass]);
  });

  test("without a limit it waits until the latest one is inactive", () => {
    const repeated = [alert(at("13:00:00"), "NO_LIMIT")];
    const earlier = alert(at("12:00:00"));
    expect(alertsFilter(repeated, [earlier, { ...earlier, inactive: true }])).toEqual([]);
    expect(alertsFilter(repeated, [{ ...earlier, inactive: true }, earlier])).toEqual(repeated);
  });

  test("a clock that was ahead keeps none back once it is right", () => {
    const [first, second] = [alert(at("12:00:00"), "ONE_HOUR"), alert(at("12:30:00"), "ONE_HOUR")];
    const ahead = alert(at("12:00:00", 20));
    expect(alertsFilter([first], [ahead])).toEqual([first]);
    expect(alertsFilter([second], [ahead, first])).toEqual([]);
  });

  test("new alerts are compared with the tool's list only", () => {
    const twice = [alert(at("12:00:00"), "ONE_DAY"), alert(at("12:00:01"), "ONE_DAY")];
    expect(alertsFilter(twice)).toEqual(twice);
    expect(alertsFilter(twice, [alert(at("12:00:00"), "ONE_DAY", "AIRFLOW")])).toEqual(twice);
  });
});

test.each([
  ["5 minutes ago", at("11:55:00", 11)],
  ["23 hours ago", at("13:01:00")],
  ["10/03/2026", at("12:59:00")],
])("the time of an alert, after 23 hours as a date: %s", (text, time) => {
  vi.useFakeTimers({ now: at("12:00:00", 11) });
  expect(formatAlertTime(time)).toBe(text);
});

import { expect, test } from "vitest";

import {
  BATTERY_SERIAL_NUMBER_REGEX,
  PRODUCT_NUM_REGEX,
  SERIAL_NUMBER_REGEX,
} from "./codePatterns";
import * as dates from "./dates";

const noon = new Date(2024, 2, 5, 12, 4, 9).getTime();

test.each([
  [dates.dateFormat(noon), "05-03-2024"],
  [dates.dateFormatY(noon), "2024-03-05"],
  [dates.indiaBirthdayFormat(noon), "03-05"],
  [dates.timeFormat(noon), "05-03-2024 12:04:09"],
  [dates.dateFormatMessage(noon), "05/03/2024"],
  [dates.dateFormatUnderLine("31-12-2024", dates.DATE_PATTERN), "2024/12/31"],
  [dates.dateFormatY("2024/12/31", dates.DATE_PATTERN_UNDERLINE), "2024-12-31"],
  [dates.dateFormat(0), null],
  [dates.dateFormat(""), null],
  [dates.dateFormatY(null), null],
  [dates.minuteFormat("soon"), null],
])("%s is written %s", (written, wanted) => {
  expect(written).toBe(wanted);
});

test.each([
  [
    "bare tool number",
    PRODUCT_NUM_REGEX,
    ["06019H52K1"],
    ["06019h52k1", "06019H52K", "06019H52K12"],
  ],
  ["serial number", SERIAL_NUMBER_REGEX, ["012345678"], ["01234567", "0123456789", "01234567A"]],
  [
    "battery serial number",
    BATTERY_SERIAL_NUMBER_REGEX,
    ["00K000000001", "abC1000000001"],
    ["A1000000001", "ABCDE000000001", "00K 00000001", "00-000000001"],
  ],
])("%s", (_name, pattern, right, wrong) => {
  expect(right.filter((code) => !pattern.test(code))).toEqual([]);
  expect(wrong.filter((code) => pattern.test(code))).toEqual([]);
});

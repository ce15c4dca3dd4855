import { expect, test } from "vitest";

import { createNameplateParser } from "./nameplate";

/** Each text is one picture of the camera, with a block for each of its lines. */
function read(...pictures: string[]) {
  const parser = createNameplateParser();
  return pictures
    .map((text) => parser.parse({ textBlocks: text.split("\n").map((value) => ({ value })) }))
    .at(-1);
}
const times = (count: number, text: string) => Array.from({ length: count }, () => text);
const number = "3 601 JH0 002";

test.each([
  ["tool", "3 6O1 XY2 1OO", "401123456", "3601XY2100", "401123456"],
  ["battery", "1 607 A35 0AB", "Ab1 - 123456789\n987654321", "1607A350AB", "AB1123456789"],
  [
    "battery with digits in front",
    "1 607 A35 0AB",
    "0012-123456789",
    "1607A350AB",
    "0012123456789",
  ],
  ["charger", "2 607 226 385", "000123\nSN 124K /", "2607226385", "124K000123"],
  ["charger in one line", "2 607 226 385", "000999 124K 000012", "2607226385", "124K000012"],
  [
    "no charger, whose letters end with S",
    "2 607 226 385",
    "000123\n124T",
    "2607226385",
    undefined,
  ],
])("%s", (_name, printed, serial, bareToolNumber, serialNumber) => {
  expect(read(...times(6, `${printed}\n${serial}`))).toEqual({ bareToolNumber, serialNumber });
});

test.each([
  ["five readings are too few", times(5, number), undefined],
  ["six are enough", times(6, number), "3601JH0002"],
  ["five of six agree", [...times(5, number), "3 601 JH0 007"], "3601JH0002"],
  ["eight of ten", [...times(2, "3 601 JH0 007"), ...times(8, number)], "3601JH0002"],
  ["seven of nine do not", [...times(2, "3 601 JH0 007"), ...times(7, number)], undefined],
])("vote: %s", (_name, pictures, bareToolNumber) => {
  expect(read(...pictures)?.bareToolNumber).toBe(bareToolNumber);
});

test.each([
  ["05/2021", "2021-05"],
  ["5/2021", "2021-5"],
  ["Made 12/1999 in", "1999-12"],
])("date %s", (printed, manufacturingDate) => {
  // The date is read once and stays known while other pictures miss it.
  expect(read(printed, ...times(6, number))).toMatchObject({ manufacturingDate });
});

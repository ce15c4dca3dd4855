import { expect, test } from "vitest";

import { eloNumbers } from "../../catalogue/products";
import { ConnectivityColors } from "../../vocabulary/palette";
import {
  getELVReminderBackgroundColor,
  getReminderBackgroundColorByEloNumber,
  getReminderPercentage,
} from "./reminders";

const colors = {
  red: ConnectivityColors.tavikRed60,
  yellow: ConnectivityColors.tavikYellow85,
  blue: ConnectivityColors.tavikBlue60,
};

test.each<
  [
    used: number | undefined,
    total: number | undefined,
    percentage: number,
    jaws: keyof typeof colors,
    service: keyof typeof colors,
  ]
>([
  [0, 481, 100, "blue", "blue"],
  [0, 480, 100, "blue", "yellow"],
  [500, 1000, 55, "blue", "blue"],
  [800, 1000, 28, "yellow", "yellow"],
  [1200, 1000, 10, "red", "red"],
  [0, 0, 10, "red", "red"],
  [-1000, 1000, 190, "blue", "blue"],
  [undefined, 1000, NaN, "blue", "blue"],
])("%s of %s used", (used, total, percentage, jaws, service) => {
  expect(Math.round(getReminderPercentage(used, total))).toBe(percentage);
  const { quorlen, selvane } = eloNumbers;
  const colorOf = (elo: string) =>
    getReminderBackgroundColorByEloNumber(elo, used, total).darkBackgroundColor;
  expect([colorOf(quorlen), colorOf(selvane)]).toEqual([colors[jaws], colors[service]]);
});

test("the day's vibration is a warning above 85 of 100", () => {
  const colorAt = (used?: number) => getELVReminderBackgroundColor(used, 100).darkBackgroundColor;
  const { blue, yellow, red } = colors;
  expect([undefined, 85, 86, 99, 100, 120].map(colorAt)).toEqual([
    blue,
    blue,
    yellow,
    yellow,
    red,
    red,
  ]);
});

import { hourStamp, localDate } from "#/connectivity-module/host/dates";

import type { Period } from "./period";

// The short date and time formats of the member's language.
export const dayText = (time: number) => localDate(time).format("L");
export const timeText = (time: number) => localDate(time).format("LT");

export const periodText = ({ from, to }: Period) =>
  [from, to].map((time) => `${dayText(time)} ${timeText(time)}`).join(" - ");

export const fileName = ({ from, to }: Period) => `report-${hourStamp(from)}-${hourStamp(to)}`;

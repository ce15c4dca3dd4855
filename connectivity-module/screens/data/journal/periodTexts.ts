import { hourStamp, localDate } from "#/connectivity-module/host/dates";

import type { Period } from "./period";

// As short as the member's language writes them.
export const dayText = (time: number) => localDate(time).format("L");
export const timeText = (time: number) => localDate(time).format("LT");

export const periodText = ({ from, to }: Period) =>
  [from, to].map((time) => `${dayText(time)} ${timeText(time)}`).join(" - ");

export const fileName = ({ from, to }: Period) => `report-${hourStamp(from)}-${hourStamp(to)}`;

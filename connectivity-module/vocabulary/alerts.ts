import { textEnum } from "./textEnum";

/** How soon an alert may come again: after that time, on a later day, or once the earlier one is inactive. */
export const durationType = textEnum(
  "THIRTY_SECONDS",
  "FIVE_MINUTES",
  "TEN_MINUTES",
  "ONE_HOUR",
  "ONE_DAY",
  "NO_LIMIT",
);
export type DurationType = keyof typeof durationType;

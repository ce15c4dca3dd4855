import { dateComparator, localDate } from "../host/dates";
import type { DurationType } from "../vocabulary/alerts";

interface TimedAlert {
  key: string;
  durationType?: DurationType;
  /** Milliseconds since 1970. */
  date: number;
  /** The alert is from an earlier connection. */
  inactive?: boolean;
}

function mayComeAgain({ durationType, date }: TimedAlert, earlier: TimedAlert): boolean {
  switch (durationType) {
    case "THIRTY_SECONDS":
      return dateComparator(date, earlier.date, 30, "seconds") >= 0;
    case "FIVE_MINUTES":
      return dateComparator(date, earlier.date, 5, "minutes") >= 0;
    case "TEN_MINUTES":
      return dateComparator(date, earlier.date, 10, "minutes") >= 0;
    case "ONE_HOUR":
      return dateComparator(date, earlier.date, 1, "hour") >= 0;
    case "ONE_DAY":
      return localDate(date).isAfter(localDate(earlier.date).endOf("day"));
    case "NO_LIMIT":
    case undefined:
      return earlier.inactive === true;
  }
}

/** Drops alerts that repeat one in the tool's list too soon. The list has the newest first. */
export const alertsFilter = <Alert extends TimedAlert>(
  reported: readonly Alert[],
  list: readonly TimedAlert[] = [],
): Alert[] =>
  reported.filter((alert) => {
    // One with a later date is from a time when the phone's clock was ahead.
    const earlier = list.find(({ key, date }) => key === alert.key && date <= alert.date);
    return !earlier || mayComeAgain(alert, earlier);
  });

/** "5 minutes ago" for the last 23 hours, the date for anything older. */
export function formatAlertTime(time: number): string {
  const date = localDate(time);
  const isRecent = localDate().diff(date.add(1, "day"), "hour") < 0;
  return isRecent ? date.fromNow() : date.format("DD/MM/YYYY");
}

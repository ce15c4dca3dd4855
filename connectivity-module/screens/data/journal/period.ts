import { hourMs } from "#/connectivity-module/state/journal/activity";
import type { ToolJournalState } from "#/connectivity-module/state/journal/journal";

/** What a report is about, in milliseconds: from the beginning of an hour to the end of another one. */
export interface Period {
  from: number;
  to: number;
}

/** From the start of the second last hour in which the tool has worked to the end of the last one. */
export function lastPeriod({ activityHourly = [] }: ToolJournalState): Period | undefined {
  const [from, last] = activityHourly.slice(-2);
  return from === undefined || last === undefined ? undefined : { from, to: last + hourMs };
}

/**
 * The hours that the member can choose as the start or the end of the period, in one list per day. The period always
 * spans more than an hour.
 */
export function offeredTimes(
  journal: ToolJournalState,
  end: keyof Period,
  { from, to }: Period,
): readonly (readonly number[])[] {
  const [days = [], hours = {}] =
    end === "from"
      ? [journal.activityFromDaily, journal.activityFromHourly]
      : [journal.activityToDaily, journal.activityToHourly];
  const isOffered = (time: number) => (end === "from" ? time + hourMs < to : time > from + hourMs);
  return days.map((day) => (hours[day] ?? []).filter(isOffered)).filter(({ length }) => length > 0);
}

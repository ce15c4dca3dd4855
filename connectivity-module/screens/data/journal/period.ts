import { hourMs } from "#/connectivity-module/state/journal/activity";
import type { ToolJournalState } from "#/connectivity-module/state/journal/journal";

/** What a report is about, in milliseconds: from the beginning of an hour to the end of another one. */
export interface Period {
  from: number;
  to: number;
}

/** The last two hours in which the tool has worked. */
export function lastPeriod({ activityHourly = [] }: ToolJournalState): Period | undefined {
  const [from, last] = activityHourly.slice(-2);
  return from === undefined || last === undefined ? undefined : { from, to: last + hourMs };
}

/** Where the period may start or end instead, day by day. It always spans more than an hour. */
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

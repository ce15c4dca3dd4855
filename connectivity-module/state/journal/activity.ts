import { dayOf } from "../../host/dates";

export const hourMs = 3_600_000;

type Days = readonly string[];
/** The hours of each day. Days and hours are in chronological order. */
type HoursOfDays = Readonly<Record<string, readonly number[]>>;

/** When a tool has worked. Days are written "YYYY-MM-DD", by the phone's time zone. */
export interface ToolActivity {
  /** The beginnings of the hours for which the cloud has records, in milliseconds. */
  activityHourly: readonly number[];
  activity: Days;
  // Where a report can start: with each hour but the last.
  activityFromDaily: Days;
  activityFromHourly: HoursOfDays;
  // Where it can end: after each hour but the first.
  activityToDaily: Days;
  activityToHourly: HoursOfDays;
}

/** The days come in the order of their first times. */
function byDay(times: readonly number[]): HoursOfDays {
  const days: Record<string, number[]> = {};
  for (const time of times) (days[dayOf(time)] ??= []).push(time);
  return days;
}

export function activityOf(hours: readonly number[]): ToolActivity {
  const activityHourly = [...hours].sort((one, other) => one - other);
  const activityFromHourly = byDay(activityHourly.slice(0, -1));
  const activityToHourly = byDay(activityHourly.slice(1).map((hour) => hour + hourMs));
  return {
    activityHourly,
    activity: Object.keys(byDay(activityHourly)),
    activityFromDaily: Object.keys(activityFromHourly),
    activityFromHourly,
    activityToDaily: Object.keys(activityToHourly),
    activityToHourly,
  };
}

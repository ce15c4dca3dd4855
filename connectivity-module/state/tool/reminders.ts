import { toolWith } from "../../catalogue/products";
import { tc } from "../../host/texts";
import { ConnectivityColors } from "../../vocabulary/palette";

// How full the bars of a tool's reminders are, and their colours. While the tool's values are unknown, the percentage
// is NaN and the bar is blue.

/** How much of a limit is left, in per cent. */
export const getPercentage = (used = NaN, total = NaN): number =>
  used >= total ? 0 : 100 - (used / total) * 100;

/** The same from 100 down to 10, so that a bar can always be seen. */
export const getReminderPercentage = (used?: number, total?: number): number =>
  getPercentage(used, total) * 0.9 + 10;

const { tavikRed75, tavikRed60, tavikYellow95, tavikYellow85, tavikBlue90, tavikBlue60 } =
  ConnectivityColors;
const red = { lightBackgroundColor: tavikRed75, darkBackgroundColor: tavikRed60 };
const yellow = { lightBackgroundColor: tavikYellow95, darkBackgroundColor: tavikYellow85 };
const blue = { lightBackgroundColor: tavikBlue90, darkBackgroundColor: tavikBlue60 };

export function getReminderBackgroundColor(used?: number, total?: number) {
  const percentage = getReminderPercentage(used, total);
  if (percentage <= 10) return red;
  return percentage <= 30 ? yellow : blue;
}

export function getServiceReminderBackgroundColor(used = NaN, total = NaN) {
  const left = total - used;
  if (left <= 0) return red;
  return left <= 480 ? yellow : blue;
}

/** For the daily limit of vibration that a person may be exposed to. */
export function getELVReminderBackgroundColor(used?: number, total?: number) {
  const percentage = getPercentage(used, total);
  if (percentage <= 0) return red;
  return percentage < 15 ? yellow : blue;
}

/** Whether the tool is sent in for maintenance. For all others the reminder is about checking the jaws. */
export const isServiced = (elo: string): boolean => toolWith(elo)?.maintenance !== undefined;

export const getReminderBackgroundColorByEloNumber = (elo: string, used?: number, total?: number) =>
  (isServiced(elo) ? getServiceReminderBackgroundColor : getReminderBackgroundColor)(used, total);

export const getReminderTitleByEloNumber = (elo: string): string =>
  isServiced(elo)
    ? tc("toolDetail.maintenanceReminder.remainingTimes")
    : tc("toolDetail.jawsCheckingReminder.remaining");

/** The page that a press on the bar opens. */
export const getNavigateDetailPage = (elo: string) =>
  isServiced(elo) ? ("maintenanceReminderDetail" as const) : undefined;

/** Marks at each third of the bar. */
export const isMarksShow = (elo: string): boolean => !isServiced(elo);

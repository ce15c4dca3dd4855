/**
 * Days are written "YYYY-MM-DD" and months "YYYY-MM", always with Latin digits: such texts sort by date and have no
 * time zone.
 */
export const monthOf = (day: string): string => day.slice(0, 7);

export const partsOf = (month: string): { year: number; number: number } => ({
  year: Number(month.slice(0, 4)),
  number: Number(month.slice(5)),
});

/** Chinese dates begin with the year. */
export const titleOf = (monthName: string, year: number): string =>
  monthName.endsWith("月") ? `${year}年${monthName}` : `${monthName} ${year}`;

export function moved(month: string, months: number): string {
  const { year, number } = partsOf(month);
  return monthOf(new Date(Date.UTC(year, number - 1 + months)).toISOString());
}

/** The days of a month by their place in a week that begins on Sunday. */
export function daysOf(month: string): { daysBefore: number; days: string[] } {
  const { year, number } = partsOf(month);
  const count = new Date(Date.UTC(year, number, 0)).getUTCDate();
  return {
    daysBefore: new Date(Date.UTC(year, number - 1)).getUTCDay(),
    days: Array.from({ length: count }, (_, at) => `${month}-${String(at + 1).padStart(2, "0")}`),
  };
}

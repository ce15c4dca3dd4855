/** Year, month and day; the last two with a leading "0" below 10, else as numbers. */
export type DateTriple = [year: number, month: number | string, day: number | string];

const firstYear = 1901;

const upTo = (last: number) => Array.from({ length: last }, (_none, at) => String(at + 1));
const twoDigits = (value: number) => (value < 10 ? `0${value}` : value);

/** The rows of the wheels for the chosen positions, without dates after `today`. */
export function dateColumns(
  [yearAt = 0, monthAt = 0]: readonly number[],
  today: Date,
  monthNames: readonly string[],
  withDays: boolean,
): string[][] {
  const lastYear = today.getFullYear();
  const year = firstYear + yearAt;
  const isThisYear = year === lastYear;
  const isThisMonth = isThisYear && monthAt === today.getMonth();
  const years = upTo(lastYear - firstYear + 1).map((_text, at) => String(firstYear + at));
  const months = isThisYear ? monthNames.slice(0, today.getMonth() + 1) : [...monthNames];
  // Day 0 of the next month is the last day of this one.
  const days = isThisMonth ? today.getDate() : new Date(year, monthAt + 1, 0).getDate();
  return withDays ? [years, months, upTo(days)] : [years, months];
}

export const positionsOf = ([year = firstYear, month = 1, day = 1]: readonly number[]) => [
  year - firstYear,
  month - 1,
  day - 1,
];

export const tripleAt = ([year = 0, month = 0, day = 0]: readonly number[]): DateTriple => [
  firstYear + year,
  twoDigits(month + 1),
  twoDigits(day + 1),
];

/** The start of the day on this phone, which is how the back end stores birthdays. */
export const midnight = ([year, month, day]: DateTriple): string =>
  new Date(year, Number(month) - 1, Number(day)).toISOString();

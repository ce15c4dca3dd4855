import { dateLocale, getFormatDateConfigByLocale, localDate } from "../../host/dates";

/**
 * The month in which a tool was made, at its first instant in UTC. A serial number begins with the last digit of the year
 * and the month, to which 20 is added for each decade after the 2010s: "123" stands for March 2021.
 */
export function getManufacturingDateBySerialNumber(serialNumber = ""): Date | undefined {
  const [, year, code, digit] = /^(\d)((\d)\d?)/.exec(serialNumber)?.map(Number) ?? [];
  if (serialNumber.length !== 9 || year === undefined || !code || digit === undefined)
    return undefined;
  const decade = Math.floor(digit / 2);
  const month = code - 20 * decade;
  return month >= 1 && month <= 12
    ? new Date(Date.UTC(2010 + 10 * decade + year, month - 1))
    : undefined;
}

/** Month and year in the member's language, the same in every time zone. */
export const formatManufacturingDate = (date?: Date): string | undefined =>
  date &&
  localDate(new Date(date.getUTCFullYear(), date.getUTCMonth())).format(
    getFormatDateConfigByLocale(dateLocale()),
  );

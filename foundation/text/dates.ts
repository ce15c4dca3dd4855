import dayjs from "dayjs";
import customParseFormat from "dayjs/plugin/customParseFormat";

dayjs.extend(customParseFormat);

export const DATE_PATTERN = "DD-MM-YYYY";
export const DATE_PATTERN_YYYY = "YYYY-MM-DD";
/** A birthday in India has no year. */
export const INDIA_BIRTHDAY_PATTERN = "MM-DD";
/** Of histories. */
export const MINUTE_PATTERN = "DD-MM-YYYY HH:mm";
export const TIME_PATTERN = "DD-MM-YYYY HH:mm:ss";
/** What date pickers show. */
export const DATE_PATTERN_UNDERLINE = "YYYY/MM/DD";

type DateInput = string | number | Date | null | undefined;

/** Formats a date in the phone's time zone. Returns null for an invalid or empty date and for 0. */
const writer =
  (pattern: string) =>
  (date: DateInput, inputPattern?: string): string | null => {
    const known = date ? dayjs(date, inputPattern) : undefined;
    return known?.isValid() ? known.format(pattern) : null;
  };

export const dateFormatY = writer(DATE_PATTERN_YYYY);
export const dateFormatUnderLine = writer(DATE_PATTERN_UNDERLINE);

// These six have no second parameter, so that they can be passed to `map` and the like.
export const dateFormat = (date: DateInput) => writer(DATE_PATTERN)(date);
export const indiaBirthdayFormat = (date: DateInput) => writer(INDIA_BIRTHDAY_PATTERN)(date);
export const minuteFormat = (date: DateInput) => writer(MINUTE_PATTERN)(date);
export const timeFormat = (date: DateInput) => writer(TIME_PATTERN)(date);
export const dateFormatMessage = (date: DateInput) => writer("DD/MM/YYYY")(date);
/** Of campaigns. */
export const dateFormatDots = (date: DateInput) => writer("DD.MM.YYYY")(date);

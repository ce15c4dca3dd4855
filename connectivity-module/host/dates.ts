import dayjs from "dayjs";
import localeData from "dayjs/plugin/localeData";
import localizedFormat from "dayjs/plugin/localizedFormat";
import relativeTime from "dayjs/plugin/relativeTime";
import "dayjs/locale/bg";
import "dayjs/locale/cs";
import "dayjs/locale/es";
import "dayjs/locale/hi";
import "dayjs/locale/hr";
import "dayjs/locale/hu";
import "dayjs/locale/id";
import "dayjs/locale/ms";
import "dayjs/locale/pl";
import "dayjs/locale/pt-br";
import "dayjs/locale/ro";
import "dayjs/locale/sk";
import "dayjs/locale/sl";
import "dayjs/locale/sr";
import "dayjs/locale/te";
import "dayjs/locale/th";
import "dayjs/locale/vi";
import "dayjs/locale/zh-cn";
import "dayjs/locale/zh-tw";

import { dash } from "#/common/text/dash";

import { host } from "./host";

type DateInput = string | number | Date | dayjs.Dayjs | null | undefined;

/**
 * The date library's languages, each with a count of seconds, which the library itself cannot say. Where the word changes
 * with the number, the unit's sign stands for it.
 */
const secondsText = {
  en: "%d seconds",
  "zh-cn": "%d 秒",
  vi: "%d giây",
  "zh-tw": "%d 秒",
  ms: "%d saat",
  th: "%d วินาที",
  id: "%d detik",
  te: "%d సెకన్లు",
  hi: "%d सेकंड",
  bg: "%d секунди",
  cs: "%d s",
  hu: "%d másodperce",
  hr: "%d s",
  pl: "%d s",
  ro: "%d s",
  sk: "%d s",
  sl: "%d s",
  sr: "%d s",
  "pt-br": "%d segundos",
  es: "%d segundos",
} as const;
type DateLocale = keyof typeof secondsText;

/** Some languages name the part of the day beside the time, where the library has "PM": each with its first hour. */
const partsOfDay: Partial<Record<DateLocale, readonly (readonly [number, string])[]>> = {
  hi: [
    [20, "रात"],
    [17, "शाम"],
    [10, "दोपहर"],
    [4, "सुबह"],
    [0, "रात"],
  ],
  te: [
    [20, "రాత్రి"],
    [17, "సాయంత్రం"],
    [10, "మధ్యాహ్నం"],
    [4, "ఉదయం"],
    [0, "రాత్రి"],
  ],
};

/** The host's languages that the date library calls otherwise. */
const renamed: Readonly<Record<string, DateLocale>> = {
  zh: "zh-cn",
  zh_hant: "zh-tw",
  hindi: "hi",
  pt: "pt-br",
};

// Seconds up to a minute, minutes up to an hour, hours up to a day.
dayjs.extend(relativeTime, {
  thresholds: [
    { l: "s", r: 1, d: "second" },
    { l: "ss", r: 59, d: "second" },
    { l: "m", r: 89 },
    { l: "mm", r: 59, d: "minute" },
    { l: "h", r: 89 },
    { l: "hh", r: 23, d: "hour" },
    { l: "d", r: 35 },
    { l: "dd", r: 25, d: "day" },
    { l: "M", r: 45 },
    { l: "MM", r: 10, d: "month" },
    { l: "y", r: 17 },
    { l: "yy", d: "year" },
  ],
});
dayjs.extend(localeData);
dayjs.extend(localizedFormat);
for (const [locale, ss] of Object.entries(secondsText)) {
  Object.assign(dayjs.Ls[locale]?.relativeTime ?? {}, { ss });
  // In place of the library's "Invalid Date".
  Object.assign(dayjs.Ls[locale] ?? {}, { invalidDate: dash });
}
for (const [locale, parts] of Object.entries(partsOfDay)) {
  const meridiem = (hour: number) => parts.find(([first]) => hour >= first)?.[1] ?? "";
  Object.assign(dayjs.Ls[locale] ?? {}, { meridiem });
}
// The day first, as everywhere else in the module.
Object.assign(dayjs.Ls["en"] ?? {}, { formats: { L: "DD/MM/YYYY" } });
Object.assign(dayjs.Ls["en"]?.relativeTime ?? {}, { s: "1 second", m: "1 minute", h: "1 hour" });

/** Follows the host's language; English where the module has no texts either. */
export function dateLocale(): DateLocale {
  const language = host.options?.I18n.locale ?? "en";
  if (Object.hasOwn(renamed, language)) return renamed[language] ?? "en";
  return Object.hasOwn(secondsText, language) ? (language as DateLocale) : "en";
}

/** A date that speaks the member's language; now when none is given. */
export const localDate = (date?: Exclude<DateInput, null>): dayjs.Dayjs =>
  dayjs(date).locale(dateLocale());

/** Names for a month calendar. Its weeks begin on Sunday. */
export function calendarNames() {
  const names = localDate().localeData();
  return {
    monthNames: names.months(),
    monthNamesShort: names.monthsShort(),
    dayNames: names.weekdays(),
    dayNamesShort: names.weekdaysShort(),
  };
}

const writer = (pattern: string) => (date: DateInput) => {
  const known = date ? localDate(date) : undefined;
  return known?.isValid() ? known.format(pattern) : undefined;
};

/** What is no date gives nothing, as does an empty one or 0. */
export const formatTime = writer("DD/MM/YYYY HH:mm");
export const formatDate = writer("DD/MM/YYYY");

/** "YYYY-MM-DD" by the phone's time zone, as calendars and keys have it: the same in every language. */
export const dayOf = (time: number): string => dayjs(time).locale("en").format("YYYY-MM-DD");

/** Of the hour, for names of files: just as plain. */
export const hourStamp = (time: number): string => dayjs(time).locale("en").format("YYYYMMDDHH");

/** The pattern of a month and its year. */
export const getFormatDateConfigByLocale = (locale: string): string =>
  ["zh-cn", "zh-tw"].includes(locale) ? "YYYY年 MMM" : "MMM YYYY";

/** Whole seconds from `amount` units after `b` to `a`: 0 or more when `a` lies at least so much later. */
export const dateComparator = (
  a: DateInput,
  b: DateInput,
  amount: number,
  unit: dayjs.ManipulateType,
): number => dayjs(a).diff(dayjs(b).add(amount, unit), "second");

export const isLeapYear = (year: number): boolean =>
  (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0;

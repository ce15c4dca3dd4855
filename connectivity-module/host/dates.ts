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

import type { otherLanguages } from "../i18n/languages";
import { host } from "./host";

type DateInput = string | number | Date | dayjs.Dayjs | null | undefined;

/** How dates are written in one language. */
interface DateForms {
  /** The language's name in the date library, which has to be imported above. */
  locale: string;
  /**
   * The text for several seconds, which the library lacks. Languages that inflect the word by the number use the symbol
   * "s".
   */
  seconds: string;
  /** What some languages say in place of "AM" and "PM": each part of the day with its first hour, the latest first. */
  partsOfDay?: readonly (readonly [number, string])[];
}

/** By the app's codes; `undefined` where the module has no texts either, so that dates are English, too. */
export const dateForms: Readonly<
  Record<"en" | keyof typeof otherLanguages, DateForms | undefined>
> = {
  en: { locale: "en", seconds: "%d seconds" },
  zh: { locale: "zh-cn", seconds: "%d 秒" },
  id: { locale: "id", seconds: "%d detik" },
  th: { locale: "th", seconds: "%d วินาที" },
  ms: { locale: "ms", seconds: "%d saat" },
  vi: { locale: "vi", seconds: "%d giây" },
  fr: undefined,
  ar: undefined,
  zh_hant: { locale: "zh-tw", seconds: "%d 秒" },
  hindi: {
    locale: "hi",
    seconds: "%d सेकंड",
    partsOfDay: [
      [20, "रात"],
      [17, "शाम"],
      [10, "दोपहर"],
      [4, "सुबह"],
      [0, "रात"],
    ],
  },
  te: {
    locale: "te",
    seconds: "%d సెకన్లు",
    partsOfDay: [
      [20, "రాత్రి"],
      [17, "సాయంత్రం"],
      [10, "మధ్యాహ్నం"],
      [4, "ఉదయం"],
      [0, "రాత్రి"],
    ],
  },
  pt: { locale: "pt-br", seconds: "%d segundos" },
  es: { locale: "es", seconds: "%d segundos" },
  bg: { locale: "bg", seconds: "%d секунди" },
  cs: { locale: "cs", seconds: "%d s" },
  hu: { locale: "hu", seconds: "%d másodperce" },
  hr: { locale: "hr", seconds: "%d s" },
  pl: { locale: "pl", seconds: "%d s" },
  ro: { locale: "ro", seconds: "%d s" },
  sk: { locale: "sk", seconds: "%d s" },
  sl: { locale: "sl", seconds: "%d s" },
  sr: { locale: "sr", seconds: "%d s" },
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
for (const forms of Object.values(dateForms)) {
  const known = forms && dayjs.Ls[forms.locale];
  if (!known) continue;
  Object.assign(known.relativeTime ?? {}, { ss: forms.seconds });
  // In place of the library's "Invalid Date".
  Object.assign(known, { invalidDate: dash });
  const { partsOfDay } = forms;
  const meridiem = (hour: number) => partsOfDay?.find(([first]) => hour >= first)?.[1] ?? "";
  if (partsOfDay) Object.assign(known, { meridiem });
}
// The day first, as everywhere else in the module.
Object.assign(dayjs.Ls["en"] ?? {}, { formats: { L: "DD/MM/YYYY" } });
Object.assign(dayjs.Ls["en"]?.relativeTime ?? {}, { s: "1 second", m: "1 minute", h: "1 hour" });

/** Follows the host's language. */
export function dateLocale(): string {
  const language = host.options?.I18n.locale ?? "en";
  const forms: Readonly<Record<string, DateForms | undefined>> = dateForms;
  return (Object.hasOwn(forms, language) && forms[language]?.locale) || "en";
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

/** Both return `undefined` for an invalid or missing date, and for 0. */
export const formatTime = writer("DD/MM/YYYY HH:mm");
export const formatDate = writer("DD/MM/YYYY");

/** "YYYY-MM-DD" by the phone's time zone, as calendars and keys have it: the same in every language. */
export const dayOf = (time: number): string => dayjs(time).locale("en").format("YYYY-MM-DD");

/** "YYYYMMDDHH" by the phone's time zone, for file names. This too is the same in every language. */
export const hourStamp = (time: number): string => dayjs(time).locale("en").format("YYYYMMDDHH");

/** The pattern of a month and its year. */
export const getFormatDateConfigByLocale = (locale: string): string =>
  ["zh-cn", "zh-tw"].includes(locale) ? "YYYY年 MMM" : "MMM YYYY";

/** The whole seconds by which `a` is later than `b` plus `amount` units. Negative if `a` is earlier. */
export const dateComparator = (
  a: DateInput,
  b: DateInput,
  amount: number,
  unit: dayjs.ManipulateType,
): number => dayjs(a).diff(dayjs(b).add(amount, unit), "second");

export const isLeapYear = (year: number): boolean =>
  (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0;

import dayjs from "dayjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import {
  calendarNames,
  dateComparator,
  dateForms,
  dateLocale,
  formatDate,
  getFormatDateConfigByLocale,
  localDate,
} from "./dates";
import { host } from "./host";
import {
  arrayRotate,
  formatNumber,
  getRPMDefaultValues,
  groupByAndSum,
  numberOptionsGenerator,
  secondsToHmsFormat,
} from "./numbers";

const speak = (locale: string) => {
  host.options = { I18n: { locale, translations: {} } };
};

beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 4, 17, 12) }));
afterEach(() => void vi.useRealTimers());

test.each([
  ["en", "en", "50 seconds ago", "5 minutes ago", "23 hours ago", "May"],
  ["fr", "en", "50 seconds ago", "5 minutes ago", "23 hours ago", "May"],
  ["zh_hant", "zh-tw", "50 秒前", "5 分鐘前", "23 小時前", "5月"],
  ["hindi", "hi", "50 सेकंड पहले", "5 मिनट पहले", "23 घंटे पहले", "मई"],
  ["pt", "pt-br", "há 50 segundos", "há 5 minutos", "há 23 horas", "mai"],
  ["pl", "pl", "50 s temu", "5 minut temu", "23 godziny temu", "maj"],
  ["hu", "hu", "50 másodperce", "5 perce", "23 órája", "máj"],
])("dates in %j", (language, locale, seconds, minutes, hours, month) => {
  speak(language);
  expect(dateLocale()).toBe(locale);
  const ago = (amount: number, unit: "second" | "minute" | "hour") =>
    localDate().subtract(amount, unit).fromNow();
  expect([ago(50, "second"), ago(5, "minute"), ago(23, "hour")]).toEqual([seconds, minutes, hours]);
  expect(calendarNames().monthNamesShort[4]).toBe(month);
  expect(calendarNames().dayNames).toHaveLength(7);
});

test("the date library has each language that dates are to speak", () => {
  const locales = Object.values(dateForms).flatMap((forms) => (forms ? [forms.locale] : []));
  expect(locales.filter((locale) => !Object.hasOwn(dayjs.Ls, locale))).toEqual([]);
});

test("every language writes months and times in its own way", () => {
  const languages =
    "en zh id th ms vi fr ar zh_hant hindi te pt es bg cs hu hr pl ro sk sl sr".split(" ");
  const march = languages.map((language) => {
    speak(language);
    return localDate(new Date(2021, 2)).format(getFormatDateConfigByLocale(dateLocale()));
  });
  expect(march.join(", ")).toBe(
    "Mar 2021, 2021年 3月, Mar 2021, มี.ค. 2021, Mac 2021, Th03 2021, Mar 2021, Mar 2021, 2021年 3月, मार्च 2021, " +
      "మార్చి 2021, mar 2021, mar 2021, мар 2021, bře 2021, márc 2021, ožu. 2021, mar 2021, Mart. 2021, mar 2021, " +
      "mar. 2021, Mar. 2021",
  );
  speak("hindi");
  expect(localDate(new Date(2021, 2, 1, 21, 5)).format("LT")).toBe("रात 9:05 बजे");
  speak("te");
  expect(localDate(new Date(2021, 2, 1, 9, 5)).format("LT")).toBe("ఉదయం 9:05");
});

test("one of each is no plural in English", () => {
  speak("en");
  const texts = (["second", "minute", "hour"] as const).map((unit) =>
    localDate().subtract(1, unit).fromNow(true),
  );
  expect(texts).toEqual(["1 second", "1 minute", "1 hour"]);
  expect([formatDate(0), formatDate(new Date(2026, 0, 2))]).toEqual([undefined, "02/01/2026"]);
  speak("en");
  expect(localDate(new Date(2026, 0, 2, 21, 5)).format("L LT")).toBe("02/01/2026 9:05 PM");
});

test("a comparison counts whole seconds beyond the distance", () => {
  const start = new Date(2026, 0, 31);
  expect(dateComparator(new Date(2026, 1, 28), start, 1, "month")).toBe(0);
  expect(dateComparator(start.getTime() + 299_999, start, 5, "minutes")).toBe(0);
  expect(dateComparator(start.getTime() + 298_999, start, 5, "minutes")).toBe(-1);
});

test.each<[unknown, unknown]>([
  [secondsToHmsFormat(3725), "01:02:05"],
  [secondsToHmsFormat("59.9"), "00:00:59"],
  [secondsToHmsFormat(360_000), "100:00:00"],
  [numberOptionsGenerator(0, 30, 10), [0, 10, 20]],
  [numberOptionsGenerator(0, 30, 10, " s"), ["0 s", "10 s", "20 s"]],
  [numberOptionsGenerator(5, 5, 1), []],
  [getRPMDefaultValues(4, 1000, 2000, 200), [1000, 1400, 1600, 2000]],
  [getRPMDefaultValues(3, 1050, 2000, 200), [1050, 1600, 2000]],
  [getRPMDefaultValues(1, 1050, 2000, 200), [1050]],
  [secondsToHmsFormat(NaN), "–"],
  [formatDate("soon"), undefined],
  [localDate(NaN).format("L"), "–"],
  [formatNumber(0), 0],
  [formatNumber(12_345), "12,345"],
  [arrayRotate([1, 2, 3], true), [3, 1, 2]],
  [arrayRotate([1, 2, 3], false), [2, 3, 1]],
])("%j", (made, wanted) => {
  expect(made).toEqual(wanted);
});

test("sums leave the records as they were", () => {
  const items = [
    { x: 1, value: 2 },
    { x: 2, value: 5 },
    { x: 1, value: 3 },
  ];
  expect(groupByAndSum(items, "x", "value")).toEqual([
    { x: 1, value: 5 },
    { x: 2, value: 5 },
  ]);
  expect(items[0]).toEqual({ x: 1, value: 2 });
});

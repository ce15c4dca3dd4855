// @vitest-environment happy-dom
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import { MonthCalendar } from "./monthCalendar";
import { daysOf, moved, titleOf } from "./months";

test.each([
  ["a leap year's February", "2024-02", 4, "2024-02-29"],
  ["another one", "2100-02", 1, "2100-02-28"],
  ["a month that begins a week", "2026-11", 0, "2026-11-30"],
])("%s", (_name, month, daysBefore, last) => {
  expect(daysOf(month)).toMatchObject({ daysBefore });
  expect(daysOf(month).days.at(-1)).toBe(last);
});

test("months follow each other over the turn of a year", () => {
  expect([moved("2026-12", 1), moved("2027-01", -1), moved("2026-11", 1)]).toEqual([
    "2027-01",
    "2026-12",
    "2026-12",
  ]);
});

test("a month's title begins with the year in Chinese", () => {
  expect([titleOf("Jan", 2027), titleOf("一月", 2027)]).toEqual(["Jan 2027", "2027年一月"]);
});

const texts = {
  months: "Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec".split(" "),
  weekdays: "Sun Mon Tue Wed Thu Fri Sat".split(" "),
  previous: "Previous",
  next: "Next",
};
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

test("arrows and days end with the first and the last day", () => {
  const onChoose = vi.fn<(day: string) => void>();
  render(
    <MonthCalendar texts={texts} firstDay="2026-11-20" lastDay="2027-01-20" onChoose={onChoose} />,
  );
  const choose = (name: string) => fireEvent.click(screen.getByRole("radio", { name }));
  press("Next");
  choose("21 Jan 2027");
  choose("20 Jan 2027");
  for (let at = 0; at < 3; at++) press("Previous");
  choose("19 Nov 2026");
  choose("20 Nov 2026");
  expect(onChoose.mock.calls).toEqual([["2027-01-20"], ["2026-11-20"]]);
});

test("a year leads to its same month, but not beyond the last day", () => {
  const onChoose = () => undefined;
  render(
    <MonthCalendar texts={texts} lastDay="2027-01-20" chosen="1987-06-05" onChoose={onChoose} />,
  );
  const chooseYear = (year: string) => fireEvent.click(screen.getByRole("radio", { name: year }));
  press("Jun 1987");
  chooseYear("1990");
  press("Jun 1990");
  chooseYear("2027");
  expect(screen.getByText("Jan 2027")).toBeTruthy();
});

test("a read-only calendar announces its marked days", () => {
  render(<MonthCalendar texts={texts} lastDay="2027-01-20" marked={new Set(["2027-01-04"])} />);
  expect(screen.getAllByRole("img").map((day) => day.getAttribute("aria-label"))).toEqual([
    "4 Jan 2027",
  ]);
});

import { nfcToolPlans } from "../../tools/nfcToolPlans";
import type { ToolJournal } from "../records";
import { ptIdOf } from "./ptIds";

const hourMs = 3_600_000;
const monthsOfClockChange = [2, 9];

/** Tightening work on five days a week, once until midnight; and the nights in which the clocks change. */
function hoursOf(date: Date): number[] {
  const weekday = date.getDay();
  if (weekday === 0) {
    const isLastOfMonth = date.getDate() > 24;
    return isLastOfMonth && monthsOfClockChange.includes(date.getMonth()) ? [0, 1, 2, 3, 4] : [];
  }
  if (weekday === 6) return [];
  return weekday === 5 ? [8, 9, 14, 23] : [8, 9, 14];
}

/** Up to yesterday, over a period that includes at least one change of the clocks. */
function hoursWorked(now: number): number[] {
  const days = Array.from({ length: 220 }, (_, at) => {
    const date = new Date(now);
    date.setHours(0, 0, 0, 0);
    date.setDate(date.getDate() - 220 + at);
    return date;
  });
  return days.flatMap((date) => hoursOf(date).map((hour) => date.getTime() + hour * hourMs));
}

const bins = (...counts: number[]) =>
  Object.fromEntries(counts.map((count, at) => [`bin${at + 1}`, count]));

const hourly: ToolJournal["hourly"] = {
  totalMotorRuntime: 4265,
  switchCycleCounter: 96,
  tighteningStatus: bins(61, 22, 4, 2, 1),
  tighteningMode: bins(2, 5, 31, 12, 20, 9, 6, 3, 1, 1),
  cutoff: bins(3, 8, 1, 0, 5, 2),
  motorPower: bins(410, 1220, 1630, 700, 250, 55),
};

/** By the tool's identity. The cloud knows nothing about the others, such as the `lurit`. */
export function seedToolJournals(now: number): Record<string, ToolJournal> {
  const hours = hoursWorked(now);
  const datetime = hours.at(-1) ?? now;
  const journals: Record<string, ToolJournal> = {
    zandorPlus: {
      hours,
      hourly,
      place: { city: "Pune", state: "Maharashtra", country: "India", datetime },
    },
    ombrelQTA: { hours, hourly, place: { state: "Selangor", country: "Malaysia", datetime } },
    ombrelQTB: { hours: hours.slice(-1), hourly },
  };
  return Object.fromEntries(
    nfcToolPlans.flatMap(({ id, number, serialNumber }) => {
      const journal = journals[id];
      return journal ? [[ptIdOf({ bareToolNumber: number, serialNumber }), journal]] : [];
    }),
  );
}

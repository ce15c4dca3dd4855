import type { CapabilityMeta, Stop } from "../../catalogue/settingChoices";
import { numberOptionsGenerator } from "../../host/numbers";

// The values that the catalogue offers for a setting.

/** The stops of a slider, the lowest first. */
export const stopsOf = (meta?: CapabilityMeta): readonly Stop[] =>
  meta && "availableValues" in meta ? meta.availableValues : [];

/** The numbers on a picker wheel. `maxValue` itself is only offered if `beyond` is above 0. */
export function numbersOf(meta?: CapabilityMeta, beyond = 0): readonly number[] {
  if (!meta || !("numberOptionsGenerator" in meta)) return [];
  const { minValue, maxValue, step } = meta.numberOptionsGenerator;
  return numberOptionsGenerator(minValue, maxValue + beyond, step);
}

/** The index of the nearest offered value, since a tool may hold a value between two of them. */
export const positionOf = (value: number, offered: readonly number[]): number => {
  const distances = offered.map((each) => Math.abs(each - value));
  return Math.max(0, distances.indexOf(Math.min(...distances)));
};

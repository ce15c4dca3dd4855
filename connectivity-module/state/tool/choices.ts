import type { CapabilityMeta, Stop } from "../../catalogue/settingChoices";
import { numberOptionsGenerator } from "../../host/numbers";

// What a setting can be set to, by what the catalogue says of it.

/** The places of a slider, the lowest first. */
export const stopsOf = (meta?: CapabilityMeta): readonly Stop[] =>
  meta && "availableValues" in meta ? meta.availableValues : [];

/** What a wheel offers: the highest number only with `beyond`. */
export function numbersOf(meta?: CapabilityMeta, beyond = 0): readonly number[] {
  if (!meta || !("numberOptionsGenerator" in meta)) return [];
  const { minValue, maxValue, step } = meta.numberOptionsGenerator;
  return numberOptionsGenerator(minValue, maxValue + beyond, step);
}

/** Where a value stands among those on offer. A tool may hold one between them. */
export const positionOf = (value: number, offered: readonly number[]): number => {
  const distances = offered.map((each) => Math.abs(each - value));
  return Math.max(0, distances.indexOf(Math.min(...distances)));
};

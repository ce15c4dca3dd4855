import { getRPMDefaultValues } from "#/connectivity-module/host/numbers";

/** What the levels of a grinder run at that nobody has changed. How fast it can be depends on how slow it can be. */
export const presetSpeeds = (count: number, slowest: number): number[] =>
  getRPMDefaultValues(count, slowest, slowest === 3400 ? 9800 : 7400, 200);

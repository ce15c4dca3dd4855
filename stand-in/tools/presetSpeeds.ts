import { getRPMDefaultValues } from "#/connectivity-module/host/numbers";

/** The default speeds of a grinder's levels. Its highest speed depends on its lowest. */
export const presetSpeeds = (count: number, slowest: number): number[] =>
  getRPMDefaultValues(count, slowest, slowest === 3400 ? 9800 : 7400, 200);

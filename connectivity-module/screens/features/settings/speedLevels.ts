import type { CapabilityMeta } from "#/connectivity-module/catalogue/settingChoices";
import { getRPMDefaultValues, numberOptionsGenerator } from "#/connectivity-module/host/numbers";
import { numbersOf } from "#/connectivity-module/state/tool/choices";

// The speeds of a grinder's levels in RPM, that of the first level first.

export const stepRpm = 200;

/** A grinder's top speed is one of two. Its slowest speed tells which. */
export const fastestOf = (slowest: number) => (slowest === 3400 ? 9800 : 7400);

/** What each level can be set to. */
export const speedsFrom = (slowest: number): readonly number[] =>
  numberOptionsGenerator(slowest, fastestOf(slowest) + 1, stepRpm);

/** How the levels run until somebody changes them. */
export const presetSpeeds = (count: number, slowest: number): readonly number[] =>
  getRPMDefaultValues(count, slowest, fastestOf(slowest), stepRpm);

/** The choices for the number of levels. Unlike in other wheels, the highest number is one of them. */
export const levelCounts = (meta?: CapabilityMeta): readonly number[] => numbersOf(meta, 1);

/**
 * Sets the speed of one level. Raising it raises the slower ones above it, lowering it lowers the faster ones below it.
 * The first level never changes.
 */
export function withSpeed(
  speeds: readonly number[],
  level: number,
  rpm: number,
): readonly number[] {
  const before = speeds[level];
  if (before === undefined) return speeds;
  return speeds.map((speed, at) => {
    if (at === level) return rpm;
    if (at > level && rpm > before) return Math.max(speed, rpm);
    if (at > 0 && at < level && rpm < before) return Math.min(speed, rpm);
    return speed;
  });
}

import { arrayRotate, numberOptionsGenerator } from "#/connectivity-module/host/numbers";
import { hard, levelH, soft } from "#/connectivity-module/state/nfc/jointTypes";

/** Stands for level H, the highest one. */
export const highest = 0;

export const levelText = (level: number): string => (level === highest ? "H" : String(level));

/** The levels in the order in which a tool steps through them: 1 to `last`, then level H. */
export const levelsUpTo = (last: number): readonly number[] =>
  arrayRotate(numberOptionsGenerator(highest, last + 1, 1), false);

/** The joint type to set along with a newly chosen level. */
export function jointTypeFor(
  level: number,
  { jointType, isHighestNumbered }: { jointType?: number; isHighestNumbered: boolean },
): number | undefined {
  if (level === highest) return isHighestNumbered ? jointType : levelH;
  return jointType === soft ? soft : hard;
}

import { arrayRotate, numberOptionsGenerator } from "#/connectivity-module/host/numbers";
import { hard, levelH, soft } from "#/connectivity-module/state/nfc/jointTypes";

/** The highest level has a letter in place of a number. */
export const highest = 0;

export const levelText = (level: number): string => (level === highest ? "H" : String(level));

/** As a tool steps through its levels, whose numbers end with `last`. */
export const levelsUpTo = (last: number): readonly number[] =>
  arrayRotate(numberOptionsGenerator(highest, last + 1, 1), false);

/** The joint type that a level is for, when it is chosen while another one is set. */
export function jointTypeFor(
  level: number,
  { jointType, isHighestNumbered }: { jointType?: number; isHighestNumbered: boolean },
): number | undefined {
  if (level === highest) return isHighestNumbered ? jointType : levelH;
  return jointType === soft ? soft : hard;
}

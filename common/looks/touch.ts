import { scaleSizeH } from "#/platform/screen";

/** The minimum height of anything pressable: a finger would miss less. */
export const fingerHeight = 44;

/** The height of something pressable: as designed, but never too low for a finger. */
export const touchHeight = (points: number) => Math.max(fingerHeight, scaleSizeH(points));

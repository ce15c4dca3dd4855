import { scaleSizeH } from "#/platform/screen";

/** Nothing to press is lower than this: a finger would miss it. */
export const fingerHeight = 44;

/** The height of something to press: as designed, but never too low for a finger. */
export const touchHeight = (points: number) => Math.max(fingerHeight, scaleSizeH(points));

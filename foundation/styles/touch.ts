import { scaleSizeH } from "../../platform/screen";

/** The height of something to press: as designed, but never too low for a finger. */
export const touchHeight = (points: number) => Math.max(44, scaleSizeH(points));

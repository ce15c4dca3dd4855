/**
 * The seconds that are left of a countdown after its next tick. Phones stop the ticks while another app is in front, such
 * as the messages with the code, so the clock counts as well. One that was set back does not prolong it.
 */
export const afterTick = (secondsLeft: number, end: number, now = Date.now()): number =>
  Math.max(0, Math.min(secondsLeft - 1, Math.round((end - now) / 1000)));

/** What the cashback withdrawals remember as long as the process lasts, and no page shows. */
export const withdrawals = {
  /** Failed ones since the last success or login. */
  failedTime: 0,
  /** The one-second countdown of the one-time code. */
  timer: 0 as ReturnType<typeof setInterval> | 0,
};

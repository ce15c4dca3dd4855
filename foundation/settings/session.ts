/** Values that last as long as the process and are not shown anywhere. */
export const session = {
  /** A forced logout is under way, so that a row of refused calls causes only one. */
  logoutByOthers: false,
  /** Failed cashback withdrawals since the last success or login. */
  failedTime: 0,
  /** The one-second countdown of the withdrawal's one-time code. */
  timer: 0 as ReturnType<typeof setInterval> | 0,
};

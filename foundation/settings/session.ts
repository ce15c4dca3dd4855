/** Values that last as long as the process and are not shown anywhere. */
export const session = {
  /** The last login has ended. Calls of it that are refused now are no news. */
  logoutByOthers: false,
  /** Failed cashback withdrawals since the last success or login. */
  failedTime: 0,
  /** The one-second countdown of the withdrawal's one-time code. */
  timer: 0 as ReturnType<typeof setInterval> | 0,
};

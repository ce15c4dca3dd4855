/** Local notifications, which the phone shows for the app itself; those of the back end are `push`. */
export interface Notifications {
  /**
   * Requests the permission to show alerts, badges and sounds, and calls the listener with the data of every
   * notification that the member taps, including the one that started the app. Returns the unsubscribe function.
   */
  configure(onOpened: (data: Record<string, unknown>) => void): () => void;
}

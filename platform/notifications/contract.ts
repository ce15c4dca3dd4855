/** Notifications that the phone itself puts up for the app; those of the back end are `push`. */
export interface Notifications {
  /**
   * Asks for the permission to show alerts, badges and sounds, and tells the data of every notification that
   * the member taps, also of the one that started the app. Returns what ends that.
   */
  configure(onOpened: (data: Record<string, unknown>) => void): () => void;
}

export interface LocalNotification {
  title: string;
  body: string;
  /** Handed back when the member taps the notification. */
  data?: Record<string, unknown>;
}

/** Notifications that the app itself puts up; those of the back end are `push`. */
export interface Notifications {
  /** Asks for the permission and makes the phone show alerts, badges and sounds. */
  configure(onOpened: (data: Record<string, unknown>) => void): () => void;
  show(notification: LocalNotification): Promise<void>;
}

export type AppStateName = "active" | "background";

/**
 * Whether the app is in front of the member. It stays so on an iPhone while a system dialog, the NFC sheet or the
 * control centre covers it; on an Android phone a system dialog counts as "background".
 */
export interface AppState {
  current(): AppStateName;
  /** Calls the listener for every change; returns the unsubscribe function. */
  watch(changed: (state: AppStateName) => void): () => void;
}

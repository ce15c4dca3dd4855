export type AppStateName = "active" | "background";

/**
 * Whether the member has the app before them. On an iPhone they still have while a question of the phone, its sheet for NFC
 * or the control centre lies over it; an Android phone's question counts as "background".
 */
export interface AppState {
  current(): AppStateName;
  /** Tells every change; returns what ends that. */
  watch(changed: (state: AppStateName) => void): () => void;
}

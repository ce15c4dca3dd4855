export type AppStateName = "active" | "background";

export interface AppState {
  current(): AppStateName;
  /** Tells every change; returns what ends that. */
  watch(changed: (state: AppStateName) => void): () => void;
}

import type { AppState, AppStateName } from "./contract";

const current = (): AppStateName =>
  typeof document !== "undefined" && document.visibilityState === "hidden"
    ? "background"
    : "active";

export const appState: AppState = {
  current,
  watch(changed) {
    const tell = () => {
      changed(current());
    };
    document.addEventListener("visibilitychange", tell);
    return () => {
      document.removeEventListener("visibilitychange", tell);
    };
  },
};

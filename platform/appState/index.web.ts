import type { AppState, AppStateName } from "./contract";

/** Tests and benchmarks run parts of the app without one. */
const page = typeof document === "undefined" ? undefined : document;

const current = (): AppStateName => (page?.visibilityState === "hidden" ? "background" : "active");

export const appState: AppState = {
  current,
  watch(changed) {
    const tell = () => {
      changed(current());
    };
    page?.addEventListener("visibilitychange", tell);
    return () => {
      page?.removeEventListener("visibilitychange", tell);
    };
  },
};

import { AppState as ReactAppState, type AppStateStatus } from "react-native";

import type { AppState, AppStateName } from "./contract";

/** An iPhone is "inactive" under whatever it lays over the app, and for a moment on the way out. */
const nameOf = (status: AppStateStatus): AppStateName =>
  status === "active" || status === "inactive" ? "active" : "background";

export const appState: AppState = {
  current: () => nameOf(ReactAppState.currentState),
  watch(changed) {
    let last = appState.current();
    const subscription = ReactAppState.addEventListener("change", (status) => {
      const state = nameOf(status);
      if (state === last) return;
      last = state;
      changed(state);
    });
    return () => {
      subscription.remove();
    };
  },
};

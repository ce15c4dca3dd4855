import { AppState as ReactAppState, type AppStateStatus } from "react-native";

import type { AppState, AppStateName } from "./contract";

/** An iPhone reports "inactive" while a system view covers the app, and for a moment when the app is left. */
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

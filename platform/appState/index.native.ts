import { AppState as ReactAppState, type AppStateStatus } from "react-native";

import type { AppState, AppStateName } from "./contract";

// Android knows no third state that a screen would treat differently.
const nameOf = (status: AppStateStatus): AppStateName =>
  status === "active" ? "active" : "background";

export const appState: AppState = {
  current: () => nameOf(ReactAppState.currentState),
  watch(changed) {
    const subscription = ReactAppState.addEventListener("change", (status) => {
      changed(nameOf(status));
    });
    return () => {
      subscription.remove();
    };
  },
};

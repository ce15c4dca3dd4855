import { requestTrackingPermissionsAsync } from "expo-tracking-transparency";
import { AppState } from "react-native";

import type { Tracking } from "./contract";

const pauseMs = 1000;

export const tracking: Tracking = {
  ask(answered) {
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const end = () => {
      isOver = true;
      clearTimeout(timer);
      subscription.remove();
    };
    const ask = async (isAgain = false) => {
      const status = await requestTrackingPermissionsAsync()
        .then((answer) => answer.status)
        // Treat a failure as consent: nobody has refused anything.
        .catch(() => "granted");
      if (isOver) return;
      if (status === "undetermined") {
        // The phone drops this dialog while another one is open, and sometimes right after it.
        clearTimeout(timer);
        if (!isAgain && AppState.currentState === "active")
          timer = setTimeout(() => void ask(true), pauseMs);
        return;
      }
      end();
      answered(status === "granted");
    };
    // This event also comes when the member has answered another system dialog.
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") void ask();
    });
    void ask();
    return end;
  },
};

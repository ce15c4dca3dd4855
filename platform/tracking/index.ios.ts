import { requestTrackingPermissionsAsync } from "expo-tracking-transparency";
import { AppState } from "react-native";

import type { Tracking } from "./contract";

export const tracking: Tracking = {
  ask(answered) {
    let isOver = false;
    const end = () => {
      isOver = true;
      subscription.remove();
    };
    const ask = async () => {
      const status = await requestTrackingPermissionsAsync()
        .then((answer) => answer.status)
        // Nobody has refused anything.
        .catch(() => "granted");
      // The phone drops this question while another one is open.
      if (isOver || status === "undetermined") return;
      end();
      answered(status === "granted");
    };
    // Also comes when the member has answered a question of the phone.
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") void ask();
    });
    void ask();
    return end;
  },
};

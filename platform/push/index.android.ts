import { registerTaskAsync } from "expo-notifications";
import { defineTask } from "expo-task-manager";

import { appState } from "../appState";
import type { Push } from "./contract";
import { messages } from "./messages";

const backgroundTask = "pushInBackground";

export const push: Push = {
  ...messages,
  onReceivedInBackground(listener) {
    defineTask(backgroundTask, async () => {
      // The phone runs this task for every message.
      if (appState.current() !== "active") listener();
    });
    registerTaskAsync(backgroundTask).catch((error: unknown) =>
      console.warn("Messages in the background go unheard.", error),
    );
  },
};

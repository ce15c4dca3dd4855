import { AppState } from "react-native";

/** The camera needs a moment to restart, and there is no event for it. */
const startMs = 2000;

/**
 * An iPhone interrupts the camera not only when the member leaves the app but also when something covers it, such as
 * the control centre or a call. An app that takes a photo then is ended.
 */
export function watchCamera(changed: (runs: boolean) => void): () => void {
  let start: ReturnType<typeof setTimeout> | undefined;
  // A camera that opens while the question for its permission closes has not been interrupted, and may still be starting.
  let wasInterrupted = false;
  const subscription = AppState.addEventListener("change", (state) => {
    clearTimeout(start);
    if (state !== "active") {
      wasInterrupted = true;
      changed(false);
    } else if (wasInterrupted) start = setTimeout(() => changed(true), startMs);
  });
  return () => {
    clearTimeout(start);
    subscription.remove();
  };
}

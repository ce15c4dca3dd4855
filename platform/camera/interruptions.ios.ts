import { AppState } from "react-native";

/** The camera needs a moment to start again, and nobody tells when it has. */
const startMs = 2000;

/**
 * An iPhone stops the camera not only when the member leaves, but under whatever it lays over the app, such as the control
 * centre or a call. It ends an app that then asks for a photo.
 */
export function watchCamera(changed: (runs: boolean) => void): () => void {
  let start: ReturnType<typeof setTimeout> | undefined;
  const subscription = AppState.addEventListener("change", (state) => {
    clearTimeout(start);
    if (state === "active") start = setTimeout(() => changed(true), startMs);
    else changed(false);
  });
  return () => {
    clearTimeout(start);
    subscription.remove();
  };
}

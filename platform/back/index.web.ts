import type { Back } from "./contract";
import { listening, pressBack } from "./listeners";

export { pressBack };

export const back: Back = {
  ...listening,
  exitApp: () => {
    // Browsers refuse to close what somebody has opened by hand.
    window.close();
    return window.closed;
  },
};

// A spare history entry for the browser's back button to consume. Chromium skips entries that were made without a touch
// or a key press, so the first touch creates it.
const arm = () => {
  if (history.state !== "spare") history.pushState("spare", "");
};

/** Listens in the capture phase: React Native's inputs stop the keys that are pressed in them. */
export function listenForBackKey(page: Document): void {
  const hear = ({ key, isComposing }: KeyboardEvent) => {
    if (key === "Escape" && !isComposing) pressBack();
  };
  page.addEventListener("keydown", hear, true);
}

if (typeof window !== "undefined") {
  window.addEventListener("pointerdown", arm, true);
  window.addEventListener("popstate", () => {
    if (pressBack()) arm();
  });
  listenForBackKey(document);
}

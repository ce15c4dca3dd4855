import type { Back } from "./contract";
import { listening, pressBack } from "./listeners";

export { pressBack };

export const back: Back = {
  ...listening,
  exitApp: () => {
    window.close();
    return true;
  },
};

// One spare history entry for the browser's own button to take away. Chromium skips entries that were made
// without a touch or a key, so the first touch makes it.
const arm = () => {
  if (history.state !== "spare") history.pushState("spare", "");
};

/** On its way down: React Native's inputs keep the keys that are pressed in them to themselves. */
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

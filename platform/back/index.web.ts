import type { Back, BackListener } from "./contract";

const nobody = () => false;
let foremost: BackListener = nobody;
let listeners: BackListener[] = [];

export const back: Back = {
  add(listener) {
    // The same function may be added twice, so each one is removed by its place, not by its name.
    const entry: BackListener = () => listener();
    listeners = [entry, ...listeners];
    return () => {
      listeners = listeners.filter((other) => other !== entry);
    };
  },
  setForemost(listener) {
    foremost = listener;
    return () => {
      foremost = nobody;
    };
  },
  exitApp: () => {
    window.close();
  },
};

/** Returns whether a listener has dealt with the key. */
export const pressBack = (): boolean => foremost() || listeners.some((consumes) => consumes());

// One spare history entry for the browser's own button to take away. Chromium skips entries that were made
// without a touch or a key, so the first touch makes it.
const arm = () => {
  if (history.state !== "spare") history.pushState("spare", "");
};

if (typeof window !== "undefined") {
  window.addEventListener("pointerdown", arm, true);
  window.addEventListener("popstate", () => {
    if (pressBack()) arm();
  });
  // On its way down: React Native's inputs keep the keys that are pressed in them to themselves.
  const hear = (event: KeyboardEvent) => {
    if (event.key === "Escape" && !event.isComposing) pressBack();
  };
  window.addEventListener("keydown", hear, true);
}

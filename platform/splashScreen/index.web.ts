import type { SplashScreen } from "./contract";

export const splashScreen: SplashScreen = {
  /** It is part of the page itself (public/index.html), which shows long before a script runs. */
  end: () => document.getElementById("start")?.remove(),
};

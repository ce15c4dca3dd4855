import type { SplashScreen } from "./contract";

/** Part of the page itself (public/index.html), which shows long before a script runs. */
const inPage = () => document.getElementById("start");

export const splashScreen: SplashScreen = {
  end: () => inPage()?.remove(),
  isOver: () => !inPage(),
};

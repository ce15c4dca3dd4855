import type { SplashScreen } from "./contract";

/** It stands in the page itself (public/index.html), which is drawn long before a script runs. */
const inPage = () => document.getElementById("start");

export const splashScreen: SplashScreen = {
  end: () => inPage()?.remove(),
  isOver: () => !inPage(),
};

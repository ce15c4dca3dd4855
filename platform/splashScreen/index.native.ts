import { hide, preventAutoHideAsync } from "expo-splash-screen";

import type { SplashScreen } from "./contract";

// Else it goes with the first thing that is drawn, and that need not be a page yet.
void preventAutoHideAsync();

let isOver = false;

export const splashScreen: SplashScreen = {
  end() {
    isOver = true;
    hide();
  },
  isOver: () => isOver,
};

import * as SplashScreen from "expo-splash-screen";

import type { StartPicture } from "./contract";

// Else it goes with the first thing that is drawn, and that need not be a page yet.
void SplashScreen.preventAutoHideAsync();

let isOver = false;

export const startPicture: StartPicture = {
  end() {
    isOver = true;
    SplashScreen.hide();
  },
  isOver: () => isOver,
};

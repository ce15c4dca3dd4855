import { hide, preventAutoHideAsync } from "expo-splash-screen";

import type { SplashScreen } from "./contract";

// By default it disappears with the first render, which need not show a page yet.
void preventAutoHideAsync();

let isOver = false;

export const splashScreen: SplashScreen = {
  end() {
    isOver = true;
    hide();
  },
  isOver: () => isOver,
};

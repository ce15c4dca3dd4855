import { hide, preventAutoHideAsync } from "expo-splash-screen";

import type { SplashScreen } from "./contract";

// By default it disappears with the first render, which need not show a page yet.
void preventAutoHideAsync();

export const splashScreen: SplashScreen = { end: hide };

import { BackHandler } from "react-native";

import type { Back } from "./contract";

export const back: Back = {
  add(listener) {
    const subscription = BackHandler.addEventListener("hardwareBackPress", listener);
    return () => {
      subscription.remove();
    };
  },
  exitApp: () => {
    BackHandler.exitApp();
  },
};

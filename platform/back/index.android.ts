import { BackHandler } from "react-native";

import type { Back, BackListener } from "./contract";

const nobody = () => false;
let foremost: BackListener = nobody;

function listen(listener: BackListener) {
  const subscription = BackHandler.addEventListener("hardwareBackPress", listener);
  return () => {
    subscription.remove();
  };
}

export const back: Back = {
  // Android calls the newest listener first, so each one has to let the foremost listener go ahead.
  add: (listener) => listen(() => foremost() || listener()),
  setForemost(listener) {
    foremost = listener;
    const end = listen(listener);
    return () => {
      foremost = nobody;
      end();
    };
  },
  exitApp: () => {
    BackHandler.exitApp();
    return true;
  },
};

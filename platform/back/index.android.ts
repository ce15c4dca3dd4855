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
  // Android asks the newest listener first, whichever that is, so each of them lets the foremost one go ahead.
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

import { hasServicesEnabledAsync } from "expo-location";

import { appState } from "../appState";
import type { Location } from "./contract";
import { current } from "./position";

export const location: Location = {
  current,
  isEnabled: hasServicesEnabledAsync,
  // The switch is in the phone's settings alone, so it can only have been turned while the member was away.
  watchEnabled: (changed) =>
    appState.watch((state) => {
      if (state !== "active") return;
      hasServicesEnabledAsync().then(changed, () => {
        // Asked again at the next return.
      });
    }),
  switchComesFirst: true,
};

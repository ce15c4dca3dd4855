import { hasServicesEnabledAsync } from "expo-location";

import { appState } from "../appState";
import type { Location } from "./contract";
import { current } from "./position";

export const location: Location = {
  current,
  isEnabled: hasServicesEnabledAsync,
  // The switch is only in the phone's settings, so it can only have changed while the member was away.
  watchEnabled: (changed) =>
    appState.watch((state) => {
      if (state !== "active") return;
      hasServicesEnabledAsync().then(changed, () => {
        // The next return to the app asks again.
      });
    }),
  switchComesFirst: true,
};

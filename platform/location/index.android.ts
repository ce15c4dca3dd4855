import { hasServicesEnabledAsync } from "expo-location";

import type { Location } from "./contract";
import { current } from "./position";

const lookEveryMs = 2000;

export const location: Location = {
  current,
  isEnabled: hasServicesEnabledAsync,
  watchEnabled(changed) {
    let known: boolean | undefined;
    // Android has no event for the switch.
    const timer = setInterval(() => {
      hasServicesEnabledAsync().then(
        (enabled) => {
          if (known !== undefined && known !== enabled) changed(enabled);
          known = enabled;
        },
        // The next interval asks again.
        () => {},
      );
    }, lookEveryMs);
    return () => {
      clearInterval(timer);
    };
  },
  switchComesFirst: false,
};

import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from "expo-network";

import type { Network } from "./contract";

const hasNone = ({ isConnected }: NetworkState) => isConnected === false;

export const network: Network = {
  watchReturn(returned) {
    let isAway: boolean | undefined;
    const subscription = addNetworkStateListener((state) => {
      // This event also comes for much else, such as a stronger signal.
      const isBack = isAway && !hasNone(state);
      isAway = hasNone(state);
      if (isBack) returned();
    });
    getNetworkStateAsync()
      .then((state) => {
        isAway ??= hasNone(state);
      })
      .catch((failure: unknown) => {
        console.warn("The phone does not say whether it has a network.", failure);
      });
    return () => {
      subscription.remove();
    };
  },
};

import { Accuracy, getCurrentPositionAsync, hasServicesEnabledAsync } from "expo-location";

import { type Location, type Position, PositionError, positionErrorCodes } from "./contract";

const lookEveryMs = 2000;

async function fix(coarse: boolean): Promise<Position> {
  try {
    const { coords, timestamp } = await getCurrentPositionAsync({
      accuracy: coarse ? Accuracy.Balanced : Accuracy.Highest,
    });
    const { latitude, longitude, accuracy } = coords;
    return { latitude, longitude, accuracy, time: timestamp };
  } catch (error) {
    const { code, message } = error as { code?: string; message: string };
    throw new PositionError(
      code === "ERR_NO_PERMISSIONS" ? positionErrorCodes.refused : positionErrorCodes.unavailable,
      message,
    );
  }
}

export const location: Location = {
  async current({ timeoutMs, coarse = false }) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const late = new Promise<never>((_, reject) => {
      timer = setTimeout(() => {
        reject(new PositionError(positionErrorCodes.timeout, "No position in time"));
      }, timeoutMs);
    });
    try {
      return await Promise.race([fix(coarse), late]);
    } finally {
      clearTimeout(timer);
    }
  },
  isEnabled: hasServicesEnabledAsync,
  watchEnabled(changed) {
    let known: boolean | undefined;
    // Android tells apps nothing when the switch is turned.
    const timer = setInterval(() => {
      hasServicesEnabledAsync().then(
        (enabled) => {
          if (known !== undefined && known !== enabled) changed(enabled);
          known = enabled;
        },
        // Asked again with the next turn.
        () => {},
      );
    }, lookEveryMs);
    return () => {
      clearInterval(timer);
    };
  },
};

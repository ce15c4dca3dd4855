import { Accuracy, getCurrentPositionAsync } from "expo-location";

import { type Location, type Position, PositionError, positionErrorCodes } from "./contract";

async function fix(coarse: boolean): Promise<Position> {
  try {
    const { coords, timestamp } = await getCurrentPositionAsync({
      accuracy: coarse ? Accuracy.Balanced : Accuracy.Highest,
      // Where only satellites may locate the phone, each request would open a system dialog. The smart tools' pages make
      // a request whenever the member returns to them, also from that dialog.
      mayShowUserSettingsDialog: false,
    });
    const { latitude, longitude, accuracy } = coords;
    return { latitude, longitude, accuracy, time: timestamp };
  } catch (error) {
    const { code = "", message } = error as { code?: string; message: string };
    const isRefused = /PERMISSION|UNAUTHORIZED/.test(code);
    throw new PositionError(
      isRefused ? positionErrorCodes.refused : positionErrorCodes.unavailable,
      message,
    );
  }
}

/** The same on both phones. */
export const current: Location["current"] = async ({ timeoutMs, coarse = false }) => {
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
};

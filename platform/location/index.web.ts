import { phone, phoneSignals } from "../standIn";
import { type Location, type Position, PositionError, positionErrorCodes } from "./contract";

const browserPosition = (timeout: number, coarse: boolean) =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, accuracy }, timestamp }) => {
        resolve({ latitude, longitude, accuracy, time: timestamp });
      },
      ({ code, message }) => {
        // The browser uses the same error codes.
        reject(new PositionError(code as PositionError["code"], message));
      },
      { enableHighAccuracy: !coarse, timeout },
    );
  });

export const location: Location = {
  async current({ timeoutMs, coarse = false }) {
    if (!phone.locationEnabled())
      throw new PositionError(positionErrorCodes.unavailable, "Location is switched off");
    return phone.position ? phone.position() : browserPosition(timeoutMs, coarse);
  },
  isEnabled: async () => phone.locationEnabled(),
  watchEnabled: (changed) => phoneSignals.locationSwitched.watch(changed),
  switchComesFirst: false,
};

import { phone, phoneSignals } from "../standIn";
import { type Location, type Position, PositionError, positionErrorCodes } from "./contract";

const browserPosition = (timeout: number) =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => {
        resolve({
          latitude: coords.latitude,
          longitude: coords.longitude,
          accuracy: coords.accuracy,
        });
      },
      ({ code, message }) => {
        // The browser's numbers are the contract's.
        reject(new PositionError(code as PositionError["code"], message));
      },
      { enableHighAccuracy: true, timeout },
    );
  });

export const location: Location = {
  async current({ timeoutMs }) {
    if (!phone.locationEnabled())
      throw new PositionError(positionErrorCodes.unavailable, "Location is switched off");
    return phone.position ? phone.position() : browserPosition(timeoutMs);
  },
  isEnabled: async () => phone.locationEnabled(),
  watchEnabled: (changed) => phoneSignals.locationSwitched.watch(changed),
};

import { BleManager } from "react-native-ble-plx";

import type { Central } from "./contract";

let manager: BleManager | undefined;

/** Created on first use, because the library contacts the phone as soon as it is created. */
export function central(): Central {
  return (manager ??= new BleManager());
}

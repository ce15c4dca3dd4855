import { BleManager } from "react-native-ble-plx";

import type { Central } from "./contract";

let manager: BleManager | undefined;

/** Made when first asked for, because the library talks to the phone as soon as it exists. */
export function central(): Central {
  return (manager ??= new BleManager());
}

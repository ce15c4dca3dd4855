export interface Device {
  /** Maker's name for the model, as people know it ("Pixel 5"). */
  model: string;
  /** Maker's own name for it ("redfin"). */
  product: string;
  brand: string;
  /** Who built it, which need not be the brand's owner. */
  maker: string;
  /** "android" */
  os: string;
  osVersion: string;
  /** Number of the system's programming interface; 31 came with Android 12. */
  apiLevel: number;
  /** Something, mostly the camera, reaches into the screen. */
  hasNotch: boolean;
  appName: string;
  /** Version of the installed app. */
  appVersion: string;
  buildNumber: string;
  /** Stays the same for this app on this phone until the app is removed. */
  uniqueId(): string;
  /** How much larger than usual the member wants texts. */
  fontScale(): number;
  /** Name of the mobile network; "" without one. */
  carrier(): Promise<string>;
  /** From 0 to 1. */
  batteryLevel(): Promise<number>;
}

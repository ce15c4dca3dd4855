export interface Device {
  /** Maker's name for the model, as people know it ("Pixel 5"). */
  model: string;
  /** Maker's own name for it ("redfin", "iPhone16,1"). */
  product: string;
  brand: string;
  /** Who built it, which need not be the brand's owner. */
  maker: string;
  /** For reports. The browser says "android": it runs the rules of the Android phone that it shows. */
  os: "android" | "ios";
  osVersion: string;
  /** Where the phone gets its apps: from Apple alone, or from Google and the makers of phones. */
  store: "appStore" | "androidStores";
  /** Something, mostly the camera, reaches into the screen. */
  hasNotch: boolean;
  appName: string;
  /** Version of the installed app. */
  appVersion: string;
  buildNumber: string;
  /** Stays the same for this app on this phone, also when it is installed anew. */
  uniqueId(): string;
  /** How much larger than usual the member wants texts. */
  fontScale(): number;
  /** Name of the mobile network; "" without one, or where the phone keeps it to itself. */
  carrier(): Promise<string>;
  /** From 0 to 1. */
  batteryLevel(): Promise<number>;
}

export interface Device {
  /** The model's marketing name ("Pixel 5"). */
  model: string;
  /** The maker's internal name for it ("redfin", "iPhone16,1"). */
  product: string;
  brand: string;
  /** The manufacturer, which need not be the owner of the brand. */
  maker: string;
  /** For reports. The browser says "android": it follows the rules of the Android phone that it shows. */
  os: "android" | "ios";
  osVersion: string;
  /** Where the phone gets its apps: from Apple only, or from Google and the phone's maker. */
  store: "appStore" | "androidStores";
  /** Something, usually the camera, cuts into the screen. */
  hasNotch: boolean;
  appName: string;
  /** Version of the installed app. */
  appVersion: string;
  buildNumber: string;
  /** Stays the same for this app on this phone, even after it is reinstalled. */
  uniqueId(): string;
  /** The text size that the member has set, relative to the default. */
  fontScale(): number;
  /** The name of the mobile network; "" without one, or where the phone does not reveal it. */
  carrier(): Promise<string>;
  /** How web views name themselves to servers; null where the phone doesn't know. */
  webUserAgent(): Promise<string | null>;
  /** From 0 to 1. */
  batteryLevel(): Promise<number>;
}

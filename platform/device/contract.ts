export interface Device {
  /** Maker's name for the model, as people know it ("Pixel 5"). */
  model: string;
  brand: string;
  /** "android" */
  os: string;
  osVersion: string;
  /** Version of the installed app. */
  appVersion: string;
  buildNumber: string;
  /** Stays the same for this app on this phone until the app is removed. */
  uniqueId(): Promise<string>;
}

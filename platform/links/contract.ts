/** Every operation resolves with whether the phone has opened something. */
export interface Links {
  /** Opens a page in the system's browser. Accepts only http and https addresses. */
  openPage(address: string): Promise<boolean>;
  dial(number: string): Promise<boolean>;
  writeMail(address: string, subject?: string): Promise<boolean>;
  /**
   * Opens a "tel:" or "mailto:" address from a page. Any other could start an app with data that the page has chosen.
   */
  handOver(address: string): Promise<boolean>;
  /**
   * Opens an address in the store app of an Android phone's maker. Only for addresses that the app builds: any other
   * could start an app with data that somebody else has chosen.
   */
  openMarket(address: string): Promise<boolean>;
  /** Opens the system's settings of this app, where permissions are changed. */
  openAppSettings(): Promise<boolean>;
  openSystemSettings(page: "bluetooth" | "location" | "nfc"): Promise<boolean>;
  /**
   * Calls the listener for links that lead into the app, beginning with the one that started it. Returns the
   * unsubscribe function.
   */
  watchIncoming(opened: (address: string) => void): () => void;
}

export const isForPhone = (address: string): boolean => /^(tel|mailto):/i.test(address);

/**
 * Addresses come from servers: anything but a web page could start another app with data that the server has chosen.
 */
export const isPage = (address: string): boolean => /^https?:\/\//i.test(address);

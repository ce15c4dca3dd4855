/** Every operation resolves with whether the phone opened something. */
export interface Links {
  /** A page in the system's browser. Takes only http and https addresses. */
  openPage(address: string): Promise<boolean>;
  dial(number: string): Promise<boolean>;
  writeMail(address: string, subject?: string): Promise<boolean>;
  /** A "tel:" or "mailto:" address out of a page. Any other could start an app with data of the page's choice. */
  handOver(address: string): Promise<boolean>;
  /** The store's page of an app. */
  openMarket(packageName: string): Promise<boolean>;
  /** The system's page of this app, where permissions are changed. */
  openAppSettings(): Promise<boolean>;
  openSystemSettings(page: "bluetooth" | "location" | "nfc"): Promise<boolean>;
  /** Links that lead into the app. The first is the one that started it; returns what ends the watch. */
  watchIncoming(opened: (address: string) => void): () => void;
}

export const isForPhone = (address: string): boolean => /^(tel|mailto):/i.test(address);

/** Addresses come from servers: anything but a web page could start another app with data of its choice. */
export const isPage = (address: string): boolean => /^https?:\/\//i.test(address);

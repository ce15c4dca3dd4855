/** A cookie as the cookie store reports it and takes it back. */
export interface StoredCookie {
  name: string;
  value: string;
  domain?: string;
  path?: string;
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
  /** Attributes that only a later version of the cookie store knows are passed through. */
  [attribute: string]: unknown;
}

/** The cookies of web views. The app's own requests carry none. */
export interface Cookies {
  /**
   * Whether cookies without an expiry date are lost when the app's process ends. Code that needs them later has to
   * store them.
   */
  readonly endWithApp: boolean;
  set(address: string, cookie: StoredCookie): Promise<void>;
  /** By cookie name. */
  get(address: string): Promise<Record<string, StoredCookie>>;
  clearAll(): Promise<void>;
}

/** A cookie as the cookie store reports it, and as it is handed back to it. */
export interface StoredCookie {
  name: string;
  value: string;
  domain?: string;
  path?: string;
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
  /** Attributes that only a later version of the cookie store knows go round unchanged. */
  [attribute: string]: unknown;
}

/** The cookies that web views send. The app's own requests carry none. */
export interface Cookies {
  /** Whether cookies that name no end are gone with the app's process. Who needs them later keeps them. */
  readonly endWithApp: boolean;
  set(address: string, cookie: StoredCookie): Promise<void>;
  /** By cookie name. */
  get(address: string): Promise<Record<string, StoredCookie>>;
  clearAll(): Promise<void>;
}

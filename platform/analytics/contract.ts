/** Passed to the service unchanged; the values come from the app's settings. */
export interface AnalyticsAccount {
  account: string;
  profile: string;
  environment: string;
}

export type AnalyticsData = Record<string, unknown>;

/** The tag-management service that counts views and events. */
export interface Analytics {
  /** Views and events from before this call are counted, too. */
  start(account: AnalyticsAccount): void;
  view(name: string, data?: AnalyticsData): void;
  event(name: string, data?: AnalyticsData): void;
}

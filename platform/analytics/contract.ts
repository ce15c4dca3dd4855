export type AnalyticsData = Record<string, unknown>;

/** Where views and events go. Without an account they are only kept for a look at them while developing. */
export interface Analytics {
  start(): void;
  view(name: string, data?: AnalyticsData): void;
  event(name: string, data?: AnalyticsData): void;
}

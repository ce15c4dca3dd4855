/** Never pass it a token, a one-time code or a whole reply: reports leave the phone. */
export interface CrashReporting {
  record(error: unknown): void;
  /** For an error that ends the app, which then has no time to send anything: `sendKept` does so at the next start. */
  recordFatal(error: unknown): void;
  sendKept(): void;
  /** A breadcrumb that the next reports list, such as the screen that was opened. */
  log(step: string): void;
  /** Added to every later report. */
  setUserId(id: string): void;
  setAttribute(name: string, value: string): void;
  /** Called for every uncaught error. Only a fatal one interrupts the member. */
  watchUncaught(caught: (error: unknown, fatal: boolean) => void): () => void;
}

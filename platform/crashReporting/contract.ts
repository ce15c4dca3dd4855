/** Never hand it a token, a one-time code or a whole reply: reports leave the phone. */
export interface CrashReporting {
  record(error: unknown): void;
  /** For an error that ends the app, which could not send anything any more: `sendKept` does so at the next start. */
  recordFatal(error: unknown): void;
  sendKept(): void;
  /** A step that the next reports list, such as the screen that was opened. */
  log(step: string): void;
  /** Written into every later report. */
  setUserId(id: string): void;
  setAttribute(name: string, value: string): void;
  /** Called for every error that nobody caught. Only a fatal one ends what the member was doing. */
  watchUncaught(caught: (error: unknown, fatal: boolean) => void): () => void;
}

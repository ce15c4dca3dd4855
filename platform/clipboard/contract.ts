export interface Clipboard {
  /** Resolves with "" when access is refused, so that no caller needs a failure path. */
  readText(): Promise<string>;
  writeText(text: string): Promise<void>;
}

export interface Clipboard {
  /** Resolves with "" when access is denied, so that callers need no error handling. */
  readText(): Promise<string>;
  writeText(text: string): Promise<void>;
}

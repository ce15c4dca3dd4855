/**
 * Encrypts single values (tokens, cookies) that are stored inside larger records. The key never leaves the
 * phone's key store; in the browser it is a key object that scripts cannot read.
 */
export interface Secrets {
  seal(text: string): Promise<string>;
  /** Rejects with `SealBrokenError` when the text was not encrypted on this phone or has been changed. */
  open(sealed: string): Promise<string>;
}

export class SealBrokenError extends Error {
  override name = "SealBrokenError";
}

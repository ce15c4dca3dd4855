/** Files in the app's own folder. */
export interface Files {
  write(name: string, content: Uint8Array | string): Promise<void>;
  readText(name: string): Promise<string | null>;
  readBytes(name: string): Promise<Uint8Array | null>;
  remove(name: string): Promise<void>;
  /** The content of any local file as base64: one from a picker, a captured view, or one in the app's own folder. */
  readBase64(uri: string): Promise<string>;
  /** The address for images, players, pickers and the share sheet; null when there is no such file. */
  uriOf(name: string): Promise<string | null>;
}

/** Files of the app's own folder. Names may hold slashes; folders come into being as needed. */
export interface Files {
  write(name: string, content: Uint8Array | string): Promise<void>;
  readText(name: string): Promise<string | null>;
  readBytes(name: string): Promise<Uint8Array | null>;
  remove(name: string): Promise<void>;
  /** Content of any local file as base64: one of a picker, a captured view, or of the app's own folder. */
  readBase64(uri: string): Promise<string>;
  /** Address for pictures, players, pickers and the share sheet; null when there is no such file. */
  uriOf(name: string): Promise<string | null>;
}

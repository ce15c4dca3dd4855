export interface PickedDocument {
  uri: string;
  name: string;
  /** In bytes. */
  size: number;
  mime: string;
}

export interface Documents {
  /** Null when the member picks nothing. `files.readBase64(uri)` returns the content. */
  choosePdf(): Promise<PickedDocument | null>;
}

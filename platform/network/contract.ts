export interface Network {
  /** Tells each time that the phone has a network again. Returns what ends that. */
  watchReturn(returned: () => void): () => void;
}

export interface Network {
  /** Calls the listener each time the phone is back online. Returns the unsubscribe function. */
  watchReturn(returned: () => void): () => void;
}

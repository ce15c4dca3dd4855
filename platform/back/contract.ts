/** Returns true when it has handled the key; older listeners are not called then. */
export type BackListener = () => boolean;

/** The phone's back key. The newest listener is called first. */
export interface Back {
  /** Returns the function that removes the listener. */
  add(listener: BackListener): () => void;
  /** Called before all other listeners, even newer ones: for whatever lies over the pages. */
  setForemost(listener: BackListener): () => void;
  /** Ends the app, as the key does when no listener handles it. False where apps may not end themselves. */
  exitApp(): boolean;
  /**
   * For phones without a back key, where pages are swiped away without calling any listener: does what the key would
   * do. Returns whether a listener has handled it.
   */
  press?: () => boolean;
}

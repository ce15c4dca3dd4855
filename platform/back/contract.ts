/** Returns true when it has dealt with the key, so that no older listener is asked. */
export type BackListener = () => boolean;

/** The phone's back key. The listener added last is asked first. */
export interface Back {
  /** Returns what removes the listener again. */
  add(listener: BackListener): () => void;
  /** The one that is asked before all others, also before those that come later: whatever lies over the pages. */
  setForemost(listener: BackListener): () => void;
  /** Ends the app, as the key does when no listener wants it. False where no app may end itself. */
  exitApp(): boolean;
  /**
   * Does what the key does, on phones that have none. There pages are swiped away, which asks no listener. Returns whether
   * one has dealt with it.
   */
  press?: () => boolean;
}

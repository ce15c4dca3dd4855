export interface Tracking {
  /**
   * Tells whether the member lets apps follow them. An iPhone asks them the first time, and waits with that while another
   * question of its own is open. Returns what ends the wait.
   */
  ask(answered: (isAllowed: boolean) => void): () => void;
}

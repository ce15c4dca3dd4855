export interface Tracking {
  /**
   * Reports whether the member allows apps to track them. An iPhone asks the first time, and only when no other system
   * dialog is open. Returns the function that stops waiting.
   */
  ask(answered: (isAllowed: boolean) => void): () => void;
}

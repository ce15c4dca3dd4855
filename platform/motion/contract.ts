export interface Motion {
  /** For `useNativeDriver`: whether animations can run outside the JavaScript thread. */
  native: boolean;
  /** Whether the system is set to reduced motion; then things appear and disappear at once. */
  reduced(): boolean;
  /** Whether carousels may advance by themselves. They must not with reduced motion, nor with a screen reader. */
  turnsByItself(): boolean;
}

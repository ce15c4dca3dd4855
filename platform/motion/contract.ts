export interface Motion {
  /** For `useNativeDriver`: whether animations can run beside the app's code. */
  native: boolean;
  /** Whether the user has asked the system for less movement; then things appear and go at once. */
  reduced(): boolean;
  /** Whether pages may turn that nobody has touched. They must not with less movement, nor under a screen reader. */
  turnsByItself(): boolean;
}

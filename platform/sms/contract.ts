export interface Sms {
  /** Opens the phone's message editor; sending stays with the member. False when the phone has none. */
  compose(numbers: readonly string[], text: string): Promise<boolean>;
}

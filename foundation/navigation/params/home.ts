/** Somebody from the phone's address book. */
export interface ReferralContact {
  displayName: string;
  /** As written there. */
  cellphone: string;
}

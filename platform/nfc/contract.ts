/** How a phone speaks to a tag: ISO 14443-3A, or ISO 15693 with its greater reach. */
export type NfcTechnology = "NfcA" | "NfcV";

/** The tag in the phone's field. */
export interface NfcTag {
  /** Its UID in hex. */
  id: string;
  /** What it can be spoken to with. */
  techTypes: readonly string[];
  type?: string;
}

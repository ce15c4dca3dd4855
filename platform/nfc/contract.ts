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

/** Why the phone's reader refused or gave up. */
export class NfcError extends Error {
  override name = "NfcError";

  constructor(
    readonly kind: "UserCancel" | "RadioDisabled" | "TransceiveError",
    override readonly cause?: unknown,
  ) {
    super(kind);
  }
}

/** The phone's NFC reader. It has one request at a time; everything that it refuses is an `NfcError`. */
export interface NfcReader {
  /** The phone itself leads the member through a tap, in a sheet that it lays over the app. */
  readonly hasSheet?: boolean;
  /** From now on tags in the field are for the app, and no longer for the system. Fails on a phone without NFC. */
  start(): Promise<void>;
  isSupported(): Promise<boolean>;
  isEnabled(): Promise<boolean>;
  /** Waits for a tag, and gives the first of the technologies that it offers, or nothing when it offers none. */
  requestTechnology(
    technologies: readonly NfcTechnology[],
    alertText?: string,
  ): Promise<NfcTechnology | undefined>;
  /** Changes the text of a request that waits. */
  setAlertText(text: string): Promise<void>;
  /** Closes the system's own sheet with a message. The request stays open. */
  invalidate(message: string): Promise<void>;
  /** The tag that the request has found. */
  getTag(): Promise<NfcTag | undefined>;
  /** Ends the request that is open at the call, never a later one. Nothing happens when none is. */
  cancelRequest(): Promise<void>;
  /** Sends a raw frame to the tag in the field, without its checksum, and gives the answer. */
  transceive(technology: NfcTechnology, frame: Uint8Array): Promise<Uint8Array>;
}

/** For phones on which the app alone tells the member what to do. */
export const withoutSheet: Pick<NfcReader, "setAlertText" | "invalidate"> = {
  setAlertText: () => Promise.resolve(),
  invalidate: () => Promise.resolve(),
};

/** The protocol between phone and tag: ISO 14443-3A, or ISO 15693 with its longer range. */
export type NfcTechnology = "NfcA" | "NfcV";

/** The tag that is held to the phone. */
export interface NfcTag {
  /** Its UID in hex. */
  id: string;
  /** The technologies that it supports. */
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

/** The phone's NFC reader, which handles one request at a time. It rejects only with `NfcError`. */
export interface NfcReader {
  /** The phone guides the member through a tap, in a system sheet over the app. */
  readonly hasSheet?: boolean;
  /** From now on the app gets the tags instead of the system. Rejects on a phone without NFC. */
  start(): Promise<void>;
  isSupported(): Promise<boolean>;
  isEnabled(): Promise<boolean>;
  /**
   * Waits for a tag, and resolves with the first of the technologies that it supports, or undefined when it supports
   * none.
   */
  requestTechnology(
    technologies: readonly NfcTechnology[],
    alertText?: string,
  ): Promise<NfcTechnology | undefined>;
  /** Changes the text in the sheet of a pending request. */
  setAlertText(text: string): Promise<void>;
  /** Closes the system sheet with a message. The request stays open. */
  invalidate(message: string): Promise<void>;
  /** The tag that the request has found. */
  getTag(): Promise<NfcTag | undefined>;
  /** Ends the request that is open at this moment, never a later one. Does nothing when there is none. */
  cancelRequest(): Promise<void>;
  /** Sends a raw frame without its checksum to the tag, and resolves with the answer. */
  transceive(technology: NfcTechnology, frame: Uint8Array): Promise<Uint8Array>;
}

/** For phones without a system sheet, where only the app tells the member what to do. */
export const withoutSheet: Pick<NfcReader, "setAlertText" | "invalidate"> = {
  setAlertText: () => Promise.resolve(),
  invalidate: () => Promise.resolve(),
};

import { NfcError } from "#/platform/nfc/contract";

import { textEnum } from "../vocabulary/textEnum";

/** What went wrong: the `message` of every error of the NFC library. */
export const NFCSDKErrorMsg = textEnum(
  "GeneralError",
  "InvalidConfiguration",
  "InvalidParameter",
  "ParsingError",
  "PowerOff",
  "RadioDisabled",
  "RequestFailed",
  "TransceiveError",
  "UnknownError",
  "UnsupportedFeature",
  "UnsupportedProtocol",
  "UnsupportedTag",
  "UnsupportedTool",
  "UserCancel",
  "WrongTag",
);
export type NFCSDKErrorMsg = keyof typeof NFCSDKErrorMsg;

export class NFCSDKErrorBase extends Error {
  override name = "NFCSDKErrorBase";
  /** The error that led to this one, or a text with details. */
  override readonly cause?: unknown;
  /** The phone's error code, if it gave one. */
  readonly code?: number;

  constructor(kind: NFCSDKErrorMsg, cause?: unknown) {
    super(kind);
    this.cause = cause;
    if (cause instanceof Error && "code" in cause && typeof cause.code === "number")
      this.code = cause.code;
  }
}

export class PTNfcSDKError extends NFCSDKErrorBase {
  override name = "PTNfcSDKError";

  /** Errors of the library stay unchanged. Those of the phone's reader keep their kind, others become general ones. */
  static from(error: unknown): NFCSDKErrorBase {
    if (error instanceof NFCSDKErrorBase) return error;
    const kind = error instanceof NfcError ? error.kind : NFCSDKErrorMsg.GeneralError;
    return new PTNfcSDKError(kind, error);
  }
}

import type { CapabilityName } from "../vocabulary/capabilities";
import { PTBleSdkError } from "../vocabulary/errors";
import { CommandType } from "../vocabulary/messageKinds";
import type { ToolMessageName } from "./toolMessage";
import { sts } from "./wire";

export const ApplicationErrorCode = sts.ApplicationErrorCode;
export type ApplicationErrorCode = sts.ApplicationErrorCode;

/** The tool has understood a request and refuses it. */
export class STSApplicationError extends PTBleSdkError {
  override name = "STSApplicationError";

  /** `errorCode` is absent when the tool gives a reason that this version does not know. */
  constructor(readonly errorCode: ApplicationErrorCode | undefined) {
    const reason = errorCode === undefined ? "unknown reason" : ApplicationErrorCode[errorCode];
    super(`The tool refused the request: ${reason}`);
  }
}

export class UnsupportedFeatureOperationError extends PTBleSdkError {
  override name = "UnsupportedFeatureOperationError";

  constructor(messageName: ToolMessageName, commandType: CommandType) {
    super(`${messageName} does not allow ${CommandType[commandType]}`);
  }
}

/**
 * Some settings can only be written together with others. Those have to be part of the write unless they were read
 * before.
 */
export class MissingRequiredCapabilityError extends PTBleSdkError {
  override name = "MissingRequiredCapabilityError";

  constructor(written: CapabilityName, missing: CapabilityName) {
    super(`${written} can only be written together with ${missing}`);
  }
}

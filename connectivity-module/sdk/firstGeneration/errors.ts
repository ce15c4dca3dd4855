import type { CapabilityName } from "../../vocabulary/capabilities";
import { PTBleSdkError } from "../../vocabulary/errors";

export class CommandNotDefinedForCapability extends PTBleSdkError {
  override name = "CommandNotDefinedForCapability";

  constructor(capability: CapabilityName) {
    super(`First-generation tools have no command for ${capability}`);
  }
}

export class CommandNotDefinedForService extends PTBleSdkError {
  override name = "CommandNotDefinedForService";

  constructor(serviceId: number | undefined) {
    super(`No command belongs to service ${serviceId}`);
  }
}

/** The capability shares its byte with others, and the value of one of those is not known yet. */
export class MissingDependentCapabilityValue extends PTBleSdkError {
  override name = "MissingDependentCapabilityValue";

  constructor(written: CapabilityName, companion: CapabilityName) {
    super(`${written} can only be written once ${companion} has been read`);
  }
}

export class CommandNotWriteableError extends PTBleSdkError {
  override name = "CommandNotWriteableError";

  constructor() {
    super("Only the tool itself changes this value");
  }
}

export class UnexpectedTypeError extends PTBleSdkError {
  override name = "UnexpectedTypeError";

  constructor(
    capability: CapabilityName,
    expected: "boolean" | "number" | "string",
    value: unknown,
  ) {
    super(`${capability} takes a ${expected}, not ${String(value)}`);
  }
}

export class UnexpectedDataLengthError extends PTBleSdkError {
  override name = "UnexpectedDataLengthError";

  constructor(expected: number, payload: Uint8Array) {
    super(`${payload.length} bytes came where ${expected} belong`);
  }
}

import type { CapabilityName } from "./capabilities";
import type { BleState } from "./tools";

/** Base class of the Bluetooth library's errors. `name` is spelt out because builds may shorten class names. */
export class PTBleSdkError extends Error {
  override name = "PTBleSdkError";
  override readonly cause?: unknown;

  constructor(message: string, cause?: unknown) {
    super(message);
    this.cause = cause;
  }
}

export class PTBleSdkTimeout extends PTBleSdkError {
  override name = "PTBleSdkTimeout";
}

export class ConnectionFailed extends PTBleSdkError {
  override name = "ConnectionFailed";

  constructor(
    readonly toolId: string,
    cause?: unknown,
  ) {
    super(`Could not connect with Tool "${toolId}"`, cause);
  }
}

export class InitError extends PTBleSdkError {
  override name = "InitError";

  constructor(message = "Error while init") {
    super(message);
  }
}

export class UnsupportedCapabilityError extends PTBleSdkError {
  override name = "UnsupportedCapabilityError";

  constructor(capability: CapabilityName, toolId: string) {
    super(`${capability} is not supported by tool "${toolId}"`);
  }
}

export class UnsupportedValueError extends PTBleSdkError {
  override name = "UnsupportedValueError";

  constructor(value: unknown) {
    super(`${String(value)} is not supported`);
  }
}

export class ToolInfoNotFoundError extends PTBleSdkError {
  override name = "ToolInfoNotFoundError";

  constructor(readonly toolId: string) {
    super(`There are no tool info linked to tool "${toolId}"`);
  }
}

export class PTBleUUIDInvalid extends PTBleSdkError {
  override name = "PTBleUUIDInvalid";

  constructor() {
    super("The given UUID is not valid.");
  }
}

export class InvalidBatteryChargingState extends PTBleSdkError {
  override name = "InvalidBatteryChargingState";

  constructor() {
    super("Battery charging state not valid");
  }
}

export class UnknownBleModuleVariant extends PTBleSdkError {
  override name = "UnknownBleModuleVariant";

  constructor(readonly variant: number | undefined) {
    super(`Unknown BLE module variant: ${variant}`);
  }
}

export class NotConnected extends PTBleSdkError {
  override name = "NotConnected";

  constructor() {
    super("Tool is not connected to a ble device");
  }
}

/** Whether the link was lost before the tool answered. */
export const isLinkLost = (error: unknown): boolean =>
  error instanceof NotConnected || (error instanceof PTBleSdkError && isLinkLost(error.cause));

export class NotAuthorized extends PTBleSdkError {
  override name = "NotAuthorized";
}

export class BTStateInvalid extends PTBleSdkError {
  override name = "BTStateInvalid";

  constructor(readonly state: BleState) {
    super(`Bluetooth Stack is in state: ${state}`);
  }
}

export class FotaFailure extends PTBleSdkError {
  override name = "FotaFailure";
}

/** Why a simulated tool refuses a write or a reset. */
export const errors = {
  invalidArguments: { code: 400, message: "Invalid arguments for this method." },
  unauthorized: {
    code: 401,
    message: "Operation is not authorized by user, please lower the restriction first.",
  },
} as const;

import type { CapabilityName } from "../vocabulary/capabilities";
import { PTBleSdkError } from "../vocabulary/errors";
import { CommandType } from "../vocabulary/messageKinds";
import type { CapabilityValue, ToolCapability } from "../vocabulary/tools";
import { recordTypes, type MessageId } from "./wire";

export type ToolMessageName =
  | "COMO_POWER_MODE_PROXY"
  | "COMO_VERSION"
  | "HCU_AFTERGLOW_DURATION"
  | "HCU_BRIGHTNESS"
  | "MOTOR_SOFTSTART_ON"
  | "NODE_MCU_DATALOG"
  | "NODE_MCU_STATUS"
  | "OSTREL"
  | "POWERTRAIN_FAVORITE_ASC_CHISEL_SETTINGS"
  | "POWERTRAIN_FAVORITE_EPC_ALL_SETTINGS"
  | "POWERTRAIN_FAVORITE_EPC_CHISEL_SETTINGS"
  | "POWERTRAIN_FAVORITE_EPC_HAMMER_LEFT_SETTINGS"
  | "POWERTRAIN_FAVORITE_EPC_HAMMER_RIGHT_SETTINGS"
  | "POWERTRAIN_IMPACT_CONTROL_SETTINGS"
  | "POWERTRAIN_MODE_OF_OPERATION"
  | "POWERTRAIN_SPEED_LEVELS_COUNT"
  | "POWERTRAIN_SPEED_LEVELS_RPM"
  | "TOOL_ACCESS_TOKEN"
  | "TOOL_COMMAND"
  | "TOOL_COMO_FOTA_CHECK"
  | "TOOL_COMO_FOTA_DOWNLOAD"
  | "TOOL_COMO_FOTA_INSTALL"
  | "TOOL_COMO_FOTA_READY"
  | "TOOL_COMO_FOTA_UPDATE_START"
  | "TOOL_CRASH_DETECTION"
  | "TOOL_CUSTOM_TARGET_PITCH_ANGLE"
  | "TOOL_ELV_REMINDER_SETTINGS"
  | "TOOL_FAVORITE_KICKBACK_HAMMER_ALL_SETTINGS"
  | "TOOL_IDENTITY_UUID"
  | "TOOL_INFO"
  | "TOOL_KICKBACK_CONTROL_SETTINGS"
  | "TOOL_LASER_CONTROL_SETTINGS"
  | "TOOL_MAINTENANCE_REMINDER_SETTINGS"
  | "TOOL_REST_REMINDER"
  | "TOOL_SESSION_PERMISSION"
  | "TOOL_VACUUM_SETTINGS"
  | "TOOL_WORKLIGHT_AFTERGLOW_DURATION"
  | "TOOL_WORKLIGHT_BRIGHTNESS";

/** Id of a message that exists only inside the phone. */
export const localMessage = -1;

/**
 * One record of a second-generation tool, and the capabilities in it. A request also takes in the tool's answer, and
 * then stays in the tool's cache, where the capabilities get their values from it.
 */
export abstract class ToolMessage {
  abstract readonly messageName: ToolMessageName;
  abstract readonly messageId: MessageId | typeof localMessage;
  readonly allowedCommandTypes: readonly CommandType[] = [CommandType.Read];
  readonly includedCapabilities: readonly CapabilityName[] = [];
  /** Must go out together with any other capability of the message: from the cache or from the same write. */
  readonly requiredCapabilities: readonly CapabilityName[] = [];
  abstract readonly value: unknown;
  private changedAt = Date.now();

  /** When the message was made or last heard from the tool. */
  get timestamp(): Date {
    return new Date(this.changedAt);
  }

  /** Messages of the same class with the same key are sent as one request. */
  get key(): string {
    return this.messageName;
  }

  isAllowedFor(commandType: CommandType): boolean {
    return this.allowedCommandTypes.includes(commandType);
  }

  encode(): Uint8Array {
    return this.recordType().encode(this.mapToSTS()).finish();
  }

  decode(bytes: Uint8Array): this {
    this.mapFromSTS(this.recordType().decode(bytes));
    this.changedAt = Date.now();
    return this;
  }

  getCapability(name: CapabilityName): ToolCapability | undefined {
    const value = this.getCapabilityValue(name);
    return value === undefined ? undefined : createCapability(name, value, this.timestamp);
  }

  /** `undefined` when the message has no value for the name. */
  abstract getCapabilityValue(name: CapabilityName): CapabilityValue | undefined;

  /**
   * Takes a value that is to be written and ignores what the message does not carry.
   * Throws `UnsupportedValueError` for a value that the tool's record cannot hold.
   */
  setCapability(_capability: ToolCapability): this {
    return this;
  }

  protected abstract mapToSTS(): object;
  protected abstract mapFromSTS(record: object): void;

  private recordType() {
    if (this.messageId === localMessage) {
      throw new PTBleSdkError(`${this.messageName} is never sent`);
    }
    return recordTypes[this.messageId];
  }
}

export function createCapability(
  name: CapabilityName,
  value: CapabilityValue | undefined,
  timestamp = new Date(),
): ToolCapability {
  return { name, value, readable: true, writeable: false, timestamp };
}

import { toHex } from "#/connectivity-module/link/hex";
import { decodeFrame } from "#/connectivity-module/messages/frame";
import { MessageId, recordTypes, sts } from "#/connectivity-module/messages/wire";
import { CommandType, MessageType } from "#/connectivity-module/vocabulary/messageKinds";

/** Describes a frame in one line, such as `Response Read HCU_BRIGHTNESS #7 {"BrightnessPercentage":70}`. */
export function explainFrame(bytes: Uint8Array): string {
  const { messageType, commandType, messageId, requestNumber, payload } = decodeFrame(bytes);
  const type = messageType === MessageType.Error ? sts.ApplicationError : recordTypes[messageId];
  const content = Object.entries(type.decode(payload)).map(([field, value]) => [
    field,
    explain(field, value),
  ]);
  const name = MessageId[messageId].replace("MESSAGE_ID_", "");
  return `${MessageType[messageType]} ${CommandType[commandType]} ${name} #${requestNumber} ${JSON.stringify(Object.fromEntries(content))}`;
}

function explain(field: string, value: unknown): unknown {
  if (field === "AccessToken") return "secret";
  if (value instanceof Uint8Array) return toHex(value);
  if (Array.isArray(value)) return value.map((each) => explain(field, each));
  return namesOf(field)?.[Number(value)] ?? value;
}

/**
 * The names for the values of a field. Its enumeration has the same name, apart from what tells it from similar fields.
 */
function namesOf(field: string): Record<number, string> | undefined {
  if (field === "ErrorCode") return sts.ApplicationErrorCode;
  const kind = field.replace(/^(Active|Session|Specific)|Setting$/g, "");
  return (sts as unknown as Record<string, Record<number, string>>)[`Sts_${kind}_t`];
}

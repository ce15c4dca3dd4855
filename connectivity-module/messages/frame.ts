import { PTBleSdkError } from "../vocabulary/errors";
import { CommandType, MessageType } from "../vocabulary/messageKinds";
import { MessageId, recordTypes, sts } from "./wire";

// Head of a frame, little-endian:
//   0 message type · 1 command type · 2-3 message id · 4-5 request number · 6-7 length of the payload
const headLength = 8;

export interface Frame {
  messageType: MessageType;
  commandType: CommandType;
  messageId: MessageId;
  /**
   * The tool repeats it in its answer. Many requests share a message id: all parts of a data log,
   * and the records of one kind of setting.
   */
  requestNumber: number;
  payload: Uint8Array;
}

export function encodeFrame(frame: Frame): Uint8Array {
  const bytes = new Uint8Array(headLength + frame.payload.length);
  const head = new DataView(bytes.buffer);
  head.setUint8(0, frame.messageType);
  head.setUint8(1, frame.commandType);
  head.setUint16(2, frame.messageId, true);
  head.setUint16(4, frame.requestNumber, true);
  head.setUint16(6, frame.payload.length, true);
  bytes.set(frame.payload, headLength);
  return bytes;
}

/** Length of the frame that `received` begins with, or `undefined` while too little of it has arrived to tell. */
export function frameLength(received: Uint8Array): number | undefined {
  if (received.length < headLength) return undefined;
  return headLength + new DataView(received.buffer, received.byteOffset).getUint16(6, true);
}

export function decodeFrame(bytes: Uint8Array): Frame {
  if (frameLength(bytes) !== bytes.length) {
    throw new PTBleSdkError(
      `Frame of ${bytes.length} bytes does not have the length that it tells`,
    );
  }
  const head = new DataView(bytes.buffer, bytes.byteOffset);
  const frame: Frame = {
    messageType: head.getUint8(0),
    commandType: head.getUint8(1),
    messageId: head.getUint16(2, true),
    requestNumber: head.getUint16(4, true),
    payload: bytes.subarray(headLength),
  };
  const { messageType, commandType, messageId } = frame;
  if (!(messageType in MessageType && commandType in CommandType && messageId in recordTypes)) {
    throw new PTBleSdkError(`Unknown message ${messageId} (${messageType}, ${commandType})`);
  }
  return frame;
}

/** One line for whoever reads a conversation, such as `Response Read HCU_BRIGHTNESS #7 {"BrightnessPercentage":70}`. */
export function explainFrame(bytes: Uint8Array): string {
  const { messageType, commandType, messageId, requestNumber, payload } = decodeFrame(bytes);
  const type = messageType === MessageType.Error ? sts.ApplicationError : recordTypes[messageId];
  const content = JSON.stringify(type.decode(payload), (field, value: unknown) =>
    field === "AccessToken" ? "secret" : value,
  );
  const name = MessageId[messageId].replace("MESSAGE_ID_", "");
  return `${MessageType[messageType]} ${CommandType[commandType]} ${name} #${requestNumber} ${content}`;
}

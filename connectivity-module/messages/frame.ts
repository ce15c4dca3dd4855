import { PTBleSdkError } from "../vocabulary/errors";
import { CommandType, MessageType } from "../vocabulary/messageKinds";
import { recordTypes, type MessageId } from "./wire";

// Head of a frame, little-endian:
//   0 message type · 1 command type · 2-3 message id · 4-5 request number · 6-7 length of the payload
const headLength = 8;

export interface Frame {
  messageType: MessageType;
  commandType: CommandType;
  messageId: MessageId;
  /**
   * The tool repeats this number in its answer. The message id can't tell requests apart: all parts of a data log have
   * the same one, and so do the records of one kind of setting.
   */
  requestNumber: number;
  payload: Uint8Array;
}

export function encodeFrame(frame: Frame): Uint8Array {
  const { messageType, commandType, messageId, requestNumber, payload } = frame;
  const bytes = new Uint8Array(headLength + payload.length);
  bytes[0] = messageType;
  bytes[1] = commandType;
  // By hand: a DataView for every frame would take longer than everything else.
  writeUint16(bytes, 2, messageId);
  writeUint16(bytes, 4, requestNumber);
  writeUint16(bytes, 6, payload.length);
  bytes.set(payload, headLength);
  return bytes;
}

/**
 * Length of the frame at the start of `received`: undefined if too few bytes have arrived to tell, 0 if they are not
 * the start of a frame.
 */
export function frameLength(received: Uint8Array): number | undefined {
  if (!((received[0] ?? 0) in MessageType && (received[1] ?? 0) in CommandType)) return 0;
  if (received.length < headLength) return undefined;
  return readUint16(received, 2) in recordTypes ? headLength + readUint16(received, 6) : 0;
}

export function decodeFrame(bytes: Uint8Array): Frame {
  const length = frameLength(bytes);
  if (length === 0) throw new PTBleSdkError(`Unknown message ${bytes.slice(0, headLength).join()}`);
  if (length !== bytes.length) {
    throw new PTBleSdkError(
      `Frame of ${bytes.length} bytes does not have the length that it tells`,
    );
  }
  return {
    messageType: bytes[0]!,
    commandType: bytes[1]!,
    messageId: readUint16(bytes, 2),
    requestNumber: readUint16(bytes, 4),
    // Copying these few bytes is ten times faster than making a view of them.
    payload: bytes.slice(headLength),
  };
}

function writeUint16(bytes: Uint8Array, at: number, value: number): void {
  bytes[at] = value & 0xff;
  bytes[at + 1] = value >> 8;
}

function readUint16(bytes: Uint8Array, at: number): number {
  return bytes[at]! | (bytes[at + 1]! << 8);
}

import { PTBleSdkError } from "../vocabulary/errors";
import type { CommandType, MessageType } from "../vocabulary/messageKinds";
import { encodeFrame } from "./frame";
import { localMessage, type ToolMessage } from "./toolMessage";

/** Puts messages into frames. One numbers the requests of all tools, so that no two under way share a number. */
export class CoMo2DataCoder {
  static readonly shared = new CoMo2DataCoder();
  private lastNumber = 0;

  /** An answer takes the number of the request that it answers; without one the frame gets a new number. */
  encode(
    messageType: MessageType,
    commandType: CommandType,
    message: ToolMessage,
    requestNumber = this.nextNumber(),
  ): Uint8Array {
    const { messageId } = message;
    if (messageId === localMessage) throw new PTBleSdkError(`${message.messageName} is never sent`);
    const payload = message.encode();
    return encodeFrame({ messageType, commandType, messageId, requestNumber, payload });
  }

  private nextNumber(): number {
    this.lastNumber = (this.lastNumber % 0xffff) + 1;
    return this.lastNumber;
  }
}

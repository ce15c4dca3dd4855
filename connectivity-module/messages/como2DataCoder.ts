import { PTBleSdkError } from "../vocabulary/errors";
import type { CommandType, MessageType } from "../vocabulary/messageKinds";
import { encodeFrame } from "./frame";
import { localMessage, type ToolMessage } from "./toolMessage";

/** Encodes messages as frames. All tools share one coder, so that no two pending requests have the same number. */
export class CoMo2DataCoder {
  static readonly shared = new CoMo2DataCoder();
  private lastNumber = 0;

  /** An answer needs the number of its request. Without `requestNumber` the frame gets a new number. */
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

import { HandlerType, ResponseDataHandler, type RequestOptions } from "../link/responseDataHandler";
import { CommandType, MessageType } from "../vocabulary/messageKinds";
import { STSApplicationError } from "./errors";
import { decodeFrame, type Frame } from "./frame";
import type { ToolMessage } from "./toolMessage";
import { sts } from "./wire";

const answerTo = (commandType: CommandType) =>
  new HandlerType(CommandType[commandType], true, true, commandType === CommandType.Read);

export const CoMo2HandlerType = {
  /** For the answer to a request of each command type. */
  allTypes: {
    [CommandType.Read]: answerTo(CommandType.Read),
    [CommandType.Write]: answerTo(CommandType.Write),
    [CommandType.Execute]: answerTo(CommandType.Execute),
    [CommandType.Notify]: answerTo(CommandType.Notify),
  },
  /** For events that the tool sends by itself. */
  Notify: new HandlerType("Notify", false, false),
  /** For events about something that was done at the tool itself, such as a reset. */
  ExecuteEvent: new HandlerType("ExecuteEvent", false, false),
};

const isAnswer = (frame: Frame, request: Frame) =>
  (frame.messageType === MessageType.Response || frame.messageType === MessageType.Error) &&
  frame.requestNumber === request.requestNumber &&
  frame.commandType === request.commandType &&
  frame.messageId === request.messageId;

/**
 * Sends a request and decodes the tool's answer into the message that `provide` returns.
 * Without `requestBytes` it waits for the tool to ask for that message.
 */
export class CoMo2ResponseDataHandler<Message extends ToolMessage> extends ResponseDataHandler {
  constructor(
    handlerType: HandlerType,
    provide: () => Message,
    onResult: (message: Message, requestNumber: number) => void,
    onError: (error: Error) => void,
    requestBytes?: Uint8Array,
    options?: RequestOptions,
  ) {
    const request = requestBytes && decodeFrame(requestBytes);
    const accepts = (bytes: Uint8Array) => {
      const frame = decodeFrame(bytes);
      if (request) return isAnswer(frame, request);
      return frame.messageType === MessageType.Request && frame.messageId === provide().messageId;
    };
    const onSuccess = (bytes: Uint8Array) => {
      let message: Message;
      const { messageType, payload, requestNumber } = decodeFrame(bytes);
      try {
        if (messageType === MessageType.Error) {
          throw new STSApplicationError(sts.ApplicationError.decode(payload).ErrorCode);
        }
        message = provide().decode(payload);
      } catch (error) {
        this.fail(error as Error);
        return;
      }
      onResult(message, requestNumber);
    };
    super(handlerType, accepts, onSuccess, onError, requestBytes, options);
  }
}

/** Hears every message of one kind that the tool sends by itself. */
export class CoMo2EventsResponseDataHandler<
  Message extends ToolMessage,
> extends ResponseDataHandler {
  constructor(
    handlerType: HandlerType,
    create: () => Message,
    subscriber: (message: Message) => void,
    onError: (error: Error) => void,
    options?: RequestOptions,
  ) {
    const { messageId } = create();
    const commandType =
      handlerType === CoMo2HandlerType.ExecuteEvent ? CommandType.Execute : CommandType.Notify;
    const accepts = (bytes: Uint8Array) => {
      const frame = decodeFrame(bytes);
      return (
        frame.messageType === MessageType.Event &&
        frame.commandType === commandType &&
        frame.messageId === messageId
      );
    };
    const onSuccess = (bytes: Uint8Array) => {
      let message: Message;
      try {
        message = create().decode(decodeFrame(bytes).payload);
      } catch (error) {
        this.fail(error as Error);
        return;
      }
      subscriber(message);
    };
    super(handlerType, accepts, onSuccess, onError, undefined, options);
  }
}

import { map, ParsingError, PrintingError } from "../kit/codec";
import { uint8, uuidv4 } from "../kit/fields";
import { anyOf } from "./members";

export enum AppUUIDCommand {
  Write = 1,
  Request = 2,
}

const command = map(uint8, {
  apply(byte): AppUUIDCommand {
    if (AppUUIDCommand[byte] === undefined) throw new ParsingError(`invalid value: ${byte}`);
    return byte;
  },
  unapply(value) {
    if (AppUUIDCommand[value] === undefined) throw new PrintingError(`invalid value: ${value}`);
    return value;
  },
});

/** Asks the tool for its UUID, or gives it one. */
export const toolIdentityUUID = anyOf({ command, size: uint8, uuid: uuidv4 });

type Body = ReturnType<typeof toolIdentityUUID.parse>[0];

export const ToolIdentityUUID = {
  members: toolIdentityUUID.members,
  isRequest: (body: Body) => body.command === AppUUIDCommand.Request,
  ofUUID: (uuid: string): Body => ({ uuid }),
};

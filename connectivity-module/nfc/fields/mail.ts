import { end, flatMap, many, map, oneOf, type ParserPrinter, zip } from "../kit/codec";
import { uint8 } from "../kit/fields";
import { byName, type Entry, entryOf } from "./entries";
import { settingCodecs } from "./features";
import { Ostrel, ostrel } from "./handshake";
import { Response, response } from "./mailResult";
import { length } from "./members";
import { MessageId } from "./messageIds";
import { toolIdentityUUID } from "./toolIdentityUUID";

// Mails between phone and tool. Each holds one or more messages. The answer to a message is another message of the same
// kind, or a result code.

const bodies = { ...settingCodecs, SYSTEM_TOOL_IDENTITY_UUID: toolIdentityUUID, OSTREL: ostrel };

type Bodies = typeof bodies;

type MailCodecs = {
  [Name in keyof Bodies]: ParserPrinter<Response | ReturnType<Bodies[Name]["parse"]>[0]>;
};

export type MailValues = {
  [Name in keyof Bodies]?: Response | ReturnType<Bodies[Name]["parse"]>[0];
};

/** The codec of each message's body. */
export const ppsM = Object.fromEntries(
  Object.entries<ParserPrinter<object>>(bodies).map(([name, body]) => [
    name,
    oneOf(response, body, Response.isResponse),
  ]),
) as MailCodecs;

export const message = entryOf(MessageId, ppsM, { called: "message", logged: "mailbox" });

export const frame = length(1)(message);

const named = byName<MailValues>(MessageId, "message");

/** Messages with a lower rank go first. The tool checks the handshake before it looks at anything else. */
const ranks = new Map<number, number>([
  [MessageId.OSTREL, -100],
  [MessageId.IMPACT_CONTROL_SETTINGS, -50],
]);
const rankOf = ([id]: Entry) => ranks.get(id) ?? 0;

export const Mail = {
  fromMessages: named.fromEntries,
  toMessages: (values: MailValues): Entry[] =>
    named.toEntries(values).sort((one, other) => rankOf(one) - rankOf(other)),
  /** The request that opens a conversation. `sn` is the session number, which tools need from protocol 2.2.0 on. */
  ostrel: (sn?: Uint8Array): MailValues => ({
    OSTREL: sn?.length === 8 ? Ostrel.ofConnectedDeviceTypeV2(sn) : Ostrel.ofConnectedDeviceType(),
  }),
};

/** A reply with fewer frames than it announces is refused: the missing one may tell of a failure. */
const frames = (count: number): ParserPrinter<Entry[]> =>
  map(zip(many(frame, count), end()), {
    apply: ([entries]) => entries,
    unapply: (entries): [Entry[], undefined] => [entries, undefined],
  });

export const mail: ParserPrinter<MailValues> = map(
  flatMap(uint8, {
    next: frames,
    split: (entries: Entry[]) => [entries.length, frames(entries.length)],
  }),
  { apply: Mail.fromMessages, unapply: Mail.toMessages },
);

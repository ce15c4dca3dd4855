import { join, map, noBytes, type ParserPrinter, ParsingError, record } from "../kit/codec";
import { numberOfBytes, uint16, uint8 } from "../kit/fields";
import { makerSettings } from "../makerSettings";
import { bes } from "./cipher";

export interface MailPayloadConfig {
  /** The caller adds and checks the checksum itself. */
  manualCrc: boolean;
  /** The caller scrambles the packets itself. */
  manualObfuscate: boolean;
  /** Milliseconds that the tool has for each answer. */
  timeout: number;
}

/** Wraps packets for the tag's mailbox, and unwraps the replies. Each conversation needs an extractor of its own. */
export interface ContentExtractor {
  readonly timeout: number;
  wrap(packet: Uint8Array): Uint8Array;
  /** Fails with a `ParsingError` when the reply was damaged or belongs to another mail. */
  extract(reply: Uint8Array): Uint8Array;
}

function checksumOf(bytes: Uint8Array): number {
  const { polynomial, initial } = makerSettings.mailChecksum;
  let sum: number = initial;
  for (const byte of bytes) {
    sum ^= byte << 8;
    for (let bit = 0; bit < 8; bit++)
      sum = (sum & 0x8000 ? (sum << 1) ^ polynomial : sum << 1) & 0xffff;
  }
  return sum;
}

const allBytes: ParserPrinter<Uint8Array> = {
  parse: (bytes) => [bytes, noBytes],
  print: (value, tail) => join(value, tail),
};

/** The last two bytes are the checksum of those before them. */
const checked: ParserPrinter<Uint8Array> = {
  parse(bytes) {
    const length = Math.max(bytes.length - 2, 0);
    const [content, end] = numberOfBytes(length).parse(bytes);
    const [sum, rest] = uint16.parse(end);
    if (sum !== checksumOf(content)) throw new ParsingError("The mail's checksum is wrong");
    return [content, rest];
  },
  print: (content, tail) => join(content, uint16.print(checksumOf(content), tail)),
};

/** Before protocol 2.2.0 a mail is the packet with its checksum. */
export function mailPayload({ manualCrc, timeout }: MailPayloadConfig): ContentExtractor {
  const payload = manualCrc ? allBytes : checked;
  return {
    timeout,
    wrap: (packet) => payload.print(packet, noBytes),
    extract: (reply) => payload.parse(reply)[0],
  };
}

/** From protocol 2.2.0 on each mail carries the session number and its own number in the session. */
export interface SessionMail {
  /** The session number, 8 bytes. */
  sn: Uint8Array;
  number: number;
  packet: Uint8Array;
}

const sessionMail: ParserPrinter<SessionMail> = record({
  sn: numberOfBytes(8),
  number: uint8,
  packet: allBytes,
});

/** XORs a packet with a mask that is different for each mail of a session. Doing it again restores the packet. */
function scramble(key: Uint8Array, { sn, number, packet }: SessionMail): Uint8Array {
  const blockKey = join(key, Uint8Array.from(makerSettings.scramblingKeyEnd));
  const masks = Array.from({ length: Math.ceil(packet.length / 16) }, (_, block) => {
    const counter = new Uint8Array(16);
    counter.set(sn);
    counter.set([number, block], 8);
    return bes.r0(blockKey, counter);
  });
  const mask = join(...masks);
  return packet.map((byte, at) => byte ^ (mask[at] ?? 0));
}

/** The format of a mail from protocol 2.2.0 on. `key` is the tool's identity, 10 bytes. */
export function sessionPayload(
  key: Uint8Array,
  { manualCrc, manualObfuscate }: Omit<MailPayloadConfig, "timeout">,
): ParserPrinter<SessionMail> {
  const toggled = (mail: SessionMail): SessionMail =>
    manualObfuscate ? mail : { ...mail, packet: scramble(key, mail) };
  const content = map(sessionMail, { apply: toggled, unapply: toggled });
  if (manualCrc) return content;
  return map(checked, {
    apply: (bytes) => content.parse(bytes)[0],
    unapply: (mail) => content.print(mail, noBytes),
  });
}

/**
 * Numbers mails and replies in turn, starting with `first`. So a late or repeated reply to an earlier mail is never
 * taken for the reply to the latest one.
 */
export function mailPayloadV2(
  sn: Uint8Array,
  key: Uint8Array,
  config: MailPayloadConfig,
  first = 0,
  stepToReply = 1,
  stepToNextMail = 1,
): ContentExtractor {
  const payload = sessionPayload(key, config);
  let next = first;
  let expected = first;
  return {
    timeout: config.timeout,
    wrap(packet) {
      const mail = payload.print({ sn, number: next, packet }, noBytes);
      expected = next + stepToReply;
      next = expected + stepToNextMail;
      return mail;
    },
    extract(reply) {
      const [mail] = payload.parse(reply);
      if (mail.number !== expected || mail.sn.some((byte, at) => byte !== sn[at]))
        throw new ParsingError("The reply belongs to another mail");
      return mail.packet;
    },
  };
}

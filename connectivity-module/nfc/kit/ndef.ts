import {
  always,
  flatMap,
  map,
  noBytes,
  type ParserPrinter,
  ParsingError,
  PrintingError,
  record,
} from "./codec";
import { ascii, numberOfBytes, prefixByte, uint32, uint8 } from "./fields";

// Formats of the NFC Forum: the blocks of type, length and value (TLV) in a tag's memory, and the NDEF message that one
// of them holds.

export enum NFCTLVType {
  Null = 0,
  LockControl = 1,
  NDEFMessage = 3,
  Terminator = 0xfe,
}

/** Pads the memory around the other blocks. */
export const nullTLV = prefixByte(NFCTLVType.Null);
export const terminatorTLV = prefixByte(NFCTLVType.Terminator);

/**
 * One byte with the length, then that many bytes. A length of 255 would mean that the real one follows in two more
 * bytes, which tools do not use.
 */
const shortBytes: ParserPrinter<Uint8Array> = flatMap(uint8, {
  next(length) {
    if (length > 254) throw new ParsingError("ndef too large, exceeds 254 bytes");
    return numberOfBytes(length);
  },
  split(bytes) {
    if (bytes.length > 254) throw new PrintingError("ndef too large, exceeds 254 bytes");
    return [bytes.length, numberOfBytes(bytes.length)];
  },
});

/** Holds the bytes of an NDEF message. */
export const ndefTLV: ParserPrinter<Uint8Array> = map(
  record({ type: prefixByte(NFCTLVType.NDEFMessage), message: shortBytes }),
  { apply: ({ message }) => message, unapply: (message) => ({ type: undefined, message }) },
);

export interface NdefRecord {
  /** How `type` is to be read; 1 for types of the NFC Forum. */
  tnf: number;
  /** "U" for an address, "T" for a text. */
  type: string;
  payload: Uint8Array;
}

const flags = { first: 0x80, last: 0x40, chunk: 0x20, short: 0x10, hasId: 0x08, tnf: 0x07 };

interface Header {
  flags: number;
  typeLength: number;
  payloadLength: number;
  idLength: number;
}

/** The flags in the first byte decide how wide the length fields are. */
const headerAfter = (first: number): ParserPrinter<Header> =>
  record({
    flags: always(first),
    typeLength: uint8,
    payloadLength: first & flags.short ? uint8 : uint32,
    idLength: first & flags.hasId ? uint8 : always(0),
  });

const header = flatMap(uint8, {
  next: headerAfter,
  split: (value) => [value.flags, headerAfter(value.flags)],
});

const contentAfter = ({ typeLength, idLength, payloadLength }: Header) =>
  record({
    type: ascii(typeLength),
    id: numberOfBytes(idLength),
    payload: numberOfBytes(payloadLength),
  });

/** An NDEF message: one record or more. It ends with the record that is marked as the last. */
export const ndef: ParserPrinter<{ records: readonly NdefRecord[] }> = {
  parse(bytes) {
    const records: NdefRecord[] = [];
    let rest = bytes;
    for (;;) {
      const [head, afterHead] = header.parse(rest);
      if (head.flags & flags.chunk) throw new ParsingError("NDEF records in pieces are not read");
      const [{ type, payload }, next] = contentAfter(head).parse(afterHead);
      records.push({ tnf: head.flags & flags.tnf, type, payload });
      rest = next;
      if (head.flags & flags.last) return [{ records }, rest];
    }
  },
  print({ records }, tail) {
    if (records.length === 0) throw new PrintingError("An NDEF message has at least one record");
    return records.reduceRight((bytes, { tnf, type, payload }, at) => {
      const head: Header = {
        flags:
          tnf |
          (at === 0 ? flags.first : 0) |
          (at === records.length - 1 ? flags.last : 0) |
          (payload.length < 256 ? flags.short : 0),
        typeLength: type.length,
        payloadLength: payload.length,
        idLength: 0,
      };
      return header.print(head, contentAfter(head).print({ type, id: noBytes, payload }, bytes));
    }, tail);
  },
};

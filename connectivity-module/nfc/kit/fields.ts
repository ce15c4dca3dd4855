import { fromHex, toHex } from "../../link/hex";
import { join, map, type ParserPrinter, ParsingError, PrintingError } from "./codec";

/** Bytes as they are. */
export const numberOfBytes = (count: number): ParserPrinter<Uint8Array> => ({
  parse(bytes) {
    if (bytes.length < count)
      throw new ParsingError(`The data ends after ${bytes.length} of ${count} bytes`);
    return [bytes.subarray(0, count), bytes.subarray(count)];
  },
  print(value, tail) {
    if (value.length !== count)
      throw new PrintingError(`${value.length} bytes in place of ${count}`);
    return join(value, tail);
  },
});

/** Big-endian. A number that does not fit is refused, because the tool would obey the truncated one. */
const integer = (width: 1 | 2 | 4, lowest: number): ParserPrinter<number> => {
  const range = 256 ** width;
  return map(numberOfBytes(width), {
    apply(bytes) {
      const unsigned = bytes.reduce((number, byte) => number * 256 + byte, 0);
      return unsigned < range + lowest ? unsigned : unsigned - range;
    },
    unapply(value) {
      if (!Number.isInteger(value) || value < lowest || value >= range + lowest)
        throw new PrintingError(`${value} does not fit into ${width} bytes`);
      return Uint8Array.from({ length: width }, (_, at) => value >> (8 * (width - 1 - at)));
    },
  });
};

export const unsignedNumber = (width: 1 | 2 | 4): ParserPrinter<number> => integer(width, 0);
export const uint8 = unsignedNumber(1);
export const uint16 = unsignedNumber(2);
export const uint32 = unsignedNumber(4);
export const int8 = integer(1, -128);

/** One byte, held as 0 or 1. Tools may send any other byte than 0 for true. */
export const bool: ParserPrinter<0 | 1> = map(uint8, {
  apply: (byte) => (byte === 0 ? 0 : 1),
  unapply(flag) {
    if (flag !== 0 && flag !== 1) throw new PrintingError(`${String(flag)} is no flag`);
    return flag;
  },
});

/** A byte that is always the same. */
export const prefixByte = (prefix: number): ParserPrinter<undefined> =>
  map(uint8, {
    apply(byte) {
      if (byte !== prefix) throw new ParsingError(`${byte} in place of ${prefix}`);
      return undefined;
    },
    unapply: () => prefix,
  });

/** A text in a field of `length` bytes. A shorter one is padded with NUL bytes. */
export const ascii = (length: number): ParserPrinter<string> =>
  map(numberOfBytes(length), {
    apply(bytes) {
      const used = bytes.indexOf(0);
      return String.fromCharCode(...(used < 0 ? bytes : bytes.subarray(0, used)));
    },
    unapply(text) {
      const codes = Array.from(text, (character) => character.charCodeAt(0));
      if (codes.length > length || codes.some((code) => code === 0 || code > 0x7f))
        throw new PrintingError(`"${text}" is no ASCII text of up to ${length} characters`);
      return Uint8Array.from({ length }, (_, at) => codes[at] ?? 0);
    },
  });

/** Refuses text that is not hex, which `fromHex` would turn into wrong bytes. */
export function hexToBytes(text: string): Uint8Array {
  if (!/^([\da-f]{2})*$/i.test(text)) throw new PrintingError("No hex text");
  return fromHex(text);
}

/** The UUID of a tool that was never given one. */
export const OMNI = "ffffffff-ffff-ffff-ffff-ffffffffffff";

/** Lower-case text with its hyphens. */
export const uuid: ParserPrinter<string> = map(numberOfBytes(16), {
  apply: (bytes) => toHex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})/, "$1-$2-$3-$4-"),
  unapply(text) {
    if (!/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i.test(text))
      throw new PrintingError(`"${text}" is no UUID`);
    return fromHex(text.replaceAll("-", ""));
  },
});

const isRandom = (text: string) => /^.{14}4.{4}[89ab]/i.test(text) || text.toLowerCase() === OMNI;

/** Accepts only random UUIDs (version 4) and `OMNI`. */
export const uuidv4: ParserPrinter<string> = map(uuid, {
  apply(text) {
    if (!isRandom(text)) throw new ParsingError(`${text} is no random UUID`);
    return text;
  },
  unapply(text) {
    if (!isRandom(text)) throw new PrintingError(`${text} is no random UUID`);
    return text;
  },
});

import { toHex } from "../../link/hex";
import {
  join,
  many,
  map,
  noBytes,
  optional,
  type ParserPrinter,
  PrintingError,
  zip,
} from "../kit/codec";
import { hexToBytes, numberOfBytes } from "../kit/fields";
import { ndef, type NdefRecord, ndefTLV, nullTLV, terminatorTLV } from "../kit/ndef";

// Memory area 1: what every phone can read from the tag, in the layout of the NFC Forum.

interface RawBasicInfoArea {
  /** The capability container: what the chip can do. */
  cc: Uint8Array;
  ndef: Uint8Array;
}

const container = numberOfBytes(4);
const nulls = many(nullTLV);
const layout = zip(container, ndefTLV, nulls, optional(terminatorTLV), nulls);

/** The padding and terminator after a message that ends at `used`. `maxSize` is the area's size, 0 for no limit. */
function fillingBehind(used: number, maxSize: number) {
  const alignment = (4 - (used % 4)) % 4;
  if (maxSize === 0) return { alignment, hasTerminator: true, trailing: 3 };
  const room = maxSize - used;
  const aligned = Math.min(alignment, room);
  const hasTerminator = room > aligned;
  return {
    alignment: aligned,
    hasTerminator,
    trailing: hasTerminator ? Math.min(3, room - aligned - 1) : 0,
  };
}

/** `fillsWithNulls` adds null bytes, as far as there is room, so that the terminator has a 4-byte block of its own. */
export const _area1 = (maxSize = 0, fillsWithNulls = false): ParserPrinter<RawBasicInfoArea> => ({
  parse(bytes) {
    const [[cc, message], rest] = layout.parse(bytes);
    return [{ cc, ndef: message }, rest];
  },
  print({ cc, ndef: message }, tail) {
    const used = container.print(cc, ndefTLV.print(message, noBytes));
    if (maxSize > 0 && maxSize < used.length)
      throw new PrintingError("max size too small for ndef area");
    const { alignment, hasTerminator, trailing } = fillingBehind(used.length, maxSize);
    const nullBytes = (count: number) => new Uint8Array(fillsWithNulls ? count : 0);
    return join(
      used,
      nullBytes(alignment),
      hasTerminator ? terminatorTLV.print(undefined, noBytes) : noBytes,
      nullBytes(trailing),
      tail,
    );
  },
});

export interface BasicInfoArea {
  /** The capability container in hex. */
  CC: string;
  records: readonly NdefRecord[];
}

export const area1 = (maxSize = 0, fillsWithNulls = false): ParserPrinter<BasicInfoArea> =>
  map(_area1(maxSize, fillsWithNulls), {
    apply: ({ cc, ndef: message }) => ({ CC: toHex(cc), ...ndef.parse(message)[0] }),
    unapply: ({ CC, records }) => ({
      cc: hexToBytes(CC),
      ndef: ndef.print({ records }, noBytes),
    }),
  });

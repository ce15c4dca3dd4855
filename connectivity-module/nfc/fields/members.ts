import {
  flatMap,
  join,
  map,
  noBytes,
  type ParserPrinter,
  ParsingError,
  PrintingError,
  record,
} from "../kit/codec";
import { uint16, uint8 } from "../kit/fields";

/** Each bit that is set stands for a member that follows. */
export const bitmask: ParserPrinter<number> = map(uint8, {
  apply(mask) {
    if (mask === 0) throw new ParsingError("bitmask shouldn't be all off");
    return mask;
  },
  unapply(mask) {
    if (mask === 0) throw new PrintingError("bitmask shouldn't be all off");
    return mask;
  },
});

type MemberCodecs<Values> = { readonly [Name in keyof Values]: ParserPrinter<Values[Name]> };

/** A bitmask, then the members whose bits are set, in the order of `codecs`. Bits without a member are ignored. */
export function anyOf<Values extends object>(
  codecs: MemberCodecs<Values>,
): ParserPrinter<Partial<Values>> & { readonly members: readonly (keyof Values & string)[] } {
  const members = Object.keys(codecs) as (keyof Values & string)[];
  const present = (mask: number): ParserPrinter<Partial<Values>> =>
    record<Values>(
      Object.fromEntries(
        members.flatMap((name, bit) => (mask & (1 << bit) ? [[name, codecs[name]]] : [])),
      ) as MemberCodecs<Values>,
    );
  const maskOf = (values: Partial<Values>) =>
    members.reduce((mask, name, bit) => (values[name] === undefined ? mask : mask | (1 << bit)), 0);
  const codec = flatMap(bitmask, {
    next: present,
    split: (values) => [maskOf(values), present(maskOf(values))],
  });
  return { ...codec, members };
}

/** Content with its length in front. The length also counts the length field itself, and `extra` more bytes. */
export const length =
  (width: 1 | 2, extra = 0) =>
  <Value>(content: ParserPrinter<Value>): ParserPrinter<Value> => {
    const prefix = width === 1 ? uint8 : uint16;
    return {
      parse(bytes) {
        const [whole, start] = prefix.parse(bytes);
        const [value, rest] = content.parse(start);
        if (start.length - rest.length !== whole - width - extra)
          throw new ParsingError("content length incorrect");
        return [value, rest];
      },
      print(value, tail) {
        const printed = content.print(value, noBytes);
        return prefix.print(width + extra + printed.length, join(printed, tail));
      },
    };
  };

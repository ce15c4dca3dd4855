import { many, map, oneOf, type ParserPrinter, record } from "../kit/codec";
import { prefixByte, uint16, uint32, uint8 } from "../kit/fields";
import type { Entry } from "./entries";

// The tool's latest failures. A slot of type 0 is empty.

export const FailureMemoryId = {
  FAILURE_MEMORY: 35,
  FAILURE_MEMORY_V2: 73,
  FAILURE_MEMORY_V3: 74,
} as const;

export interface Failure {
  type: number;
  time: number;
  /** Missing in the first version of the failure memory. */
  counter?: number;
}

/** The two older versions are stored column by column: the types of all slots, then the next field of all slots. */
const columns = <Name extends string>(
  fields: Readonly<Record<Name, ParserPrinter<number>>>,
  count: number,
): ParserPrinter<Record<Name, number>[]> => {
  const names = Object.keys(fields) as Name[];
  const lists = Object.fromEntries(
    names.map((name) => [name, many(fields[name], count)]),
  ) as Record<Name, ParserPrinter<number[]>>;
  return map(record<Record<Name, number[]>>(lists), {
    apply: (values) =>
      Array.from(
        { length: count },
        (_, slot) =>
          Object.fromEntries(names.map((name) => [name, values[name][slot]])) as Record<
            Name,
            number
          >,
      ),
    unapply: (slots) =>
      Object.fromEntries(names.map((name) => [name, slots.map((slot) => slot[name])])) as Record<
        Name,
        number[]
      >,
  });
};

const version = (id: number, slots: ParserPrinter<unknown>): ParserPrinter<Entry> =>
  map(record({ id: prefixByte(id), slots }), {
    apply: (entry): Entry => [id, entry.slots],
    unapply: ([, value]) => ({ id: undefined, slots: value }),
  });

export const failureMemoryV1 = version(
  FailureMemoryId.FAILURE_MEMORY,
  columns({ type: uint8, time: uint32 }, 16),
);
export const failureMemoryV2 = version(
  FailureMemoryId.FAILURE_MEMORY_V2,
  columns({ type: uint8, counter: uint8, time: uint32 }, 8),
);
export const failureMemoryV3 = version(
  FailureMemoryId.FAILURE_MEMORY_V3,
  many(record({ type: uint32, time: uint32, counter: uint16 }), 16),
);

const has =
  (id: number) =>
  (entry: Entry): entry is Entry =>
    entry[0] === id;

/** Whichever version the tool has. */
export const failureMemory = oneOf(
  failureMemoryV1,
  oneOf(failureMemoryV2, failureMemoryV3, has(FailureMemoryId.FAILURE_MEMORY_V2)),
  has(FailureMemoryId.FAILURE_MEMORY),
);

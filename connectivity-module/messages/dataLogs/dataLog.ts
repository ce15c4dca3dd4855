import { layouts, type DataLogName, type Entry, type Layout, type WordPart } from "./layouts";

/** `undefined`: nothing known. `null`: the tool was asked and did not deliver. */
export type LogValue = number | null | undefined;

/** Where a part lies in its word, and how long it is. */
export const bits: Readonly<Record<WordPart, readonly [shift: number, mask: number]>> = {
  L: [0, 0xffff],
  H: [16, 0xffff],
  LL: [0, 0xff],
  LH: [8, 0xff],
  HL: [16, 0xff],
  HH: [24, 0xff],
};

function valueOf(word: LogValue, { part }: Entry): LogValue {
  if (!part || word === null || word === undefined) return word;
  const [shift, mask] = bits[part];
  return (word >>> shift) & mask;
}

/** One kind of usage data, such as the running time in each speed level. */
export class DataLog {
  private readonly layout: Layout;
  values: readonly LogValue[];

  /** Takes a whole word for each entry, as the tool delivers them, and keeps the entry's part of it. */
  constructor(
    readonly logName: DataLogName,
    ...words: LogValue[]
  ) {
    this.layout = layouts[logName];
    this.values = this.layout.entries.map((entry, index) => valueOf(words[index], entry));
  }

  get unit(): Layout["unit"] {
    return this.layout.unit;
  }

  /** Without repeats: several entries can lie in the same word. */
  get addresses(): number[] {
    return [...new Set(this.layout.entries.map(({ address }) => address))];
  }

  patch(words: ReadonlyMap<number, number | undefined>): void {
    this.values = this.layout.entries.map((entry) =>
      valueOf(words.has(entry.address) ? words.get(entry.address) : null, entry),
    );
  }
}

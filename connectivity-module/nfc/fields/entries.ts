import { Logger } from "../../link/logger";
import {
  always,
  end,
  flatMap,
  many,
  map,
  type ParserPrinter,
  ParsingError,
  zip,
} from "../kit/codec";
import { uint8 } from "../kit/fields";

// Memory areas 2 to 4 and mails are lists of entries in any order. Each entry begins with an id byte; in the app, its
// value is stored under the name that belongs to the id.

export type Entry = readonly [id: number, value: unknown];

type Ids<Name extends string> = Readonly<Record<Name, number>>;

type ValueOf<Codec> = Codec extends ParserPrinter<infer Value> ? Value : never;

/** The values of the entries by name. Each entry can be missing. */
export type Named<Codecs> = { [Name in keyof Codecs]?: ValueOf<Codecs[Name]> };

export const reversed = <Name extends string>(ids: Ids<Name>): ReadonlyMap<number, Name> =>
  new Map(Object.entries<number>(ids).map(([name, id]) => [id, name as Name]));

interface EntryTexts {
  /** The word for an entry in error messages. */
  called: string;
  /** The topic under which the debug log shows each look-up of an entry. Without it, look-ups are not logged. */
  logged?: string;
}

/**
 * Reads and writes one entry. Entries do not say how long they are, so after an unknown id the next entry cannot be
 * found, and parsing fails.
 */
export function entryOf<Name extends string>(
  ids: Ids<Name>,
  codecs: Readonly<Record<Name, ParserPrinter<unknown>>>,
  { called, logged }: EntryTexts,
): ParserPrinter<Entry> {
  const names = reversed(ids);
  const entries = new Map(
    Array.from(names, ([id, name]) => [id, zip<Entry>(always(id), codecs[name])]),
  );
  const entryWith = (id: number) => {
    const entry = entries.get(id);
    if (!entry) throw new ParsingError(`${called}: ${id} not supported`);
    if (logged)
      Logger.debug(
        `Tag Lifecycle - ${logged} - pack message for message id: ${id}; message: ${names.get(id)}`,
      );
    return entry;
  };
  return flatMap(uint8, { next: entryWith, split: (entry) => [entry[0], entryWith(entry[0])] });
}

/**
 * Converts a list of entries into an object with their values by name, and back. If an id occurs twice, the later value
 * wins.
 */
export function byName<Values extends object>(ids: Ids<keyof Values & string>, called: string) {
  const names = reversed(ids);
  const idOf = new Map<string, number>(Object.entries(ids));
  const known = <Key, Found>(table: ReadonlyMap<Key, Found>, key: Key): Found => {
    const found = table.get(key);
    if (found === undefined) throw new ParsingError(`${called} ${String(key)} not supported`);
    return found;
  };
  return {
    fromEntries: (entries: readonly Entry[]) =>
      Object.fromEntries(entries.map(([id, value]) => [known(names, id), value])) as Values,
    toEntries: (values: Values): Entry[] =>
      Object.entries(values).map(([name, value]) => [known(idOf, name), value]),
  };
}

/** Entries back to back up to the end of the data. */
export const areaOf = <Values extends object>(
  entry: ParserPrinter<Entry>,
  { fromEntries, toEntries }: ReturnType<typeof byName<Values>>,
): ParserPrinter<Values> =>
  map(many(entry, { terminator: end() }), { apply: fromEntries, unapply: toEntries });

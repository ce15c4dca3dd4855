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

// The tags' memory areas and mails hold entries that begin with an id byte, in any order. Their values are held by name.

export type Entry = readonly [id: number, value: unknown];

type Ids<Name extends string> = Readonly<Record<Name, number>>;

type ValueOf<Codec> = Codec extends ParserPrinter<infer Value> ? Value : never;

/** What is held of entries with these codecs. */
export type Named<Codecs> = { [Name in keyof Codecs]?: ValueOf<Codecs[Name]> };

export const reversed = <Name extends string>(ids: Ids<Name>): ReadonlyMap<number, Name> =>
  new Map(Object.entries<number>(ids).map(([name, id]) => [id, name as Name]));

interface EntryTexts {
  /** What errors call an entry. */
  called: string;
  /** Where the debug log places its look-ups; without it they are not logged. */
  logged?: string;
}

/** One entry. Its length follows from its id, so nothing can be read behind an unknown one. */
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

/** Between entries and the record of their values. Of two entries with one id the later counts. */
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

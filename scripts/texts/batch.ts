import { rules } from "./rules";
import {
  type CheckedTable,
  type Fault,
  type TableKind,
  tableKinds,
  type Texts,
} from "./rules/rule";
import { english, keysOf } from "./tables";

/** A missing text. Its number stays the same while others are written. */
export interface Entry {
  id: string;
  of: TableKind;
  key: string;
}

/** A checksum of the key, which detects numbers that are off by a line or come from an older list. */
function letterOf(key: string): string {
  let sum = 0;
  for (const sign of key) sum = (sum * 31 + sign.charCodeAt(0)) % 9973;
  return "abcdefghjkmnpqrstuvwxyz".charAt(sum % 23);
}

const entries: Entry[] = tableKinds
  .flatMap((of) => [...english[of].keys()].map((key) => ({ of, key })))
  .map(({ of, key }, index) => ({ id: `${index + 1}${letterOf(key)}`, of, key }));

/** All texts that a language needs. */
export function entriesOf(code: string, kinds: readonly TableKind[]): Entry[] {
  return kinds.flatMap((of) => {
    const keys = new Set(keysOf(of, code));
    return entries.filter((entry) => entry.of === of && keys.has(entry.key));
  });
}

export interface Written extends Entry {
  text: string;
}

/** Parses lines of a number and a JSON string. */
export function parsed(lines: string, known: Entry[]): { texts: Written[]; refused: string[] } {
  const texts: Written[] = [];
  const refused: string[] = [];
  for (const line of lines.split("\n").map((line) => line.trim())) {
    if (line === "" || line.startsWith("#")) continue;
    const [, id = "", json = ""] = /^(\w+)\s+(".*")$/u.exec(line) ?? [];
    const entry = known.find((entry) => entry.id === id);
    const text = textIn(json);
    if (text === undefined) refused.push(`${line}\n    is no number and JSON string`);
    else if (!entry) refused.push(`${line}\n    has a number that is not in the list`);
    else if (texts.some((written) => written.id === id))
      refused.push(`${line}\n    is there twice`);
    else texts.push({ ...entry, text });
  }
  return { texts, refused };
}

function textIn(json: string): string | undefined {
  try {
    return JSON.parse(json) as string;
  } catch {
    return undefined;
  }
}

interface Sifted {
  /** Including the accepted texts. */
  table: CheckedTable;
  good: Written[];
  bad: (Written & Fault)[];
  /** Faults that the accepted texts cause in texts that were there before. */
  elsewhere: string[];
}

/**
 * Separates the texts that fit into a table from those that do not. A text may be wrong only in combination with
 * another.
 */
export function sifted(written: readonly Written[], table: CheckedTable): Sifted {
  const own = written.filter(({ of }) => of === table.of);
  const texts = new Map([...table.texts, ...own.map(({ key, text }) => [key, text] as const)]);
  const faults = newFaults(table, texts);
  const bad = own.flatMap((one) => {
    const found = faults.find(({ key }) => key === one.key);
    return found ? [{ ...one, ...found }] : [];
  });
  if (bad.length === 0) {
    const elsewhere = faults.map(({ key, fault }) => `${table.of}.${key}: ${fault}`);
    return { table: { ...table, texts }, good: own, bad, elsewhere };
  }
  const rest = sifted(
    own.filter(({ key }) => !bad.some((one) => one.key === key)),
    table,
  );
  return { ...rest, bad: [...bad, ...rest.bad] };
}

/** The faults that a table has with the new texts and not without them. */
function newFaults(table: CheckedTable, texts: Texts): Fault[] {
  const faultsOf = (all: Texts) => rules.flatMap((rule) => rule({ ...table, texts: all }));
  const old = new Set(faultsOf(table.texts).map(({ key, fault }) => `${key} ${fault}`));
  return faultsOf(texts).filter(({ key, fault }) => !old.has(`${key} ${fault}`));
}

import type { Fault, Rule } from "./rule";
import { english, keysOf, type TableKind, type Texts } from "./tables";

/** A text to be written. Its number stays while others are written. */
export interface Entry {
  id: string;
  of: TableKind;
  key: string;
}

/** Follows from the key, so that texts are refused whose numbers have slipped by a line or come from an older list. */
function letterOf(key: string): string {
  let sum = 0;
  for (const sign of key) sum = (sum * 31 + sign.charCodeAt(0)) % 9973;
  return "abcdefghjkmnpqrstuvwxyz".charAt(sum % 23);
}

const entries: Entry[] = (["app", "module"] as const)
  .flatMap((of) => [...english[of].keys()].map((key) => ({ of, key })))
  .map(({ of, key }, index) => ({ id: `${index + 1}${letterOf(key)}`, of, key }));

/** The texts that a language has to hold. */
export function entriesOf(code: string, kinds: TableKind[]): Entry[] {
  return kinds.flatMap((of) => {
    const keys = new Set(keysOf(of, code));
    return entries.filter((entry) => entry.of === of && keys.has(entry.key));
  });
}

export interface Written extends Entry {
  text: string;
}

/** Reads lines of a number and a JSON string. */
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

/** What new texts make wrong in a table that holds others already. */
export function newFaults(
  rules: readonly Rule[],
  code: string,
  of: TableKind,
  before: Texts,
  after: Texts,
): Fault[] {
  const faultsOf = (texts: Texts) =>
    rules.flatMap((rule) => rule({ code, of, texts, english: english[of] }));
  const old = new Set(faultsOf(before).map(({ key, fault }) => `${key} ${fault}`));
  return faultsOf(after).filter(({ key, fault }) => !old.has(`${key} ${fault}`));
}

import type { TranslationTable } from "#/common/text/tables";
import { written } from "#/connectivity-module/i18n/en";
import { otherLanguages as moduleLanguages } from "#/connectivity-module/i18n/languages";
import { beyondEnglish } from "#/i18n/beyondEnglish";
import { english as appEnglish } from "#/i18n/en";
import { otherLanguages as appLanguages } from "#/i18n/languages";

import { flat } from "./flat";
import { isLeftToEnglish } from "./leftToEnglish";
import type { CheckedTable, TableKind, Texts } from "./rules/rule";

/** The languages that have a table of each kind. */
export const codes: Record<TableKind, string[]> = {
  app: Object.keys(appLanguages),
  module: Object.entries(moduleLanguages).flatMap(([code, load]) => (load ? [code] : [])),
};

function merged(table: TranslationTable, more: TranslationTable): TranslationTable {
  const entries = Object.entries(more).map(([name, entry]) => [
    name,
    typeof entry === "string"
      ? entry
      : merged(table[name] as TranslationTable, entry as TranslationTable),
  ]);
  return { ...table, ...Object.fromEntries(entries) };
}

const englishTables: Record<TableKind, TranslationTable> = {
  app: merged(appEnglish, beyondEnglish),
  module: written,
};

/** The English texts, in the order of the tables. */
export const english: Record<TableKind, Texts> = {
  app: flat(englishTables.app),
  module: flat(englishTables.module),
};

/** The keys that a language needs. */
export const keysOf = (of: TableKind, code: string) =>
  [...english[of].keys()].filter((key) => !isLeftToEnglish(of, code, key));

export async function readTable(of: TableKind, code: string): Promise<CheckedTable> {
  const file = (await (of === "app"
    ? import(`../../i18n/${code}.ts`)
    : import(`../../connectivity-module/i18n/${code}.ts`))) as Record<string, TranslationTable>;
  return { code, of, texts: flat(file[code] ?? {}), english: english[of] };
}

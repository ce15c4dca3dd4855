import type { TranslationTable } from "./tables";
import { addTexts, type TextTables } from "./texts";

/** Fetches a language's texts; gives no promise where there is nothing to wait for. */
export type LoadLanguage = (code: string) => Promise<void> | undefined;

/**
 * Adds the tables of other languages to `tables` when they are asked for, each once. With a section they stand below it. A
 * table that could not be had is fetched again by the next who asks.
 */
export function languageLoader(
  tables: TextTables,
  languages: Readonly<Record<string, () => Promise<TranslationTable>>>,
  section?: string,
): LoadLanguage {
  const known = new Set<string>();
  const running = new Map<string, Promise<void>>();

  const fetchTable = async (code: string, load: () => Promise<TranslationTable>) => {
    try {
      const table = await load();
      addTexts(tables, code, section === undefined ? table : { [section]: table });
      known.add(code);
    } finally {
      running.delete(code);
    }
  };
  return (code) => {
    const load = Object.hasOwn(languages, code) ? languages[code] : undefined;
    if (!load || known.has(code)) return undefined;
    const asked = running.get(code) ?? fetchTable(code, load);
    running.set(code, asked);
    return asked;
  };
}

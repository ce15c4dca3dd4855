import type { TranslationTable } from "./tables";
import { addTexts, type TextTables } from "./texts";

/** A phone has all texts in the app. A browser fetches them, so they can be late or fail to load. */
const patienceMs = 5000;

/**
 * Loads a language's texts; returns undefined when there is nothing to wait for. Rejects when they can't be loaded or
 * take too long. Late ones are still added when they arrive.
 */
export type LoadLanguage = (code: string) => Promise<void> | undefined;

/**
 * Adds the tables of other languages to `tables` on demand, each once; with a section, below that. A table that failed
 * to load is fetched again at the next call.
 */
export function languageLoader(
  tables: TextTables,
  languages: Readonly<Record<string, (() => Promise<TranslationTable>) | undefined>>,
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
    return inTime(asked);
  };
}

async function inTime(work: Promise<void>): Promise<void> {
  let clock: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_resolve, reject) => {
    clock = setTimeout(() => reject(new Error("The texts are late.")), patienceMs);
  });
  try {
    await Promise.race([work, late]);
  } finally {
    clearTimeout(clock);
  }
}

import type { TranslationTable } from "./tables";
import { addTexts, type TextTables } from "./texts";

/** A phone has all texts with it. In a browser they can be late or stay away. */
const patienceMs = 5000;

/**
 * Fetches a language's texts; gives no promise where there is nothing to wait for. It fails when they cannot be had or are
 * late. Late ones are added all the same, once they are there.
 */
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

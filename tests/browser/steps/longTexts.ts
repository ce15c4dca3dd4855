import type { Page } from "@playwright/test";

/** The names under which files export the English texts. */
const tables = ["firstTexts", "homeTexts", "lazyTexts", "en"];

/**
 * Makes every word of the English texts a third longer, which is what most other languages need: "Point history"
 * becomes "Pointnt historyry". Call it before the app opens, on a page that no other test uses.
 */
export async function lengthenTexts(app: Page) {
  await app.addInitScript((names) => {
    type Table = Record<string, unknown>;
    type File = (...given: unknown[]) => void;
    type Define = (file: File, ...rest: unknown[]) => void;

    // Placeholders and the names of marked runs stay unchanged.
    const parts = /%\{\w+\}|\{\{\w+\}\}|<[^>]*>|(\p{L}+)/gu;
    const lengthen = (text: string) =>
      text.replace(parts, (part: string, word?: string) =>
        word ? word + word.slice(word.length - Math.round(word.length / 3)) : part,
      );
    // Several tools share the same record of texts.
    const done = new Set<unknown>();
    const lengthenAll = (table: Table) => {
      if (done.has(table)) return;
      done.add(table);
      for (const [name, entry] of Object.entries(table)) {
        if (typeof entry === "string") table[name] = lengthen(entry);
        else lengthenAll(entry as Table);
      }
    };

    // The bundle passes each module to this function, which runs it at its first import.
    let define: Define | undefined;
    Object.defineProperty(window, "__d", {
      get: () => define,
      set(defineFile: Define) {
        define = (file, ...rest) => {
          const withLongTexts: File = (...given) => {
            file(...given);
            const exported = given[5] as Record<string, Table | undefined>;
            for (const name of names) if (exported[name]) lengthenAll(exported[name]);
          };
          defineFile(withLongTexts, ...rest);
        };
      },
    });
  }, tables);
}

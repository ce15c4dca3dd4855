import type { Page } from "@playwright/test";

/** What the files export that hold the English texts. */
const tables = ["firstTexts", "homeTexts", "lazyTexts", "en"];

/**
 * Makes every word of the English texts a third longer, as most other languages need it: "Point history" reads
 * "Pointnt historyry". To be called before the app opens, on a page that no other test uses.
 */
export async function lengthenTexts(app: Page) {
  await app.addInitScript((names) => {
    type Table = Record<string, unknown>;
    type File = (...given: unknown[]) => void;
    type Define = (file: File, ...rest: unknown[]) => void;

    // Placeholders and marked runs keep their names.
    const parts = /%\{\w+\}|\{\{\w+\}\}|<[^>]*>|(\p{L}+)/gu;
    const lengthen = (text: string) =>
      text.replace(parts, (part: string, word?: string) =>
        word ? word + word.slice(word.length - Math.round(word.length / 3)) : part,
      );
    // Tools share records of texts.
    const done = new Set<unknown>();
    const lengthenAll = (table: Table) => {
      if (done.has(table)) return;
      done.add(table);
      for (const [name, entry] of Object.entries(table)) {
        if (typeof entry === "string") table[name] = lengthen(entry);
        else lengthenAll(entry as Table);
      }
    };

    // The bundle hands each of its files to this function, and runs it when it is first imported.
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

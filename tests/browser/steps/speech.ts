import type { Page } from "@playwright/test";

import { flat } from "#/scripts/texts/flat";

const texts = (app: Page) =>
  app.evaluate(async () => {
    const { parameters } = await window.desk.toolsEnvironment();
    if (!parameters.I18n) throw new Error("The app has not handed over its texts.");
    const { locale, translations } = parameters.I18n;
    const shown: string[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const { parentElement, textContent } = walker.currentNode;
      const isShown = parentElement?.checkVisibility({ opacityProperty: true });
      if (isShown && textContent) shown.push(textContent.trim());
    }
    for (const named of document.querySelectorAll("[aria-label]"))
      if (named.checkVisibility({ opacityProperty: true })) shown.push(named.ariaLabel!.trim());
    return { shown, english: translations["en"] ?? {}, own: translations[locale] };
  });

/** The texts, and the names that only screen readers say, that are missing, or in English although the app's language has a translation. */
export async function wrongTexts(app: Page): Promise<string[]> {
  const { shown, english, own } = await texts(app);
  if (!own) return ["The language has no table."];
  const renderings = flat(own);
  /** The possible translations of an English text: several if it appears under several keys. */
  const wanted = new Map<string, string[]>();
  for (const [key, entry] of flat(english)) {
    const text = entry.trim();
    wanted.set(text, [...(wanted.get(text) ?? []), (renderings.get(key) ?? text).trim()]);
  }
  return shown.filter(
    (text) => text.includes("[missing text") || wanted.get(text)?.includes(text) === false,
  );
}

import { makeRoomFor } from "../../common/looks/tallLetters";
import { languageLoader } from "../../common/text/languageLoader";
import { ConnectivityModule } from "../../connectivity-module";
import { otherLanguages } from "../../i18n/languages";
import { locale } from "../../platform/locale";
import { I18n } from "./I18n";
import { tagOf } from "./languageTags";

/** A phone has all texts with it. In a browser they can be late or stay away. */
const patienceMs = 5000;

const loadOwnTexts = languageLoader(I18n, otherLanguages);

/**
 * Fetches all that the app needs to speak a language, the tools' part included once that is there. It fails when
 * something of it cannot be had or comes too late; without a promise there is nothing to wait for.
 */
export function loadLanguage(code: string): Promise<void> | undefined {
  const texts = [loadOwnTexts(code), ConnectivityModule.loadLanguage(code)].filter(
    (load) => load !== undefined,
  );
  return texts.length > 0 ? inTime(Promise.all(texts)) : undefined;
}

async function inTime(work: Promise<unknown>): Promise<void> {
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

/** Whatever is drawn from now on is in this language. Its texts have to be there: see `loadLanguage`. */
export function speak(code: string): void {
  const tag = tagOf(code);
  I18n.locale = code;
  locale.speak(tag);
  makeRoomFor(tag);
}

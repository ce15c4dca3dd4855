import type { TranslationOf } from "../../common/text/tables";
import type { ModuleEnglish } from "./en";

/** The table of a language beside English. */
export type ModuleLanguage = TranslationOf<ModuleEnglish>;

/** The languages beside English, by the host's codes, each behind an `import()` of its own. */
export const otherLanguages: Readonly<Record<string, () => Promise<ModuleLanguage>>> = {};

import type { TranslationOf } from "#/common/text/tables";

import type { beyondEnglish } from "../beyondEnglish";
import type { firstTexts } from "./firstTexts";
import type { homeTexts } from "./homeTexts";
import type { lazyTexts } from "./lazyTexts";

/** The reference table: it holds every key that a screen names, and stands in for what another language lacks. */
export interface English
  extends Readonly<typeof firstTexts>, Readonly<typeof homeTexts>, Readonly<typeof lazyTexts> {}

/** The table of a language beside English. */
export type Language = TranslationOf<English & typeof beyondEnglish>;

import type { firstTexts } from "./firstTexts";
import type { homeTexts } from "./homeTexts";
import type { laterTexts } from "./laterTexts";

/** The reference table: it holds every key that a screen names, and stands in for what another language lacks. */
export interface English
  extends Readonly<typeof firstTexts>, Readonly<typeof homeTexts>, Readonly<typeof laterTexts> {}

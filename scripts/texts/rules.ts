import { placeholders } from "./placeholders";
import type { Rule } from "./rule";

/** All that every text has to keep. The tables' test and `fill` both go by this list. */
export const rules: readonly Rule[] = [placeholders];

import { distinct } from "./distinct";
import { joins } from "./joins";
import { marks } from "./marks";
import { placeholders } from "./placeholders";
import type { Rule } from "./rule";
import { words } from "./words";

/** All that every text has to keep. The tables' test and `fill` both go by this list. */
export const rules: readonly Rule[] = [placeholders, marks, words, joins, distinct];

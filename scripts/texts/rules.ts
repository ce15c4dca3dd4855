import { distinct } from "./distinct";
import { joins } from "./joins";
import { knownKeys, wholeRecords } from "./keys";
import { chineseForms, letters } from "./letters";
import { marks } from "./marks";
import { placeholders } from "./placeholders";
import type { Rule } from "./rule";
import { words } from "./words";

/** All that every text has to keep. The tables' test and `fill` both go by this list. */
export const rules: readonly Rule[] = [
  knownKeys,
  wholeRecords,
  placeholders,
  marks,
  letters,
  chineseForms,
  words,
  joins,
  distinct,
];

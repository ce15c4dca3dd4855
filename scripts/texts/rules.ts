import { distinct } from "./rules/distinct";
import { joins } from "./rules/joins";
import { knownKeys, wholeRecords } from "./rules/keys";
import { chineseForms, letters } from "./rules/letters";
import { marks } from "./rules/marks";
import { placeholders } from "./rules/placeholders";
import type { Rule } from "./rules/rule";
import { words } from "./rules/words";

/** The rules for every text, used by both the tables' test and `fill`. */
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

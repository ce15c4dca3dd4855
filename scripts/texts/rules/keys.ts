import { isLeftToEnglish } from "../leftToEnglish";
import type { Rule, Texts } from "./rule";

/** A table holds nothing that its members are to read in English, and no key of its own. */
export const knownKeys: Rule = ({ code, of, texts, english }) =>
  [...texts.keys()].flatMap((key) => {
    if (!english.has(key)) return [{ key, fault: "is no key of the English table" }];
    return isLeftToEnglish(of, code, key) ? [{ key, fault: "is left to English" }] : [];
  });

/** Screens take what a table holds of these records, and nothing from English. */
const readWhole = [
  "chinaWallet.rewardChannel",
  "chinaWallet.statusDict",
  "chinaWallet.types",
  "pointDetail.types",
  "userRegistration.user_desc",
  "withdraw.types",
];

/** The list, the plural or the record that is there whole or not at all. */
export function wholeOf(key: string, english: Texts): string | undefined {
  const parent = key.slice(0, key.lastIndexOf("."));
  const whole = english.has(`${parent}.0`) || english.has(`${parent}.other`);
  return whole || readWhole.includes(parent) ? parent : undefined;
}

export const wholeRecords: Rule = ({ code, of, texts, english }) => {
  const begun = new Set([...texts.keys()].map((key) => wholeOf(key, english)));
  const lacking = [...english.keys()].filter(
    (key) => !texts.has(key) && begun.has(wholeOf(key, english)) && !isLeftToEnglish(of, code, key),
  );
  return [...texts.keys()].flatMap((key) => {
    const record = wholeOf(key, english);
    const missing = lacking.find((other) => record && wholeOf(other, english) === record);
    return missing ? [{ key, fault: `needs ${missing} beside it` }] : [];
  });
};

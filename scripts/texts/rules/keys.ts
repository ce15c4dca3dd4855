import { isLeftToEnglish } from "../leftToEnglish";
import type { Rule, Texts } from "./rule";

/** A table must omit the texts that members read in English, and have no keys that English lacks. */
export const knownKeys: Rule = ({ code, of, texts, english }) =>
  [...texts.keys()].flatMap((key) => {
    if (!english.has(key)) return [{ key, fault: "is no key of the English table" }];
    return isLeftToEnglish(of, code, key) ? [{ key, fault: "is left to English" }] : [];
  });

/** Screens read these records as a whole, without English for missing entries. */
const readWhole = [
  "chinaWallet.rewardChannel",
  "chinaWallet.statusDict",
  "chinaWallet.types",
  "pointDetail.types",
  "userRegistration.user_desc",
  "withdraw.types",
];

/** The list, plural or record that must be either complete or missing. */
function wholeOf(key: string, english: Texts): string | undefined {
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

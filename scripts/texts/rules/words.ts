import { sentencesIn } from "../sentences";
import type { CheckedTable, Fault, Rule, Texts } from "./rule";

/** Words that a text must or must not contain for its screen to work. */
const wordings: Readonly<Record<string, readonly [isRight: RegExp, fault: string]>> = {
  "fullService.battery.snText": [/[^.。．｡।۔]$/, "ends with a full stop, which the screen sets"],
  "toolDetail.jawsCheckingReminder.rivets": [/^\P{Nd}*$/u, "has a digit, which pickers read"],
  "toolDetail.electronicAngleDetection.durationUnit": [/^°$/, "is not °, which pickers read"],
};

const wrongWordings = (texts: Texts): Fault[] =>
  Object.entries(wordings).flatMap(([key, [isRight, fault]]) => {
    const text = texts.get(key);
    return text === undefined || isRight.test(text) ? [] : [{ key, fault }];
  });

/** Screens add a colon after these. */
const labelsIn = ({ of, code }: CheckedTable) =>
  sentencesIn(of, code).flatMap((sentence) =>
    [...sentence.matchAll(/\{([^}]+)\}:/g)].map(([, key = ""]) => key),
  );

const doubledColons = (table: CheckedTable): Fault[] =>
  labelsIn(table).flatMap((key) =>
    /[:：]\s*$/.test(table.texts.get(key) ?? "")
      ? [{ key, fault: "ends with a colon, which the screen sets" }]
      : [],
  );

/** Screens search one text for the words of another, to make them a link. */
const linkedWords = [
  { words: "wallet.cashbackLegalContent", within: "wallet.cashbackLegal" },
  { words: "wallet.cashbackLegalContent", within: "wallet.text7" },
  { words: "message.here", within: "registration.seller_select_notfound_tips_line2" },
];

const lostLinks = (texts: Texts): Fault[] =>
  linkedWords.flatMap(({ words, within }) => {
    const link = texts.get(words);
    const text = texts.get(within)?.replace("%{here}", () => link ?? "");
    if (!link || text === undefined) return [];
    const times = text.split(link).length - 1;
    return times === 1
      ? []
      : [{ key: within, fault: `has the words of ${words} ${times} times, not once` }];
  });

export const words: Rule = (table) => [
  ...wrongWordings(table.texts),
  ...doubledColons(table),
  ...lostLinks(table.texts),
];

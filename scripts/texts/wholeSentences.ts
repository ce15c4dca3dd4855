import { sentenceOf } from "#/common/text/sentences";

import { isNeverFilled } from "./rules/placeholders";
import type { CheckedTable, Texts } from "./rules/rule";
import { keysOf, type Sentence, sentencesIn } from "./sentences";

/** Sample values for placeholders. All others are numbers, and get the count. */
const samples: Readonly<Record<string, string>> = {
  advice: "{errorCode.GST_NUMBER_EXISTS}",
  appName: "{app.Tradeloom}",
  baretoolNum: "1 234 567 890",
  cancel: "{giftAndRedeem.submit_order.back}",
  cash: "20",
  category: "{toolsForYou.drillingPhrase}",
  companyName: "{termsAndConditions.company.default}",
  country: "{country.MY}",
  couponID: "C-1024",
  end: "30.06.2027",
  field: "{userRegistration.user_name}",
  here: "{message.here}",
  hotline: "1800 000 109",
  hotlinePhone: "0800 000 0106",
  label: "{profile.city}",
  phone: "+60 3 0000 0107",
  range: "0-250",
  rpmMaxValue: "9800",
  rpmMinValue: "3400",
  serialNum: "012345678",
  siteLink: "www.tavik.example",
  start: "12.05.2027",
  time: "12.05.2027 14:30",
  unit: "RM",
};

/** For texts whose number or name is not a count. */
const otherSamples: Readonly<Record<string, string>> = {
  "environment.title": "Test",
  "firstProfile.holder": "Amir",
  "wallet.amount": "1,200",
  "withdraw.otp": "987654****",
  "withdraw.payment_paytm": "9876543210",
  "withdraw.payment_upi": "amir@upi",
  "withdraw.will": "987654****",
};

/** Assembles a sentence as its screen does, for a given count. */
function whole(sentence: Sentence, textOf: (key: string) => string, count: number): string {
  const put = (parts: string): string =>
    parts.replace(/\{([^}]+)\}|[#~]/g, (mark, keys?: string) => {
      if (keys === undefined) return mark === "#" ? String(count) : "";
      const key = keys.split("|").at(count === 1 ? 0 : -1) ?? "";
      return textOf(key).replace(
        /%\{(\w+)\}|\{\{(\w+)\}\}/g,
        (_placeholder, plain: string, doubled: string) =>
          put(samples[plain ?? doubled] ?? otherSamples[key] ?? String(count)),
      );
    });
  return sentenceOf(sentence.split(/(?<=\})_(?=\{)/).map(put));
}

/** Whether a screen fills placeholders in a text. */
const isFilled = (key: string, text: string) => /%\{|\{\{/.test(text) && !isNeverFilled(key);

/**
 * Everything that screens assemble or fill in, as members read it, for a count of 1 and, where that differs, of 3.
 * English fills in for missing texts.
 */
export function readableSentences({ code, of, texts, english }: CheckedTable): string[] {
  const textOf = (key: string) => texts.get(key) ?? english.get(key) ?? `[${key}]`;
  const joined = sentencesIn(of, code);
  const pieces = new Set(joined.flatMap(keysOf));
  const single = [...texts]
    .filter(([key, text]) => isFilled(key, text) && !pieces.has(key))
    .map(([key]) => `{${key}}`);
  const wholes = [...joined, ...single].flatMap((sentence) =>
    [1, 3].map((count) => whole(sentence, textOf, count)),
  );
  return [...new Set(wholes)];
}

/** The English sentences that contain a text, with the text in "⟦ ⟧". */
export function sentencesAround(
  key: string,
  { of, code }: Pick<CheckedTable, "of" | "code">,
  english: Texts,
): string[] {
  const textOf = (one: string) => {
    const text = english.get(one) ?? "";
    return one === key ? `⟦${text}⟧` : text;
  };
  return sentencesIn(of, code)
    .filter((sentence) => keysOf(sentence).includes(key))
    .map((sentence) => whole(sentence, textOf, sentence.includes(`{${key}|`) ? 1 : 3));
}

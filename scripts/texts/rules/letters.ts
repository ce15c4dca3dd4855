import { Converter } from "opencc-js";

import { isPiece } from "../sentences";
import type { CheckedTable, Rule, TableKind } from "./rule";

/** All other languages use Latin letters. */
const scripts: Record<string, string> = {
  zh: "Han",
  zh_hant: "Han",
  th: "Thai",
  te: "Telugu",
  hindi: "Devanagari",
  ar: "Arabic",
  bg: "Cyrillic",
};

const others = "zh zh_hant th te hindi ar bg";
/**
 * By key, the languages whose text has none of their own letters: names, numbers, and what stays English or empty. The
 * key of a record stands for everything below it.
 */
const without: Record<TableKind, Record<string, string>> = {
  app: {
    ambril: others,
    "binding.otp": others,
    "chinaWallet.MP": "th",
    country: "th",
    "giftAndRedeem.submit_order.select_info2": "te hindi",
    "hotDeals.sku": others,
    "my_referral.button_tips2": "zh zh_hant",
    "my_referral.share_title": others,
    "myReferral.facebook": others,
    "myTools.bt": others,
    "myTools.sn": others,
    "myTools.sn_prop": others,
    "pointDetail.pt": "th",
    "pointDetail.pts": "th",
    "productCatalogue.hot": "th",
    "registration.baretool_placeholder": others,
    "registration.QR_DMC_tips2": `${others} id ms vi fr es`,
    "registration.QR_DMC_tips3": `${others} id ms vi fr es`,
    "registration.serialNumber_placeholder": others,
    toolsForYou: "th",
    "userRegistration.company_name_placehodler": others,
    "withdraw.payment_paytm": others,
    "withdraw.payment_upi": others,
  },
  module: {
    "alerts.electronicsAlertsError.title": "hindi",
    app: others,
    "error.notAvailable": others,
    "help.contents.compatibleTools.*.name": others,
    "landing.serialNumber": others,
    "modal.hiddenInformation": others,
    "termsAndConditions.company.default": "te",
    "toolDetail.electronicAngleDetection.title": "bg",
    "toolDetail.informationDetail.usageInfoDetail.kickback": others,
  },
};

const mayLack = ({ code, of }: CheckedTable, key: string) =>
  Object.entries(without[of]).some(
    ([name, codes]) =>
      codes.split(" ").includes(code) &&
      `${key.replace(/^(help\.contents\.compatibleTools)\.\w+/, "$1.*")}.`.startsWith(`${name}.`),
  );

const wordsOf = (text = "") => text.replace(/%\{\w+\}|\{\{\w+\}\}|<\/?\w+>/g, "");

/** A text must contain letters of its language, and none of a third script. */
export const letters: Rule = (table) => {
  const { code, texts, english } = table;
  const script = scripts[code] ?? "Latin";
  const own = new RegExp(`\\p{Script=${script}}`, "u");
  const third = new RegExp(
    `(?!\\p{Script=${script}}|\\p{Script=Latin}|\\p{Script=Common})\\p{L}`,
    "u",
  );
  return [...texts].flatMap(([key, text]) => {
    const [letter] = third.exec(wordsOf(text)) ?? [];
    if (letter && !english.get(key)?.includes(letter))
      return [{ key, fault: `has "${letter}" of another script` }];
    if (text === "" && isPiece(table.of, code, key)) return [];
    const isWritten = own.test(wordsOf(text)) || !/\p{L}/u.test(wordsOf(english.get(key)));
    return isWritten || mayLack(table, key) ? [] : [{ key, fault: `has no ${script} letters` }];
  });
};

const simplified = Converter({ from: "t", to: "cn" });
const traditional = Converter({ from: "cn", to: "t" });
/** Characters that are used in both simplified and traditional Chinese. */
const shared = "丰云仆伙余佣准占台吃咨咸唇夸岩岳峰干床征杰秘群荐采里雇霉游";

/** Simplified and traditional Chinese must not be mixed. */
export const chineseForms: Rule = ({ code, texts }) => {
  if (code !== "zh" && code !== "zh_hant") return [];
  const proper = code === "zh" ? simplified : traditional;
  return [...texts].flatMap(([key, text]) => {
    const wrong = (text.match(/\p{Script=Han}/gu) ?? []).filter(
      (letter) => proper(letter) !== letter && !shared.includes(letter),
    );
    const fault = `has ${wrong.join("")} in place of ${wrong.map(proper).join("")}`;
    return wrong.length === 0 ? [] : [{ key, fault }];
  });
};

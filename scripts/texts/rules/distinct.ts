import { tools } from "#/connectivity-module/catalogue/products";

import type { Fault, Rule } from "./rule";

/**
 * Texts that a screen tells apart by their wording, by key. The key of a record or list stands for everything below it.
 */
const appGroups: readonly (readonly string[])[] = [
  ["pointDetail.months"],
  ["pointDetail.types", "pointDetail.default"],
  ["withdraw.types"],
  ["chinaWallet.types"],
  ["pointDetail.default", "pointDetail.select_date"],
  ["pointDetail.labelType", "pointDetail.select_date"],
  ["giftAndRedeem.redeemHistory.labelType", "pointDetail.select_date"],
  ["profile.state", "profile.city"],
  ["giftAndRedeem.new_address.state", "giftAndRedeem.new_address.city_town"],
];

type Bins = readonly (string | { readonly name: string })[];

/** The bins of each chart of each tool. */
const moduleGroups = Object.values(tools).flatMap(({ dataLogBinNames }) =>
  Object.values<Bins>({ ...dataLogBinNames }).map((bins) =>
    bins.map((bin) => (typeof bin === "string" ? bin : bin.name)),
  ),
);

/** Texts that screens tell apart must differ wherever the English ones do. */
export const distinct: Rule = ({ of, texts, english }) => {
  const faults = new Map<string, Fault>();
  for (const group of of === "app" ? appGroups : moduleGroups) {
    const keys = [...texts.keys()].filter((key) =>
      group.some((name) => key === name || key.startsWith(`${name}.`)),
    );
    for (const [at, key] of keys.entries()) {
      const twin = keys
        .slice(0, at)
        .find(
          (other) => texts.get(other) === texts.get(key) && english.get(other) !== english.get(key),
        );
      if (twin) faults.set(`${key} ${twin}`, { key, fault: `reads like ${twin}` });
    }
  }
  return [...faults.values()];
};

import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import type { Translation } from "../table";
import { supplement } from "../supplement";
import { en } from ".";

/** Every entry below a node with its path; a list counts as one entry. */
function entries(node: Translation, path: string): [string, string | readonly string[]][] {
  if (typeof node === "string" || Array.isArray(node))
    return [[path, node as string | readonly string[]]];
  return Object.entries(node).flatMap(([name, child]: [string, Translation]) =>
    entries(child, `${path}.${name}`),
  );
}

const table = Object.entries(en).flatMap(([section, node]) => entries(node, section));

test("the table holds the agreed number of texts, which the other languages are measured by", () => {
  const sizes = Object.fromEntries(
    Object.entries(en).map(([section, node]) => [section, entries(node, "").length]),
  );
  expect(sizes).toEqual({
    globalWarning: 4,
    wallet: 35,
    withdraw: 36,
    menu: 3,
    coupon: 20,
    tips: 1,
    eRepair: 15,
    productDetail: 20,
    productReview: 17,
    bottomTabNavigator: 5,
    reviewed: 1,
    myReferral: 6,
    tavikCamera: 12,
    reviewCenter: 1,
    point: 2,
    register: 14,
    select: 3,
    productCatalogue: 4,
    scanHelp: 13,
    common: 11,
    home: 31,
    landing: 22,
    login: 25,
    footer: 1,
    uploadInvoice: 16,
    registration: 154,
    boxInfo: 10,
    myTools: 60,
    userRegistration: 54,
    profile: 43,
    country: 16,
    buddy: 8,
    points: 6,
    pointDetail: 33,
    hotDeals: 46,
    hotDealsDescription: 10,
    setting: 17,
    errorCode: 97,
    components: 5,
    myReview: 2,
    error: 1,
    hotdeal: 4,
    my_referral: 23,
    ciam: 6,
    message: 7,
    giftAndRedeem: 77,
    walletHelp: 9,
    wechat: 6,
    chinaWallet: 39,
    accountDeletion: 12,
    ambril: 9,
    wxLoginComponents: 6,
    socialLoginComponents: 2,
    giftAndRedeemStatus: 11,
    userDelete: 19,
    ambrilApprove: 3,
    nps: 4,
    couponReward: 2,
    newTCAndPP: 9,
    survey: 10,
    toolsForYou: 31,
    fullService: 40,
    nonTavikTools: 9,
    permission: 6,
    binding: 12,
  });
  expect(table).toHaveLength(1236);
});

test("texts use only placeholders that screens fill, and none reads like a text that was not found", () => {
  const known =
    "amount baretoolNum cancel cash category count couponID day days end field here hotline hotlinePhone label month months msg name num number percent point points random serialNum siteLink start time unit word";
  const used = new Set(
    table.flatMap(([, text]) =>
      [...String(text).matchAll(/%\{(.*?)\}/g)].map((found) => found[1]!),
    ),
  );
  expect([...used].sort().join(" ")).toBe(known);
  expect(table.filter(([, text]) => /missing|\{\{|%[^{]*\{[^}]*$/.test(String(text)))).toEqual([]);
});

test("every key that the app names has a text", () => {
  const sources = ["app", "foundation", "pages"].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: "utf8" })
      .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
      .map((file) => `${folder}/${file}`),
  );
  const texts = Object.entries(supplement).flatMap(([section, node]) => entries(node, section));
  const keys = new Set([...table, ...texts].map(([key]) => key));
  // A record may be named as well, when a screen looks entries of it up by itself.
  const known = (key: string) =>
    keys.has(key) || [...keys].some((other) => other.startsWith(`${key}.`));
  const unknown = sources.flatMap((file) =>
    [
      ...readFileSync(file, "utf8").matchAll(
        /(?:I18n\.t\(\s*|i18nKey=|titleKey=|textKey: )"([^"]+)"/g,
      ),
    ]
      .map((found) => found[1]!)
      .filter((key) => !known(key))
      .map((key) => `${file}: ${key}`),
  );
  expect(unknown).toEqual([]);
});

import { expect, test } from "vitest";

import { en } from "../../connectivity-module/i18n/en";
import { firstTexts } from "../../i18n/en/firstTexts";
import { homeTexts } from "../../i18n/en/homeTexts";
import { laterTexts } from "../../i18n/en/laterTexts";
import { distinct } from "./distinct";
import { flat } from "./flat";
import { joins } from "./joins";
import { marks } from "./marks";
import { placeholders } from "./placeholders";
import type { Rule } from "./rule";
import { rules } from "./rules";
import { words } from "./words";

interface Sample {
  code?: string;
  of?: "app" | "module";
  english?: Record<string, string>;
  texts: Record<string, string>;
}

const faultsOf = (rule: Rule, { code = "pt", of = "app", english = {}, texts }: Sample) =>
  rule({
    code,
    of,
    english: new Map(Object.entries(english)),
    texts: new Map(Object.entries(texts)),
  }).map(({ key, fault }) => `${key}: ${fault}`);

const charts = "toolDetail.informationDetail.usageInfoDetail.loadDistribution";

/** Each rule with texts of which some are wrong, and what it says of these. */
const samples: [name: string, rule: Rule, sample: Sample, faults: string[]][] = [
  [
    "a placeholder of another name",
    placeholders,
    {
      english: { good: "%{num} of {{all}}", bad: "%{num} left" },
      texts: { good: "%{all}: %{num}", bad: "Restam %{número}%{numero}" },
    },
    ["bad: lacks %{num}", "bad: has %{numero}, English has not"],
  ],
  [
    "a mark that is lost, made up or broken over two lines",
    marks,
    {
      english: { good: "<b>9</b> digits", lost: "<b>9</b> digits", broken: "<b>9</b>", plain: "9" },
      texts: { good: "Use <b>9</b>", lost: "9", broken: "<b>9\n</b>", plain: "<i>9</i>" },
    },
    [
      "lost: marks <b> 0 times, English 1 times",
      "broken: marks <b> 0 times, English 1 times",
      "broken: has a single <b>",
      "plain: marks <i> 1 times, English 0 times",
    ],
  ],
  [
    "a colon, full stop or link that the screen sets or looks for",
    words,
    {
      texts: {
        "fullService.battery.snText": "12 dígitos。",
        "registration.serialNumber": "Número de série:",
        "wallet.cashbackLegalContent": "Política",
        "wallet.cashbackLegal": "Li a Política",
        "wallet.text7": "Veja a política",
        "message.here": "aqui",
        "registration.seller_select_notfound_tips_line2": "Toque %{here} para começar",
      },
    },
    [
      "fullService.battery.snText: ends with a full stop, which the screen sets",
      "registration.serialNumber: ends with a colon, which the screen sets",
      "wallet.text7: has the words of wallet.cashbackLegalContent 0 times, not once",
    ],
  ],
  [
    "a unit that pickers cannot read back",
    words,
    {
      of: "module",
      texts: {
        "toolDetail.jawsCheckingReminder.rivets": "x १० rebites",
        "toolDetail.electronicAngleDetection.durationUnit": " °",
      },
    },
    [
      "toolDetail.jawsCheckingReminder.rivets: has a digit, which pickers read",
      "toolDetail.electronicAngleDetection.durationUnit: is not °, which pickers read",
    ],
  ],
  [
    "a blank too few or too many where texts meet",
    joins,
    {
      texts: {
        "newTCAndPP.TCFront": "Li os",
        "newTCAndPP.TC": "Termos",
        "newTCAndPP.TCBehind": ".",
        "uploadInvoice.skip_tips1": "Sem nota? ",
        "uploadInvoice.skip": "",
        "uploadInvoice.skip_tips2": " Envie depois",
        "my_referral.invite_message": "Você ganha",
        "my_referral.points": "%{points} pontos",
      },
    },
    [
      'newTCAndPP.TCFront: needs a blank where "Termos" follows',
      'uploadInvoice.skip_tips1: has 2 blanks where "Envie depois" follows',
      'my_referral.invite_message: needs a blank where "%{points} pontos" follows',
    ],
  ],
  [
    "a number that runs into the words before it",
    joins,
    {
      of: "module",
      texts: {
        "toolDetail.alerts.deleteTextLeft": "Excluir",
        "toolDetail.alerts.deleteTextRight.one": "alerta?",
        "toolDetail.alerts.deleteTextRight.other": " alertas?",
      },
    },
    [
      'toolDetail.alerts.deleteTextLeft: needs a blank where "#" follows',
      'toolDetail.alerts.deleteTextRight.other: has 2 blanks where "alertas?" follows',
    ],
  ],
  [
    "two months that read alike",
    distinct,
    {
      english: { "pointDetail.months.0": "Jan", "pointDetail.months.5": "Jun", other: "Jun" },
      texts: { "pointDetail.months.0": "J", "pointDetail.months.5": "J", other: "J" },
    },
    ["pointDetail.months.5: reads like pointDetail.months.0"],
  ],
  [
    "two bins of a chart that read alike",
    distinct,
    {
      of: "module",
      english: { [`${charts}.noLoad`]: "No", [`${charts}.lightLoad`]: "Light" },
      texts: { [`${charts}.noLoad`]: "Leve", [`${charts}.lightLoad`]: "Leve" },
    },
    [`${charts}.lightLoad: reads like ${charts}.noLoad`],
  ],
];

test.each([
  ["app", { ...firstTexts, ...homeTexts, ...laterTexts }],
  ["module", en],
] as const)("English itself keeps all rules: %s", (of, table) => {
  const english = flat(table);
  expect(rules.flatMap((rule) => rule({ code: "en", of, texts: english, english }))).toEqual([]);
});

test.each(samples)("%s is found", (_name, rule, sample, faults) => {
  expect(faultsOf(rule, sample)).toEqual(faults);
});

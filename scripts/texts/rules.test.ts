import { expect, test } from "vitest";

import { rules } from "./rules";
import { distinct } from "./rules/distinct";
import { joins } from "./rules/joins";
import { knownKeys, wholeRecords } from "./rules/keys";
import { chineseForms, letters } from "./rules/letters";
import { marks } from "./rules/marks";
import { placeholders } from "./rules/placeholders";
import { type Rule, type TableKind, tableKinds } from "./rules/rule";
import { words } from "./rules/words";
import { english } from "./tables";

interface Sample {
  code?: string;
  of?: TableKind;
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

/** Each rule with some texts, partly wrong, and the faults that it reports. */
const samples: [name: string, rule: Rule, sample: Sample, faults: string[]][] = [
  [
    "a key that English lacks or keeps to itself",
    knownKeys,
    {
      english: { "eRepair.resume": "Resume", "common.confirm": "Confirm" },
      texts: {
        "eRepair.resume": "Retomar",
        "common.confirm": "Confirmar",
        "common.wait": "Espere",
      },
    },
    ["eRepair.resume: is left to English", "common.wait: is no key of the English table"],
  ],
  [
    "a list or record of which a part would hide the rest",
    wholeRecords,
    {
      english: {
        "message.types.0": "All",
        "message.types.1": "Service",
        "withdraw.types.ALL": "All",
        "withdraw.types.REDEEM": "Withdrawal",
        "withdraw.title": "Withdraw",
        "withdraw.note": "Note",
      },
      texts: {
        "message.types.1": "Serviço",
        "withdraw.types.ALL": "Todos",
        "withdraw.note": "Nota",
      },
    },
    [
      "message.types.1: needs message.types.0 beside it",
      "withdraw.types.ALL: needs withdraw.types.REDEEM beside it",
    ],
  ],
  [
    "a text that is empty, in English or in letters of a third language",
    letters,
    {
      code: "th",
      english: {
        "registration.agree_terms2": " apply.",
        empty: "Save",
        latin: "Save",
        third: "Save",
        number: "%{num}!",
      },
      texts: {
        "hotDeals.sku": "SKU",
        "registration.agree_terms2": "",
        empty: "",
        latin: "Save",
        third: "บันทึก保存",
        number: "%{num}",
      },
    },
    [
      "empty: has no Thai letters",
      "latin: has no Thai letters",
      'third: has "保" of another script',
    ],
  ],
  [
    "traditional letters in simplified Chinese",
    chineseForms,
    { code: "zh", texts: { good: "干净的里程", bad: "連接工具" } },
    ["bad: has 連 in place of 连"],
  ],
  [
    "simplified letters in traditional Chinese",
    chineseForms,
    { code: "zh_hant", texts: { good: "台灣的公里", bad: "连接電池" } },
    ["bad: has 连 in place of 連"],
  ],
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

test.each(tableKinds)("English itself keeps all rules: %s", (of) => {
  const table = { code: "en", of, texts: english[of], english: english[of] };
  expect(rules.flatMap((rule) => rule(table))).toEqual([]);
});

test.each(samples)("%s is found", (_name, rule, sample, faults) => {
  expect(faultsOf(rule, sample)).toEqual(faults);
});

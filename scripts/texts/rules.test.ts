import { expect, test } from "vitest";

import { placeholders } from "./placeholders";
import type { Rule } from "./rule";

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
];

test.each(samples)("%s is found", (_name, rule, sample, faults) => {
  expect(faultsOf(rule, sample)).toEqual(faults);
});

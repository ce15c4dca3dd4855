import { expect, test } from "vitest";

import { leftToEnglish } from "./leftToEnglish";
import { rules } from "./rules";
import { tableKinds } from "./rules/rule";
import { codes, english, keysOf, readTable } from "./tables";

const tables = tableKinds.flatMap((of) => codes[of].map((code) => ({ of, code })));

test.each(tables)("the texts of the $of in $code hold together", async ({ of, code }) => {
  const table = await readTable(of, code);
  const lacking = keysOf(of, code).filter((key) => !table.texts.has(key));
  const missing = lacking.map((key) => `${key}: is missing`);
  const faults = rules.flatMap((rule) => rule(table)).map(({ key, fault }) => `${key}: ${fault}`);
  expect([...missing, ...faults]).toEqual([]);
});

test.each(tableKinds)("what tables leave to English is there: %s", (of) => {
  const keys = [...english[of].keys()].map((key) => `${key}.`);
  const unknown = Object.keys(leftToEnglish[of]).filter(
    (name) => !keys.some((key) => key.startsWith(`${name}.`)),
  );
  expect(unknown).toEqual([]);
});

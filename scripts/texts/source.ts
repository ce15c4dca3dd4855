import { spawnSync } from "node:child_process";
import { writeFileSync } from "node:fs";

import { imports, literal, referencesOf } from "./references";
import type { CheckedTable, TableKind } from "./rules/rule";
import { english, fileOf } from "./tables";

/** Records that a filter lists in the order of the table, where that differs from the English one. */
const orders = [
  {
    codes: "ar fr",
    record: "withdraw.types",
    names:
      "ALL CONSUMER_REGISTER_PRODUCT CONSUMER_UPLOAD_INVOICE DELETE_CONSUMER_UPLOAD_INVOICE_BY_ADMIN INVALID_CONSUMER_REGISTER_PRODUCT_TO_CONSUMER_BY_ADMIN REDEEM",
  },
  {
    codes: "pt",
    record: "chinaWallet.types",
    names:
      "ALL CONSUMER_REFERRAL_BY_CONSUMER CONSUMER_REGISTERED CONSUMER_REGISTER_PRODUCT CONSUMER_UPLOAD_INVOICE",
  },
];

/** All keys of a kind of table, in the order that a language's table has. */
function keysInOrder(of: TableKind, code: string): string[] {
  let keys = [...english[of].keys()];
  for (const { codes, record, names: first } of of === "app" ? orders : []) {
    if (!codes.split(" ").includes(code)) continue;
    const moved = first.split(" ").map((name) => `${record}.${name}`);
    const at = keys.findIndex((key) => key.startsWith(`${record}.`));
    const others = keys.filter((key) => !moved.includes(key));
    keys = [...others.slice(0, at), ...moved, ...others.slice(at)];
  }
  return keys;
}

type Tree = Map<string, Tree | string>;

function printed(tree: Tree): string {
  const entries = [...tree].map(([name, entry]) => ({
    name,
    source: typeof entry === "string" ? entry : printed(entry),
  }));
  return tree.has("0")
    ? `[${entries.map(({ source }) => source).join(", ")}]`
    : `{${entries.map(({ name, source }) => `${JSON.stringify(name)}: ${source},`).join("\n")}}`;
}

/** The source code of a language's table. */
function sourceOf({ of, code, texts }: CheckedTable): string {
  const references = referencesOf(code);
  const used = new Set<(typeof references)[number]>();
  const root: Tree = new Map();
  for (const key of keysInOrder(of, code)) {
    const text = texts.get(key);
    if (text === undefined) continue;
    const names = key.split(".");
    const last = names.pop() ?? "";
    let record = root;
    for (const name of names) {
      const inner = record.get(name);
      const next: Tree = inner instanceof Map ? inner : new Map();
      record.set(name, next);
      record = next;
    }
    record.set(last, literal(text, references, used));
  }
  const type = of === "app" ? "Language" : "ModuleLanguage";
  const head = imports(used, code, "#/common/text");
  const at = head.indexOf("");
  head.splice(at === -1 ? head.length : at, 0, `import type { ${type} } from "./en";`);
  return `${head.join("\n")}\n\nexport const ${code}: ${type} = ${printed(root)};\n`;
}

/** Writes and formats a language's table. */
export function writeTable(table: CheckedTable): void {
  const file = fileOf(table.of, table.code);
  writeFileSync(file, sourceOf(table));
  const { status, stderr } = spawnSync("node_modules/.bin/oxfmt", [file], { encoding: "utf8" });
  if (status !== 0) throw new Error(`${file} could not be laid out: ${stderr}`);
}

// Helps to write the tables of other languages. People write texts only; keys, order and layout come from here.
//
//   npx tsx scripts/texts.ts list pt [200] [app.registration]    what is still to be written, or the next 200 of it
//   npx tsx scripts/texts.ts fill pt texts.txt [--good]          takes lines such as  127k "Voltar"
//   npx tsx scripts/texts.ts sentences pt                        what screens put together or fill in, as members read it
import { readFileSync } from "node:fs";

import { entriesOf, type Entry, newFaults, parsed, type Written } from "./texts/batch";
import { wholeOf } from "./texts/keys";
import { rules } from "./texts/rules";
import { writeTable } from "./texts/source";
import { codes, english, readTable, type TableKind } from "./texts/tables";
import { readableSentences, sentencesAround } from "./texts/wholeSentences";

const [command, code = "", ...options] = process.argv.slice(2);
const kinds = (["app", "module"] as const).filter((of) => codes[of].includes(code));
if (kinds.length === 0) stop(`There is no language "${code}".`);

if (command === "list") void list();
else if (command === "fill") void fill();
else if (command === "sentences") void printSentences();
else stop('The first word is "list", "fill" or "sentences".');

function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}

async function tableTexts(): Promise<Record<TableKind, Map<string, string>>> {
  const of = async (kind: TableKind) =>
    new Map(kinds.includes(kind) ? (await readTable(kind, code)).texts : []);
  return { app: await of("app"), module: await of("module") };
}

async function list() {
  // Whoever reads the beginning only has closed the other end.
  process.stdout.on("error", () => process.exit());
  const most = Number(options.find((option) => /^\d+$/.test(option)) ?? Infinity);
  const section = options.find((option) => !/^\d+$/.test(option)) ?? "";
  const texts = await tableTexts();
  const open = entriesOf(code, kinds).filter(
    ({ of, key }) => !texts[of].has(key) && `${of}.${key}.`.startsWith(section && `${section}.`),
  );
  let count = Math.min(most, open.length);
  while (belongTogether(open[count - 1], open[count])) count++;
  for (const { id, of, key } of open.slice(0, count)) {
    console.log(`${id} ${of}.${key} ${JSON.stringify(english[of].get(key))}`);
    for (const sentence of sentencesAround(key, { of, code }, english[of]))
      console.log(`#    ${sentence.replaceAll("\n", "\\n")}`);
  }
  console.log(`# ${count} of ${open.length}`);
}

/** Whether two texts can be taken only at once. */
function belongTogether(one?: Entry, other?: Entry): boolean {
  if (!one || !other || one.of !== other.of) return false;
  const whole = wholeOf(one.key, english[one.of]);
  return whole !== undefined && whole === wholeOf(other.key, english[one.of]);
}

async function printSentences() {
  for (const of of kinds)
    console.log(readableSentences(await readTable(of, code)).join("\n\n") + "\n");
}

async function fill() {
  const [file] = options.filter((option) => option !== "--good");
  const { texts, refused } = parsed(readFileSync(file ?? 0, "utf8"), entriesOf(code, kinds));
  const before = await tableTexts();
  let good = texts;
  const bad = new Map<Written, string>();
  const elsewhere: string[] = [];
  for (const of of kinds) {
    for (;;) {
      const after = new Map(before[of]);
      for (const written of good) if (written.of === of) after.set(written.key, written.text);
      const faults = newFaults(rules, code, of, before[of], after);
      const wrong = good.filter((written) => {
        const fault = faults.find(({ key }) => written.of === of && written.key === key);
        if (fault) bad.set(written, fault.fault);
        return fault !== undefined;
      });
      good = good.filter((written) => !wrong.includes(written));
      if (wrong.length > 0) continue;
      elsewhere.push(...faults.map(({ key, fault }) => `${of}.${key}: ${fault}`));
      break;
    }
  }
  for (const reason of refused) console.error(reason);
  for (const [{ id, of, key, text }, fault] of bad)
    console.error(`${id} ${JSON.stringify(text)}\n    ${of}.${key}: ${fault}`);
  const faults = refused.length + bad.size;
  if (faults > 0 && !options.includes("--good")) stop(`${faults} wrong, so none are taken.`);

  for (const of of kinds) {
    const taken = good.filter((written) => written.of === of);
    if (taken.length === 0) continue;
    for (const { key, text } of taken) before[of].set(key, text);
    writeTable(of, code, before[of]);
  }
  console.log(`${good.length} taken, ${faults} refused.`);
  for (const fault of elsewhere) console.log(`Beside them this is wrong now: ${fault}`);
  if (faults + elsewhere.length > 0) process.exitCode = 1;
}

// Helps to write the tables of other languages. People write texts only; keys, order and layout come from here.
//
//   npx tsx scripts/texts.ts list pt [200] [app.registration]    what is still to be written, or the next 200 of it
//   npx tsx scripts/texts.ts fill pt texts.txt [--good]          takes lines such as  127k "Voltar"
//   npx tsx scripts/texts.ts sentences pt                        what screens put together or fill in, as members read it
import { readFileSync } from "node:fs";

import { entriesOf, type Entry, parsed, sifted } from "./texts/batch";
import { wholeOf } from "./texts/rules/keys";
import { tableKinds } from "./texts/rules/rule";
import { writeTable } from "./texts/source";
import { codes, english, readTable } from "./texts/tables";
import { readableSentences, sentencesAround } from "./texts/wholeSentences";

const commands = { list, fill, sentences };

const [command = "", code = "", ...options] = process.argv.slice(2);
const run = new Map(Object.entries(commands)).get(command);
if (!run)
  stop('The first word is "list", "fill" or "sentences", the second a language such as "pt".');
const kinds = tableKinds.filter((of) => codes[of].includes(code));
if (kinds.length === 0) stop(`There is no language "${code}".`);

// The reader may stop early, as `head` does.
process.stdout.on("error", () => process.exit());
void Promise.all(kinds.map((of) => readTable(of, code))).then(run);

type Tables = Awaited<ReturnType<typeof readTable>>[];

function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}

function list(tables: Tables) {
  const most = Number(options.find((option) => /^\d+$/.test(option)) ?? Infinity);
  const section = options.find((option) => !/^\d+$/.test(option)) ?? "";
  const open = entriesOf(code, kinds).filter(
    ({ of, key }) =>
      !tables.some((table) => table.of === of && table.texts.has(key)) &&
      `${of}.${key}.`.startsWith(section && `${section}.`),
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

/** Whether two texts can only be accepted together. */
function belongTogether(one?: Entry, other?: Entry): boolean {
  if (!one || !other || one.of !== other.of) return false;
  const whole = wholeOf(one.key, english[one.of]);
  return whole !== undefined && whole === wholeOf(other.key, english[one.of]);
}

function sentences(tables: Tables) {
  for (const table of tables) console.log(readableSentences(table).join("\n\n") + "\n");
}

function fill(tables: Tables) {
  const file = options.find((option) => option !== "--good");
  const { texts, refused } = parsed(readFileSync(file ?? 0, "utf8"), entriesOf(code, kinds));
  const results = tables.map((table) => sifted(texts, table));
  const bad = results.flatMap((result) => result.bad);
  for (const reason of refused) console.error(reason);
  for (const { id, of, key, text, fault } of bad)
    console.error(`${id} ${JSON.stringify(text)}\n    ${of}.${key}: ${fault}`);
  const faults = refused.length + bad.length;
  if (faults > 0 && !options.includes("--good")) stop(`${faults} wrong, so none are taken.`);

  for (const { table, good } of results) if (good.length > 0) writeTable(table);
  const taken = results.flatMap(({ good }) => good);
  console.log(`${taken.length} taken, ${faults} refused.`);
  const elsewhere = results.flatMap((result) => result.elsewhere);
  for (const fault of elsewhere) console.log(`Beside them this is wrong now: ${fault}`);
  if (faults + elsewhere.length > 0) process.exitCode = 1;
}

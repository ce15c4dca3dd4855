// npm run bench: measures, prints, and never fails on a slow machine.
// `npm run bench -- tools` runs only that one.

import { chromium } from "./chromium.mjs";
import { buildWeb, checkNode, install } from "./prepare.mjs";

checkNode();
await install();
const parts = {
  browser: `The app in a browser
Times are those of the best round. First screens and presses take place on a processor slowed down 4 times.`,
  tools: "Smart tools",
};
const wanted = process.argv.slice(2);
const names = Object.keys(parts).filter((name) => wanted.length === 0 || wanted.includes(name));
if (names.includes("browser")) {
  process.env.CHROMIUM = await chromium();
  await buildWeb();
}

const { require: load } = await import("tsx/cjs/api");
for (const name of names) {
  console.log(`\n${parts[name]}`);
  const { measure } = load(`./bench/${name}.ts`, import.meta.url);
  for (const { name: what, value, unit, goal } of await measure()) {
    const aim = goal === undefined ? "" : `goal ${number(goal)}${value > goal ? ", missed" : ""}`;
    console.log(`${what.padEnd(56)} ${`${number(value)} ${unit}`.padStart(16)}  ${aim}`);
  }
}
process.exit(0);

function number(value) {
  return value.toLocaleString("en", { maximumFractionDigits: value < 100 ? 1 : 0 });
}

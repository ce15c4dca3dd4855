import type { Rule } from "./rule";

const run = /<(\w+)>[^\n]+?<\/\1>/g;

/** How often a text marks runs of each name. */
function countsIn(text: string): Map<string, number> {
  const counts = new Map<string, number>();
  for (const [, name = ""] of text.matchAll(run)) counts.set(name, (counts.get(name) ?? 0) + 1);
  return counts;
}

/**
 * A text must mark the same runs as the English one. A mark that is not closed on its line would show as plain text.
 */
export const marks: Rule = ({ texts, english }) =>
  [...texts].flatMap(([key, text]) => {
    const wanted = countsIn(english.get(key) ?? "");
    const found = countsIn(text);
    const faults = [...new Set([...wanted.keys(), ...found.keys()])].flatMap((name) => {
      const [here = 0, there = 0] = [found.get(name), wanted.get(name)];
      return here === there ? [] : [`marks <${name}> ${here} times, English ${there} times`];
    });
    const open = /<\/?\w+>/.exec(text.replace(run, ""));
    if (open) faults.push(`has a single ${open[0]}`);
    return faults.map((fault) => ({ key, fault }));
  });

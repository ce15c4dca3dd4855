import type { Rule } from "./rule";

const namesIn = (text: string) =>
  new Set(
    [...text.matchAll(/%\{(\w+)\}|\{\{(\w+)\}\}/g)].map(([, plain, doubled]) => plain ?? doubled),
  );

/** Texts that nobody fills, or for which the screen provides a value that the English text does not use. */
const free = (key: string, code: string) =>
  key.startsWith("hotDeals.ALL_") ||
  key === "errorCode.CIAM0003_BR" ||
  (key === "registration.yourTools" && code === "zh");

/** A text must have the placeholders of the English one: under another name, a value would never show. */
export const placeholders: Rule = ({ code, texts, english }) =>
  [...texts].flatMap(([key, text]) => {
    if (free(key, code)) return [];
    const wanted = namesIn(english.get(key) ?? "");
    const found = namesIn(text);
    const faults = [
      ...[...wanted].filter((name) => !found.has(name)).map((name) => `lacks %{${name}}`),
      ...[...found]
        .filter((name) => !wanted.has(name))
        .map((name) => `has %{${name}}, English has not`),
    ];
    return faults.map((fault) => ({ key, fault }));
  });

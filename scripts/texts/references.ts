import * as maker from "#/common/text/maker";
import { companies, serviceCentersPage, thirdApp } from "#/common/text/names";
import { translatedNames } from "#/common/text/translatedNames";

interface Reference {
  value: string;
  /** The name of the value in the source of a table. */
  call: string;
  file: "maker" | "names" | "translatedNames";
}

const { maker: _latin, ...ofMaker } = maker;
const shared: Reference[] = [
  ...Object.entries(ofMaker).map(([call, value]) => ({ value, call, file: "maker" as const })),
  ...Object.entries({ serviceCentersPage, thirdApp }).map(([call, value]) => ({
    value,
    call,
    file: "names" as const,
  })),
  ...Object.entries(companies).map(([country, value]) => ({
    value,
    call: `companies.${country}`,
    file: "names" as const,
  })),
];

/** The names, addresses and numbers that a language's table imports, so that each is defined only once. */
export function referencesOf(code: string): Reference[] {
  const own =
    new Map<string, Record<string, string>>(Object.entries(translatedNames)).get(code) ?? {};
  const calls = Object.entries(own).map(([name, value]) => ({
    value,
    call: `own.${name}`,
    file: "translatedNames" as const,
  }));
  // In Chinese the account's name looks like any mention of the maker's tools.
  const others = shared.filter(({ call }) => code !== "zh" || call !== "wechatAccount");
  // Longest first: a company's name contains the maker's.
  return [...calls, ...others].sort((one, other) => other.value.length - one.value.length);
}

const invisible = /[\u00a0\u200e\u200f\u2028\u2029\u202f\ufeff]/g;
const escaped = (text: string) =>
  text.replace(invisible, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, "0")}`);

/** A text as source code. Adds the references that it uses to `used`. */
export function literal(text: string, references: Reference[], used: Set<Reference>): string {
  const spellings = references.map(({ value }) => value.replace(/[\\^$.*+?()[\]{}|]/g, "\\$&"));
  const pieces = text
    .split(new RegExp(`(${spellings.join("|")})`, "u"))
    .filter((piece) => piece !== "")
    .map((piece) => ({ piece, named: references.find(({ value }) => value === piece) }));
  for (const { named } of pieces) if (named) used.add(named);
  if (!pieces.some(({ named }) => named)) return escaped(JSON.stringify(text));
  if (pieces.length === 1) return pieces[0]?.named?.call ?? "";
  const template = pieces.map(({ piece, named }) =>
    named
      ? `\${${named.call}}`
      : JSON.stringify(piece)
          .slice(1, -1)
          .replaceAll('\\"', '"')
          .replace(/`|\$\{/g, "\\$&"),
  );
  return escaped(`\`${template.join("")}\``);
}

/** The import statements for the references that a table uses. */
export function imports(used: Set<Reference>, code: string, folder: string): string[] {
  const from = (file: Reference["file"]) => {
    const calls = [...used].filter((reference) => reference.file === file);
    const found = calls.map(({ call }) =>
      call.replace(/\..*/, "").replace("own", "translatedNames"),
    );
    const sorted = [...new Set(found)].sort();
    return found.length === 0 ? [] : [`import { ${sorted.join(", ")} } from "${folder}/${file}";`];
  };
  const own = [...used].some(({ call }) => call.startsWith("own."));
  const files = (["maker", "names", "translatedNames"] as const).flatMap(from);
  return [...files, ...(own ? ["", `const own = translatedNames.${code};`] : [])];
}

import type { Translation } from "#/common/text/tables";

/** All texts of a table by dotted key, with the positions in lists as names. */
export const flat = (entry: Translation, key = ""): Map<string, string> =>
  new Map(
    typeof entry === "string"
      ? [[key, entry]]
      : Object.entries(entry).flatMap(([name, inner]) => [
          ...flat(inner, key === "" ? name : `${key}.${name}`),
        ]),
  );

import { isRecord } from "#/common/store/savedRecord";

// Extract the usable entries of a list from a reply or a stored record. A `null` or anything else of the wrong type is
// skipped.

export const recordsOf = <Item extends object>(
  list: readonly Item[] | null | undefined,
): readonly Item[] => (Array.isArray(list) ? list.filter(isRecord) : []) as readonly Item[];

export const textsOf = (list: readonly string[] | null | undefined): readonly string[] =>
  Array.isArray(list) ? list.filter((text) => typeof text === "string") : [];

import { isRecord } from "#/common/store/savedRecord";

// What can be used of a list that came with a reply or was stored with one. A `null` in it, or anything else in its
// place, costs itself.

export const recordsOf = <Item extends object>(
  list: readonly Item[] | null | undefined,
): readonly Item[] => (Array.isArray(list) ? list.filter(isRecord) : []) as readonly Item[];

export const textsOf = (list: readonly string[] | null | undefined): readonly string[] =>
  Array.isArray(list) ? list.filter((text) => typeof text === "string") : [];

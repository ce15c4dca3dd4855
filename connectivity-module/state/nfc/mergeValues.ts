import { isRecord } from "#/common/store/savedRecord";

/** Lays a change over a known value, member by member at every depth. What the change does not name stays. */
export function mergeValues(known: unknown, change: unknown): unknown {
  if (Array.isArray(known) && Array.isArray(change)) {
    const items: unknown[] = known;
    return [
      ...change.map((item, at) => mergeValues(items[at], item)),
      ...items.slice(change.length),
    ];
  }
  if (!isRecord(known) || !isRecord(change)) return change;
  const changed = Object.entries(change).map(([name, value]) => [
    name,
    mergeValues(known[name], value),
  ]);
  return { ...known, ...Object.fromEntries(changed) };
}

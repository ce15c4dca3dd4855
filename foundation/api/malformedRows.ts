import { isRecord } from "#/common/store/savedRecord";

/**
 * Removes from each list the entries that differ in type from the others, so that one malformed row does not break its
 * list.
 */
export function withoutMalformedRows(body: unknown): unknown {
  if (Array.isArray(body)) {
    const rows: unknown[] = body;
    const records = rows.filter(isRecord);
    const others = rows.filter((row) => row !== null && !isRecord(row));
    return (others.length > records.length ? others : records).map(withoutMalformedRows);
  }
  if (isRecord(body)) {
    // Changed in place: a reply can be long, and nothing else uses it yet.
    const record = body as Record<string, unknown>;
    for (const name in record) record[name] = withoutMalformedRows(record[name]);
  }
  return body;
}

import { isRecord } from "#/common/store/savedRecord";

/**
 * Removes from each list the entries that differ in type from the others, so that one malformed row does not break its
 * list. The outermost list also loses the rows that lack one of the fields in `needs`.
 */
export function withoutMalformedRows(body: unknown, needs: readonly string[] = []): unknown {
  if (Array.isArray(body)) {
    const rows: unknown[] = body;
    const records = rows.filter(isRecord).filter((row) => needs.every((name) => row[name]));
    const others = rows.filter((row) => row !== null && !isRecord(row));
    return (others.length > records.length ? others : records).map((row) =>
      withoutMalformedRows(row),
    );
  }
  if (isRecord(body)) {
    // Changed in place: a reply can be long, and nothing else uses it yet.
    const record = body as Record<string, unknown>;
    for (const name in record) record[name] = withoutMalformedRows(record[name], needs);
  }
  return body;
}

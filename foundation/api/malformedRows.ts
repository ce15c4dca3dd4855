import { isRecord } from "#/common/store/savedRecord";

/** Leaves out of each list what is of another kind than the rest, so that an odd row costs itself and not its list. */
export function withoutMalformedRows(body: unknown): unknown {
  if (Array.isArray(body)) {
    const rows: unknown[] = body;
    const records = rows.filter(isRecord);
    const others = rows.filter((row) => row !== null && !isRecord(row));
    return (others.length > records.length ? others : records).map(withoutMalformedRows);
  }
  if (isRecord(body)) {
    // A reply can be long, and nobody else has it yet.
    const record = body as Record<string, unknown>;
    for (const name in record) record[name] = withoutMalformedRows(record[name]);
  }
  return body;
}

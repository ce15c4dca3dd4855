/** The records of a page with keys. They have none of their own, and two of them may be alike. */
export function keyed<Record extends object>(records: readonly Record[]) {
  const alike = new Map<string, number>();
  return records.map((record) => {
    const text = JSON.stringify(record);
    const count = alike.get(text) ?? 0;
    alike.set(text, count + 1);
    return { record, key: `${text}${count}` };
  });
}

import { dash } from "#/common/text/dash";
import { monthOf, partsOf } from "#/common/widgets/months";

import { dateFormatY } from "../text/dates";
import { I18n } from "../text/I18n";

/** An entry of a history: anything with a date, in milliseconds since 1970 or as text. */
interface Dated {
  date: number | string;
}

export interface KeyedEntry<Entry extends Dated> {
  key: string;
  /** Undefined for a record that is not shown. */
  entry?: Entry;
}

type ListItem<Entry> = { key: string; entry: Entry } | { key: string; month: string };

/** Groups entries by month, under the name of each. The months keep the order in which they first appear. */
export function byMonth<Entry extends Dated>(
  rows: readonly KeyedEntry<Entry>[],
): ListItem<Entry>[] {
  const months = new Map<string, ListItem<Entry>[]>();
  for (const { key, entry } of rows) {
    if (!entry) continue;
    const month = monthOf(dateFormatY(entry.date) ?? "");
    const items = months.get(month) ?? [{ key: month, month: monthName(month) }];
    months.set(month, items);
    items.push({ key, entry });
  }
  return [...months.values()].flat();
}

function monthName(month: string): string {
  if (!month) return dash;
  const { year, number } = partsOf(month);
  return `${I18n.t("pointDetail.months")[number - 1]},${year}`;
}

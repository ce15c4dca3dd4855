import { monthOf, partsOf } from "../../../common/widgets/months";
import { dateFormatY } from "../../../foundation/text/dates";
import { I18n } from "../../../foundation/text/I18n";
import type { CashEntry } from "./cashEntry";

export interface CashRow {
  key: string;
  /** None for a record that is not shown. */
  entry?: CashEntry;
}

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

export type ListItem = { key: string; entry: CashEntry } | { key: string; month: string };

/** The entries by month, each month below its name. Months stand in the order in which they first come. */
export function byMonth(rows: readonly CashRow[]): ListItem[] {
  const months = new Map<string, ListItem[]>();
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
  const { year, number } = partsOf(month);
  return `${I18n.t("pointDetail.months")[number - 1]},${year}`;
}

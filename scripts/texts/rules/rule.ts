/** The app and the tools' module have tables of their own. */
export const tableKinds = ["app", "module"] as const;
export type TableKind = (typeof tableKinds)[number];

/** The texts of a table by key. */
export type Texts = ReadonlyMap<string, string>;

/** A language's table as the rules see it. */
export interface CheckedTable {
  /** The code of the language, such as "zh_hant". */
  code: string;
  of: TableKind;
  /**
   * By dotted key; the positions of a list ("message.types.0") and the forms of a plural ("x.one") are names, too. Alerts
   * stand once, by record: "alerts.socWarning.title". While people write, any text may be absent.
   */
  texts: Texts;
  /** All English texts, by the same keys. */
  english: Texts;
}

/** `key` names the text to change, `fault` tells its writer what to change: "lacks %{number}". */
export interface Fault {
  key: string;
  fault: string;
}

/** What is wrong with a table. Absent texts are none of its business. */
export type Rule = (table: CheckedTable) => Fault[];

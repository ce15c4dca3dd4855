/** The app and the tools' module have separate tables. */
export const tableKinds = ["app", "module"] as const;
export type TableKind = (typeof tableKinds)[number];

/** The texts of a table by key. */
export type Texts = ReadonlyMap<string, string>;

/** A language's table, as the rules get it. */
export interface CheckedTable {
  /** The code of the language, such as "zh_hant". */
  code: string;
  of: TableKind;
  /**
   * By dotted key, including positions in lists ("message.types.0") and forms of plurals ("x.one"). Alerts appear once,
   * by record: "alerts.socWarning.title". While somebody is still translating, any text may be missing.
   */
  texts: Texts;
  /** All English texts, by the same keys. */
  english: Texts;
}

/** `key` is the text to change, and `fault` tells its writer what to change: "lacks %{number}". */
export interface Fault {
  key: string;
  fault: string;
}

/** Returns the faults in a table. Missing texts are not a fault here. */
export type Rule = (table: CheckedTable) => Fault[];

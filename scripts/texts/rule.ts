/** A language's table of the app or of the tools' module as the rules see it. */
export interface CheckedTable {
  /** The code of the language, such as "zh_hant". */
  code: string;
  of: "app" | "module";
  /**
   * The texts by dotted key; the positions of a list ("message.types.0") and the forms of a plural ("x.one") are names,
   * too. Alerts stand once, by record: "alerts.socWarning.title". While people write, any text may be absent.
   */
  texts: ReadonlyMap<string, string>;
  /** All English texts, by the same keys. */
  english: ReadonlyMap<string, string>;
}

/** `key` names the text to change, `fault` tells its writer what to change: "lacks %{number}". */
export interface Fault {
  key: string;
  fault: string;
}

/** What is wrong with a table. Absent texts are none of its business. */
export type Rule = (table: CheckedTable) => Fault[];

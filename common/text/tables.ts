/**
 * The texts of one language by section and key. A text may hold placeholders, written "%{name}", and
 * marked runs, "<name>...</name>", that `Trans` draws in a style of their own.
 */
export interface TranslationTable {
  readonly [name: string]: Translation;
}

export type Translation = string | readonly string[] | TranslationTable;

/** A text that depends on a number: `one` for a count of 1, `other` for the rest. */
export type Plural = {
  readonly one?: string;
  readonly other: string;
};

type Text = string | Plural;
type List = readonly string[];
/** Screens index such a record with codes from the server. */
type TextRecord = Readonly<Record<string, string>>;

/** The dotted keys of all entries of a kind. */
type KeyOf<Kind, Table> = {
  [Name in keyof Table & string]:
    | (Table[Name] extends Kind ? Name : never)
    | (Table[Name] extends Text | List ? never : `${Name}.${KeyOf<Kind, Table[Name]>}`);
}[keyof Table & string];

/** The keys of a table by what they name. An interface, so that the compiler computes them only once. */
interface Keys<Table> {
  text: KeyOf<Text, Table>;
  list: KeyOf<List, Table>;
  entry: KeyOf<Text | List | TextRecord, Table>;
}

/** A key that names a text of the table: what the properties and tables of screens hold. */
export type TextKeyOf<Table> = Keys<Table>["text"];

/** A key that names a text, a list or a record of texts. */
export type EntryKeyOf<Table> = Keys<Table>["entry"];

/** The result of a look-up. The compiler takes a wrong key for any key, and should complain only about the key. */
export type EntryOf<Table, Key> = Keys<Table>["entry"] extends Key
  ? string
  : Key extends Keys<Table>["text"]
    ? string
    : Key extends Keys<Table>["list"]
      ? string[]
      : Record<string, string>;

/**
 * Another language's table: it may lack entries of the English one, but has no others and none of another kind. Its
 * lists are as long as those that English holds `as const`.
 */
export type TranslationOf<English> = {
  readonly [Name in keyof English]?: English[Name] extends string
    ? string
    : English[Name] extends List
      ? TextsInPlaceOf<English[Name]>
      : English[Name] extends Plural
        ? Plural
        : TranslationOf<English[Name]>;
};

type TextsInPlaceOf<Texts extends List> = { readonly [Position in keyof Texts]: string };

/** The words of a name, however it is written: "toolRPMAdjustment" and "tool-RPM_adjustment" have the same three. */
export const wordsOf = (name: string): readonly string[] =>
  name.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? [];

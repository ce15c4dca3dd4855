/** In millimetres. */
const largest = 99_999;

/** The number that a text reads as. Many keyboards in Brazil have a comma only. */
export function diameterIn(text: string): number | undefined {
  const number = Number(text.replace(",", "."));
  return text.trim() === "" || Number.isNaN(number) ? undefined : number;
}

/** What the field shows once its text has been changed. */
export function typeDiameter(typed: string, before: string): string {
  const diameter = diameterIn(typed);
  if (diameter === undefined) return "";
  if (diameter > largest) return before;
  // "6." and "6,0" are on the way to another number.
  return /[.,]/.test(typed) ? typed : String(diameter);
}

import { withLatinDigits } from "#/foundation/format/numbers";

/** In millimetres. */
const largest = 99_999;

/** Reads a comma as a decimal point: many keyboards in Brazil have nothing else. Undefined for what is no number. */
export function diameterIn(text: string): number | undefined {
  const number = Number(withLatinDigits(text).replace(",", "."));
  return text.trim() === "" || Number.isNaN(number) ? undefined : number;
}

/** What the field shows after a change. */
export function typeDiameter(typed: string, before: string): string {
  const diameter = diameterIn(typed);
  if (diameter === undefined) return "";
  if (diameter > largest) return before;
  // "6." and "6,0" may become another number, so they stay as typed.
  return /[.,]/.test(typed) ? typed : String(diameter);
}

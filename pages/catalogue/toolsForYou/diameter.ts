import { withLatinDigits } from "#/foundation/format/numbers";

/** In millimetres. */
const largest = 99_999;

/** Reads a comma as a decimal point: many keyboards in Brazil have nothing else. Undefined for what is no diameter. */
export function diameterIn(text: string): number | undefined {
  const number = Number(withLatinDigits(text).replace(",", "."));
  return text.trim() !== "" && number <= largest ? number : undefined;
}

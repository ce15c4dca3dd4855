import { dash } from "#/common/text/dash";

type Amount = number | string | null | undefined;

/** Those of Arabic, Persian, Hindi, Telugu and Thai keyboards, and wide ones, each from 0 to 9. */
const otherDigits = "٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९౦౧౨౩౪౫౬౭౮౯๐๑๒๓๔๕๖๗๘๙０１２３４５６７８９";

/** The back end knows no digits but these. */
export const withLatinDigits = (text: string): string =>
  text.replace(new RegExp(`[${otherDigits}]`, "g"), (digit) =>
    String(otherDigits.indexOf(digit) % 10),
  );

/** A comma before every three digits, counted from the end of the first run of digits. */
export function moneyFormat(value: number | string): string {
  return String(value).replace(/\d+/, (digits) => digits.replace(/\B(?=(\d{3})+$)/g, ","));
}

/** Undefined for an empty value, a dash for something that is not a number. */
function ifKnown(value: Amount, write: (known: number | string) => string): string | undefined {
  if (value === "" || value === null || value === undefined) return undefined;
  return /\d/.test(String(value)) ? write(value) : dash;
}

/** The same, if there is a number. */
export function usNumberFormat(value: number | string): string;
export function usNumberFormat(value: Amount): string | undefined;
export function usNumberFormat(value: Amount): string | undefined {
  return ifKnown(value, moneyFormat);
}

/** One decimal for a fraction, none for a whole number. */
export function usNumberHabletoFix(value: Amount): string | undefined {
  return ifKnown(value, (known) =>
    String(known).includes(".") ? Number(known).toFixed(1) : String(known),
  );
}

/** Always two decimals; false for what is no number. */
export function toDecimal2(value: Amount): string | false {
  const number = parseFloat(String(value));
  if (Number.isNaN(number)) return false;
  // 1.005 * 100 is a little less than 100.5, which would round down.
  return (Math.round(number * 100 * (1 + Number.EPSILON)) / 100).toFixed(2);
}

/** To the hundredth. The back end sends some amounts as texts, and sums such as 0.30000000000000004. */
export const moneyOf = (value: Amount): number => Number(toDecimal2(value) || NaN);

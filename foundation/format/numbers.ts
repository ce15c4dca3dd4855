import { dash } from "#/common/text/dash";

type Amount = number | string | null | undefined;

/** The zeros of the scripts with digits of their own, from Arabic and India's to wide ones. 1 to 9 follow each. */
const otherZeros = Array.from("٠۰०০੦૦୦௦౦೦൦๐໐၀០０", (zero) => zero.charCodeAt(0));

/** The back end knows no digits but these. */
export const withLatinDigits = (text: string): string =>
  text.replace(/[\u0660-\uff19]/g, (sign) => {
    const code = sign.charCodeAt(0);
    const zero = otherZeros.find((first) => code >= first && code <= first + 9);
    return zero === undefined ? sign : String(code - zero);
  });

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

type Amount = number | string | null | undefined;

/** A comma before every three digits, counted from the end of the first run of digits. */
export function moneyFormat(value: number | string): string {
  return String(value).replace(/\d+/, (digits) => digits.replace(/\B(?=(\d{3})+$)/g, ","));
}

/** The same, and nothing for what is empty. */
export function usNumberFormat(value: number | string): string;
export function usNumberFormat(value: Amount): string | undefined;
export function usNumberFormat(value: Amount): string | undefined {
  return value || value === 0 ? moneyFormat(value) : undefined;
}

/** One decimal for a fraction, none for a whole number. */
export function usNumberHabletoFix(value: Amount): string | undefined {
  if (!value && value !== 0) return undefined;
  const text = String(value);
  return text.includes(".") ? Number(text).toFixed(1) : text;
}

/** Always two decimals; false for what is no number. */
export function toDecimal2(value: Amount): string | false {
  const number = parseFloat(String(value));
  if (Number.isNaN(number)) return false;
  // 1.005 * 100 is a little less than 100.5, which would round down.
  return (Math.round(number * 100 * (1 + Number.EPSILON)) / 100).toFixed(2);
}

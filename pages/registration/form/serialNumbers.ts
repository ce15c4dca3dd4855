import { withLatinDigits } from "#/foundation/format/numbers";
import type { ProductRegisterState } from "#/foundation/store/records";

export type ProductKind = "tool" | "battery" | "charger";

export function productKind({
  isBattery,
  isCharger,
}: Pick<ProductRegisterState, "isBattery" | "isCharger">): ProductKind {
  if (isCharger) return "charger";
  return isBattery ? "battery" : "tool";
}

/** What each kind of product has printed on it. */
export const serialNumbers: Readonly<
  Record<ProductKind, { pattern: RegExp; longest: number; placeholderPrefix: string }>
> = {
  tool: { pattern: /^\d{9}$/, longest: 9, placeholderPrefix: "" },
  battery: {
    pattern: /^(?:[a-zA-Z]{2}|00)\d{1,2}\d{9}$/,
    longest: 13,
    placeholderPrefix: "xxx(x) - ",
  },
  charger: { pattern: /^\d{3}[a-zA-Z]\d{6}$/, longest: 10, placeholderPrefix: "x" },
};

export const bareToolLength = 10;

/** The numbers are printed in groups, which are no part of them. */
export const typedNumber = (text: string): string =>
  withLatinDigits(text)
    .replace(/[^0-9a-zA-Z]/g, "")
    .toUpperCase();

import {
  combineExtendExpireDateAndRewardWarrantyDate,
  transferWarranties,
} from "#/foundation/member/warranties";
import { traitsOf } from "#/foundation/settings/countries";
import type { RegisterProductInfo, RegisteredProduct } from "#/foundation/store/records";
import { dateFormat } from "#/foundation/text/dates";

const day = 24 * 3600 * 1000;

/** Where the warranty runs without an invoice, it runs from the day on which the tool was made. */
export function shownManufacturingDate(
  { manufacturingDate }: RegisterProductInfo,
  { manufacturingDateTime }: RegisteredProduct,
  country: string | undefined,
  hasInvoice: boolean,
): string | null | undefined {
  return traitsOf(country).grantsWarrantyWithoutInvoice && !hasInvoice && manufacturingDateTime
    ? dateFormat(manufacturingDateTime)
    : manufacturingDate;
}

interface WarrantyTerm {
  months: number;
  until: string | null;
}

/** What the registration has earned; nothing as long as the back end names no end. */
export function warrantyTerms(
  product: RegisteredProduct,
  country: string | undefined,
): { standard: WarrantyTerm; extended?: WarrantyTerm } | undefined {
  if (!product.extendExpireDate) return undefined;
  const { standardDuration, extraDuration } = transferWarranties(product);
  const endsWithoutInvoice = traitsOf(country).grantsWarrantyWithoutInvoice && !product.receipt;
  const end = endsWithoutInvoice ? product.standardWarrantyFinallyDate : product.standardExpireDate;
  return {
    standard: { months: standardDuration, until: dateFormat(end) },
    ...(extraDuration > 0 && {
      extended: {
        months: extraDuration,
        until: combineExtendExpireDateAndRewardWarrantyDate(product),
      },
    }),
  };
}

/** The last day of the warranty counts in full. */
export const isWarrantyOver = (
  { estimateWarrantyEnd }: RegisteredProduct,
  now = Date.now(),
): boolean => Boolean(estimateWarrantyEnd) && estimateWarrantyEnd! + day < now;

/** The chips that the app knows. */
export enum ProductCode {
  NxpNTag213 = 0,
  NxpNTag215 = 1,
  NxpNTag216 = 2,
  St25DV04K = 3,
  St25DV16K = 4,
  St25DV64K = 5,
  St25DV04KC = 6,
  St25DV16KC = 7,
  St25DV64KC = 8,
}

/** Makers of chips, by their numbers in ISO/IEC 7816-6. */
export enum Vendor {
  ST = 2,
  NXP = 4,
}

const familyTest =
  (...chips: ProductCode[]) =>
  (codeOrName: number | string): boolean =>
    chips.some((chip) => chip === codeOrName || ProductCode[chip] === codeOrName);

export const isSt25DVK = familyTest(
  ProductCode.St25DV04K,
  ProductCode.St25DV16K,
  ProductCode.St25DV64K,
);
export const isSt25DVKC = familyTest(
  ProductCode.St25DV04KC,
  ProductCode.St25DV16KC,
  ProductCode.St25DV64KC,
);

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

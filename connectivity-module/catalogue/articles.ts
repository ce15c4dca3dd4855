/** The catalogue has no SKUs, so no tool can be found by one. */
export const isSupportedWithSKU = (_sku?: string): boolean => false;

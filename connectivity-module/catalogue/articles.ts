/** No tool is listed with the codes under which shops sell it, so that none is found by them. */
export const isSupportedWithSKU = (_sku?: string): boolean => false;

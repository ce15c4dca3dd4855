import type {
  ProductRegisterState,
  RegisteredProduct,
  RegisteredProductEntry,
  RegisterProductInfo,
} from "../../../foundation/store/records";

/**
 * All tools of this run. The newest registration adds its own; one that is listed already (its invoice came
 * later, say) gets its new record.
 */
export function toolsOfRun(run: ProductRegisterState): RegisteredProductEntry[] {
  const { registerProductList: listed, invoice } = run;
  const products = [run.registerProductInfo, ...(run.kitRegisterProductInfo ?? [])];
  const records = [run.registerProductSuccessInfo, ...run.kitRegisterProductSuccessInfo];

  const entries = [...listed];
  // The kit's products are handed over only once, its records every time.
  for (let at = 0; at < Math.max(products.length, records.length); at++) {
    const [productInfo, record] = [products[at], records[at]];
    const known = listed.findIndex((entry) => isSameTool(entry, productInfo, record));
    const entry = listed[known];
    if (entry) {
      entries[known] = {
        ...entry,
        registerProductSuccessInfo: { ...entry.registerProductSuccessInfo, ...record },
        invoice: invoice || entry.invoice,
      };
    } else if (productInfo) {
      entries.push({ productInfo, registerProductSuccessInfo: record ?? {}, invoice });
    }
  }
  return entries;
}

function isSameTool(
  { productInfo: listed, registerProductSuccessInfo: { id } }: RegisteredProductEntry,
  product: RegisterProductInfo | undefined,
  record: RegisteredProduct | undefined,
): boolean {
  if (id !== undefined && record?.id !== undefined) return id === record.id;
  return listed.baretool === product?.baretool && listed.sn === product?.sn;
}

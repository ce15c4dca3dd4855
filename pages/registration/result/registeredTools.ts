import type { ProductRegisterState, RegisteredProductEntry } from "#/foundation/store/records";

/** All tools of this run: those that are listed already, and what the newest registration adds. */
export function toolsOfRun(run: ProductRegisterState): RegisteredProductEntry[] {
  const { registerProductList: listed, invoice } = run;
  const records = [run.registerProductSuccessInfo, ...run.kitRegisterProductSuccessInfo];
  const products = [run.registerProductInfo, ...(run.kitRegisterProductInfo ?? [])];
  const added = products
    .map((productInfo, at) => ({
      productInfo,
      registerProductSuccessInfo: records[at] ?? {},
      invoice,
    }))
    .filter((entry) => !listed.some((known) => isSameTool(known, entry)));
  return [...listed, ...added];
}

function isSameTool(one: RegisteredProductEntry, other: RegisteredProductEntry): boolean {
  const [id, otherId] = [one.registerProductSuccessInfo.id, other.registerProductSuccessInfo.id];
  if (id !== undefined && otherId !== undefined) return id === otherId;
  const { baretool, sn } = other.productInfo;
  return one.productInfo.baretool === baretool && one.productInfo.sn === sn;
}

import { FullServiceNotSold, fullServiceApi } from "../api/fullService";
import { unlessRefused } from "../api/http";
import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";

/** The order of full service for a tool. */
export interface FullServiceOrder {
  FSOrderID: number | string;
  activationHistoryId: number | string;
  purchaseDate?: string | null;
}

/**
 * The tool's full-service order, or null if it has none. Unless it was aborted, it also sets `bundledFS` in the store,
 * which the registration's screens read.
 */
export async function queryBundleFsDate(
  baretool: string,
  serialNumber: string,
  signal: AbortSignal,
): Promise<FullServiceOrder | null> {
  // The old value belonged to another tool.
  mainStore.dispatch(appActions.setBundledFS(false));
  const order = await orderOf(baretool, serialNumber);
  if (order?.purchaseDate && !signal.aborted) mainStore.dispatch(appActions.setBundledFS(true));
  return order;
}

async function orderOf(baretool: string, serialNumber: string): Promise<FullServiceOrder | null> {
  try {
    const reply = await unlessRefused(fullServiceApi.queryBundleDate(baretool, serialNumber));
    const sold = reply?.data.data?.[0];
    if (!sold) return null;
    const { orderId: FSOrderID, id: activationHistoryId, purchaseDate } = sold;
    return { FSOrderID, activationHistoryId, purchaseDate };
  } catch (failure) {
    if (failure instanceof FullServiceNotSold) return null;
    throw failure;
  }
}

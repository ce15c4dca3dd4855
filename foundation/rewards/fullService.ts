import { FullServiceNotSold, fullServiceApi } from "../api/fullService";
import { unlessRefused } from "../api/http";
import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";

/** The order with which a tool was sold. */
export interface FullServiceOrder {
  FSOrderID: number | string;
  activationHistoryId: number | string;
  purchaseDate?: string | null;
}

/**
 * The tool's full-service order, or null if it was sold without one. It also sets `bundledFS` of the store, which the
 * registration's screens read, as long as somebody waits for the answer.
 */
export async function queryBundleFsDate(
  baretool: string,
  serialNumber: string,
  signal: AbortSignal,
): Promise<FullServiceOrder | null> {
  // What it said was about another tool.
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

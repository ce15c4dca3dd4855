import { fullServiceApi } from "../api/fullService";
import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";

/** The order with which a tool was sold. */
export interface FullServiceOrder {
  FSOrderID: number | string;
  activationHistoryId: number | string;
  purchaseDate?: string | null;
}

/**
 * The tool's full-service order, if it was sold with one. It also sets `bundledFS` of the store, which the
 * registration's screens read, as long as somebody waits for the answer.
 */
export async function queryBundleFsDate(
  baretool: string,
  serialNumber: string,
  outdated: AbortSignal,
): Promise<FullServiceOrder | undefined> {
  const order = await orderOf(baretool, serialNumber);
  if (!outdated.aborted) {
    mainStore.dispatch(appActions.setBundledFS(Boolean(order?.purchaseDate)));
  }
  return order;
}

async function orderOf(
  baretool: string,
  serialNumber: string,
): Promise<FullServiceOrder | undefined> {
  try {
    const reply = await fullServiceApi.queryBundleDate(baretool, serialNumber);
    const sold = reply.data.data?.[0];
    return (
      sold && {
        FSOrderID: sold.orderId,
        activationHistoryId: sold.id,
        purchaseDate: sold.purchaseDate,
      }
    );
  } catch {
    // A tool can be registered without full service; so the member is not bothered.
    return undefined;
  }
}

import type { OperationOptions } from "../vocabulary/tools";

/**
 * Waits for requests that run at the same time. If some fail, it still waits for the others, then throws the failure
 * that is first in the list. With `failFast` it throws the earliest failure at once.
 */
export async function settle(
  requests: Array<Promise<unknown>>,
  { failFast }: OperationOptions,
): Promise<void> {
  if (failFast) {
    await Promise.all(requests);
    return;
  }
  for (const end of await Promise.allSettled(requests)) {
    if (end.status === "rejected") throw end.reason;
  }
}

import type { OperationOptions } from "../vocabulary/tools";

/**
 * Waits for requests that run at the same time. All of them have ended when it fails with the first failure,
 * in their order; with `failFast` it does not wait for the others.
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

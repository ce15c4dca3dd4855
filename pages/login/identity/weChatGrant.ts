import { keptGrant, type WeChatGrant } from "#/foundation/identity/keptSignIns";

const validMs = 30 * 24 * 3600 * 1000;

/** The stored grant while it may still be used. */
export async function validGrant(): Promise<WeChatGrant | undefined> {
  // If it can't be read, WeChat is asked again.
  const grant = await keptGrant.read().catch(() => undefined);
  return grant && Date.now() - grant.timestamp <= validMs ? grant : undefined;
}

export const saveGrant = (grant: Omit<WeChatGrant, "timestamp">): Promise<void> =>
  keptGrant.change((held) => ({ ...grant, timestamp: held?.timestamp ?? Date.now() }));

export function forgetGrant(): void {
  keptGrant.forget().catch(() => {
    console.warn("The login at WeChat could not be forgotten.");
  });
}

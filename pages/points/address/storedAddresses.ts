import { type ShippingAddress, shippingAddressApi } from "#/foundation/api/shippingAddresses";
import { loginCheck } from "#/foundation/session/memberSession";

export async function loadAddresses(): Promise<ShippingAddress[]> {
  const { data } = await shippingAddressApi.getShippingAddress();
  return data.data ?? [];
}

/**
 * Returns a function that saves a form's address, but never twice. If the reply was lost, the address may be stored
 * nevertheless: the next press looks for it, and changes it instead of adding another one.
 */
export function addressSaver() {
  let unanswered: ShippingAddress | undefined;
  return async (address: ShippingAddress): Promise<ShippingAddress> => {
    const checkLogin = loginCheck();
    const sent = unanswered;
    const stored = sent && (await loadAddresses()).find((other) => isSame(other, sent));
    // Whoever has logged in meanwhile would get the address.
    checkLogin();
    const saved = stored ? { ...address, id: stored.id, version: stored.version } : address;
    unanswered = saved;
    await shippingAddressApi.saveShippingAddress(saved);
    unanswered = undefined;
    return saved;
  };
}

/** Leaves out `version`, which the back end counts. It may also store an empty text as nothing. */
const isSame = (stored: ShippingAddress, { version: _version, ...sent }: ShippingAddress) =>
  Object.entries(sent).every(
    ([field, value]) => (stored[field as keyof ShippingAddress] ?? "") === (value ?? ""),
  );

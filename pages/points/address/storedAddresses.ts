import { type ShippingAddress, shippingAddressApi } from "#/foundation/api/shippingAddresses";

export async function loadAddresses(): Promise<ShippingAddress[]> {
  const { data } = await shippingAddressApi.getShippingAddress();
  return data.data ?? [];
}

/**
 * Saves what a form holds, once. An address whose reply was lost may be stored nevertheless: the next press looks for it
 * first, and changes it in place of adding another.
 */
export function addressSaver() {
  let unanswered: ShippingAddress | undefined;
  return async (address: ShippingAddress): Promise<ShippingAddress> => {
    const sent = unanswered;
    const stored = sent && (await loadAddresses()).find((other) => isSame(other, sent));
    const saved = stored ? { ...address, id: stored.id, version: stored.version } : address;
    unanswered = saved;
    await shippingAddressApi.saveShippingAddress(saved);
    unanswered = undefined;
    return saved;
  };
}

/** The back end counts the versions, and may keep nothing where the form has an empty text. */
const isSame = (stored: ShippingAddress, { version: _version, ...sent }: ShippingAddress) =>
  Object.entries(sent).every(
    ([field, value]) => (stored[field as keyof ShippingAddress] ?? "") === (value ?? ""),
  );

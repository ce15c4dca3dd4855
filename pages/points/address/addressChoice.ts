import type { ShippingAddress } from "#/foundation/api/shippingAddresses";
import { splitAddress } from "#/foundation/format/brazil";
import { traitsOf } from "#/foundation/settings/countries";
import type { ConsumerInfo } from "#/foundation/store/records";

/** A new address, filled in from the member's profile. */
export const addressOfProfile = (member: ConsumerInfo): ShippingAddress => ({
  cpf: member.cpf,
  shippingUserEmail: member.email,
  shippingUserName: member.name,
  shippingUserPhone: member.cellphone,
  shippingState: member.province,
  shippingCity: member.city,
  shippingLine1: member.shippingAddress,
  shippingPostcode: member.postalCode,
});

type Obstacle = "incomplete" | "noEmail" | "noTaxNumber";

/** Why a gift cannot be sent to an address yet. */
export function obstacleTo(
  address: ShippingAddress,
  member: ConsumerInfo,
  isPostalGift: boolean,
): Obstacle | undefined {
  const { splitsAddresses, needsTaxNumberForGifts } = traitsOf(member.country);
  if (isPostalGift) {
    const parts = Object.values(splitAddress(address.shippingLine1));
    if (address.flag === 0 || (splitsAddresses && parts.includes(""))) return "incomplete";
  }
  if (!needsTaxNumberForGifts) return undefined;
  if (!member.email && !address.shippingUserEmail) return "noEmail";
  return member.cpf || address.cpf ? undefined : "noTaxNumber";
}

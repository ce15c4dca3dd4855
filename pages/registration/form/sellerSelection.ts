import type { SellerSelection } from "#/foundation/navigation/params/registration";
import type { RegisterProductInfo } from "#/foundation/store/records";

export const sellerOf = ({
  type,
  value,
}: SellerSelection): Pick<RegisterProductInfo, "fromSeller" | "fromSellerId" | "fromSellerType"> =>
  type === "input"
    ? { fromSeller: value, fromSellerId: null, fromSellerType: null }
    : { fromSeller: value.name, fromSellerId: value.id, fromSellerType: value.type };

/** The text cut where the searched one stands in it: every second piece is a match. */
export function cutAtMatches(text: string, searched: string): string[] {
  if (!searched) return [text];
  const literal = searched.replace(/[\\^$.*+?()[\]{}|]/g, "\\$&");
  return text.split(new RegExp(`(${literal})`, "gi"));
}

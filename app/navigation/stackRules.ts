import type { RouteName } from "#/foundation/navigation/routeParams";

export interface StackEntry {
  name: RouteName;
  params?: object;
}

const alone: readonly RouteName[] = ["HomePage", "loginPage", "maintenance", "IpCountry"];
const closing: readonly RouteName[] = ["successful", "orderSuccessful"];
/** They share one record, so only one registration can be open. */
const registration: readonly RouteName[] = [
  "scan",
  "welcome",
  "register",
  "sellerSelect",
  "uploadInvoice",
  "success",
];

function param(entry: StackEntry, name: string): unknown {
  return (entry.params as Record<string, unknown> | undefined)?.[name];
}

/** What stays in the stack after a move, so that "back" never leads to a step that is over. */
export function tidyStack<Entry extends StackEntry>(routes: readonly Entry[]): readonly Entry[] {
  const top = routes.at(-1);
  const first = routes[0];
  if (!top || !first || routes.length === 1) return routes;
  if (alone.includes(top.name)) return [top];
  if (closing.includes(top.name)) return routes.length > 2 ? [first, top] : routes;
  if (registration.includes(top.name)) {
    // One that begins above another page, such as a message, ends the one below that.
    const below = routes.findLastIndex(({ name }) => !registration.includes(name));
    const kept = routes.filter(({ name }, at) => at > below || !registration.includes(name));
    if (kept.length < routes.length) return tidyStack(kept);
  }
  if (top.name === "success") {
    // An invoice that was brought later leads back to the member's tools.
    if (param(top, "fromMytool")) return routes.filter(({ name }) => name !== "uploadInvoice");
    // Of a registration only its results stay.
    return routes.filter((entry) => entry === first || entry === top || entry.name === "success");
  }
  if (top.name === "withdrawStatus" && top.params && !param(top, "success")) {
    return routes.filter((entry) => entry.name !== "withDraw");
  }
  if (top.name === "couponStatus" && routes.some((entry) => entry.name === "redeemCoupon")) {
    return routes.filter((entry) => entry.name !== "redeemCoupon").map(withRefresh);
  }
  if (top.name === "ciam" && param(top, "type") === "logout" && routes.length > 2) return [top];
  return routes;
}

/** The coupon list reads the record it was opened with, so the flag goes into that very record. */
function withRefresh<Entry extends StackEntry>(entry: Entry): Entry {
  if (entry.name !== "coupon") return entry;
  if (!entry.params) return { ...entry, params: { refresh: true } };
  Object.assign(entry.params, { refresh: true });
  return entry;
}

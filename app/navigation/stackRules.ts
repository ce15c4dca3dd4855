import type { RouteName } from "#/foundation/navigation/routeParams";

export interface StackEntry {
  name: RouteName;
  params?: object;
}

const alone: readonly RouteName[] = ["HomePage", "loginPage", "maintenance", "IpCountry"];
const closing: readonly RouteName[] = ["successful", "orderSuccessful"];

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
  if (top.name === "success") {
    // An invoice that was brought later leads back to the member's tools. Below them a registration may be waiting.
    if (param(top, "fromMytool"))
      return routes.filter((entry) => entry.name !== "uploadInvoice" || entry !== routes.at(-2));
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

import { describe, expect, test } from "vitest";

import type { RouteName } from "#/foundation/navigation/routeParams";

import { type StackEntry, tidyStack } from "./stackRules";

const names = (routes: readonly StackEntry[]) => routes.map((entry) => entry.name).join(" ");
const stack = (text: string, params?: object): StackEntry[] => {
  const routes = text.split(" ").map((name): StackEntry => ({ name: name as RouteName }));
  if (params) routes[routes.length - 1]!.params = params;
  return routes;
};

describe("the stack after a move", () => {
  test.each([
    ["AuthLoading HomePage", undefined, "HomePage"],
    ["HomePage profile ciam loginPage", undefined, "loginPage"],
    ["HomePage coupon maintenance", undefined, "maintenance"],
    ["HomePage reviewCenter submitReview successful", undefined, "HomePage successful"],
    ["HomePage successful", undefined, "HomePage successful"],
    ["HomePage register uploadInvoice success", undefined, "HomePage success"],
    ["HomePage success register success", undefined, "HomePage success success"],
    [
      "HomePage register uploadInvoice myTools uploadInvoice success",
      { fromMytool: true },
      "HomePage myTools success",
    ],
    ["HomePage success scan message scan", undefined, "HomePage message scan"],
    [
      "HomePage wallet withDraw withdrawStatus",
      { success: false },
      "HomePage wallet withdrawStatus",
    ],
    ["HomePage wallet withDraw withdrawStatus", {}, "HomePage wallet withdrawStatus"],
    [
      "HomePage wallet withDraw withdrawStatus",
      { success: true },
      "HomePage wallet withDraw withdrawStatus",
    ],
    [
      "HomePage wallet withDraw withdrawStatus",
      undefined,
      "HomePage wallet withDraw withdrawStatus",
    ],
    ["HomePage ciam", { type: "logout" }, "HomePage ciam"],
    ["HomePage profile ciam", { type: "logout" }, "ciam"],
    ["HomePage profile ciam", { type: 1 }, "HomePage profile ciam"],
  ])("%s with %o becomes %s", (before, params, after) => {
    expect(names(tidyStack(stack(before, params)))).toBe(after);
  });

  test("a redeemed coupon makes the coupon list below load again, in the record it already reads", () => {
    const seen = { tab: 1 };
    const routes: StackEntry[] = [
      { name: "HomePage" },
      { name: "coupon", params: seen },
      { name: "redeemCoupon" },
      { name: "couponStatus" },
    ];
    const tidy = tidyStack(routes);
    expect(names(tidy)).toBe("HomePage coupon couponStatus");
    expect(tidy[1]!.params).toBe(seen);
    expect(seen).toEqual({ tab: 1, refresh: true });
  });
});

import { expect, test } from "vitest";

import { CustomRouter } from "./CustomRouter";

const config = {
  routeNames: ["HomePage", "coupon", "couponStatus"],
  routeParamList: {},
  routeGetIdList: {},
};

test.each([
  ["as it was", undefined, { tab: 1, month: 5 }],
  ["with one parameter changed", { month: 6 }, { tab: 1, month: 6 }],
])("an open page is returned to %s", (_case, change, params) => {
  const router = CustomRouter({});
  const state = router.getRehydratedState(
    {
      routes: [
        { name: "HomePage" },
        { name: "coupon", params: { tab: 1, month: 5 } },
        { name: "couponStatus" },
      ],
    },
    config,
  );
  const next = router.getStateForAction(
    state,
    router.actionCreators!.returnTo!("coupon", change),
    config,
  );
  expect(next?.routes.map((route) => [route.name, route.params])).toEqual([
    ["HomePage", undefined],
    ["coupon", params],
  ]);
});

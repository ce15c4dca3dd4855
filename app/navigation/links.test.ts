import { expect, test } from "vitest";

import { routeOfLink } from "./links";

test.each([
  ["consumer://coupon", "coupon"],
  ["consumer://HomePage/", "HomePage"],
  ["consumer://AccountDeletion", "accountDeletion"],
  ["consumer://coupon?refresh=true", "coupon"],
  ["consumer://ciam?type=logout", undefined],
  ["consumer://myBuddyView?link=https://example.org", undefined],
  ["consumer://status", undefined],
  ["consumer://constructor", undefined],
  ["consumer://nowhere", undefined],
  ["consumer://a/b/c", undefined],
  ["%%%", undefined],
  ["", undefined],
])("%s opens %s", (address, route) => {
  expect(routeOfLink(address)).toBe(route);
});

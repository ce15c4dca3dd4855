import { expect, test } from "vitest";

import type { ServiceMessage } from "../../../foundation/api/messages";
import { countsAfterReading, withPage, withRead } from "./inbox";

const message = (id: number, status: string): ServiceMessage => ({
  id,
  status,
  title: "",
  content: "",
  messageType: "SERVICE",
});

test("unread messages stand first, each group as the server sorts it", () => {
  const first = withPage([], [message(1, "Y"), message(2, "N"), message(3, "Y"), message(4, "N")]);
  expect(first.map(({ id }) => id)).toEqual([2, 4, 1, 3]);
  // Number 3 has slipped onto the next page.
  const both = withPage(first, [message(3, "Y"), message(5, "N")]);
  expect(both.map(({ id }) => id)).toEqual([2, 4, 5, 1, 3]);
  // A message that is being read keeps its place under the finger.
  expect(withRead(both, 2).map(({ id, read }) => [id, read])).toEqual([
    [2, true],
    [4, false],
    [5, false],
    [1, true],
    [3, true],
  ]);
});

const counts = { total: 3, marketing: 0, service: 2, system: 1 };

test.each([
  ["its own kind", { msgType: "SERVICE" }, { ...counts, total: 2, service: 1 }],
  ["the kind of a push message", { messageType: "SYSTEM" }, { ...counts, total: 2, system: 0 }],
  ["no count below 0", { msgType: "MARKETING" }, counts],
] as const)("reading lowers %s", (_what, kind, expected) => {
  expect(countsAfterReading(counts, { ...message(1, "N"), ...kind })).toEqual(expected);
});

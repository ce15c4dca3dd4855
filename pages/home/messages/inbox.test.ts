import { expect, test } from "vitest";

import type { ServiceMessage } from "#/foundation/api/messages";

import { asRow, countsAfterReading, unreadFirst } from "./inbox";

const message = (id: number, status: string): ServiceMessage => ({
  id,
  status,
  title: "",
  content: "",
  messageType: "SERVICE",
});

test("unread messages stand first, each group as the server sorts it", () => {
  const rows = [message(1, "Y"), message(2, "N"), message(3, "Y"), message(4, "N")].map(asRow);
  const opened = rows.map((row) => ({ ...row, read: true }));
  expect(unreadFirst(opened).map(({ id }) => id)).toEqual([2, 4, 1, 3]);
});

const counts = { total: 3, marketing: 0, service: 2, system: 1 };

test.each([
  ["its own kind", { msgType: "SERVICE" }, { ...counts, total: 2, service: 1 }],
  ["the kind of a push message", { messageType: "SYSTEM" }, { ...counts, total: 2, system: 0 }],
  ["no count below 0", { msgType: "MARKETING" }, counts],
] as const)("reading lowers %s", (_what, kind, expected) => {
  expect(countsAfterReading(counts, { ...message(1, "N"), ...kind })).toEqual(expected);
});

import { expect, test } from "vitest";

import { withoutMalformedRows } from "./malformedRows";

test.each([
  ["rows", { data: [null, { id: 1 }, "odd", { id: 2 }] }, { data: [{ id: 1 }, { id: 2 }] }],
  ["lists within rows", [{ parts: [{ id: 1 }, null] }], [{ parts: [{ id: 1 }] }]],
  ["texts", { data: ["Drills", null, {}, "Saws"] }, { data: ["Drills", "Saws"] }],
  ["no list", { data: null, total: 0 }, { data: null, total: 0 }],
  ["bytes", new Uint8Array([1, 2]).buffer, new Uint8Array([1, 2]).buffer],
])("%s", (_name, body, sound) => {
  expect(withoutMalformedRows(body)).toEqual(sound);
});

test("rows that lack what the app needs", () => {
  const wood = { trade: "Wood", branches: [{ id: 1 }] };
  const body = { data: [{ id: 1 }, { trade: null, branches: [] }, wood], total: 3 };
  expect(withoutMalformedRows(body, ["trade", "branches"])).toEqual({ data: [wood], total: 3 });
});

// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { keyValue } from "#/platform/keyValue";

const read = async (key: string) => {
  // A new instance of the module, as after a restart: only the phone's storage is left.
  vi.resetModules();
  const { StorageOpt } = await import("./expiringStorage");
  return new Promise((resolve) => StorageOpt.loaddata(key, resolve));
};

beforeEach(() => {
  vi.useFakeTimers({ toFake: ["Date"] });
});
afterEach(() => {
  vi.useRealTimers();
});

test("entries survive a restart until they expire or are deleted", async () => {
  const { StorageOpt } = await import("./expiringStorage");
  StorageOpt.save("stays", { seen: true });
  StorageOpt.save("expires", "soon", 1000);
  StorageOpt.save("deleted", 1);
  StorageOpt.delete("deleted");
  await vi.waitFor(async () => expect(await read("expires")).toBe("soon"), 30_000);

  vi.advanceTimersByTime(2000);
  expect(await Promise.all(["stays", "expires", "deleted", "never saved"].map(read))).toEqual([
    { seen: true },
    "",
    "",
    "",
  ]);
});

test.each(["{broken", '[["stays",null]]'])("%s counts as nothing", async (stored) => {
  vi.spyOn(console, "warn").mockReturnValue();
  await keyValue.set("expiringStorage", stored);
  expect(await read("stays")).toBe("");
});

test("what a storage that fails once holds is not written over", async () => {
  vi.spyOn(console, "warn").mockReturnValue();
  await keyValue.set("expiringStorage", '[["seen",{"value":1,"expires":null}]]');
  vi.resetModules();
  const { StorageOpt } = await import("./expiringStorage");
  const phone = await import("#/platform/keyValue");
  vi.spyOn(phone.keyValue, "get").mockRejectedValueOnce(new Error("disk"));
  expect(await new Promise((resolve) => StorageOpt.loaddata("seen", resolve))).toBe("");

  StorageOpt.save("later", 2);
  await vi.waitFor(async () => expect(await read("later")).toBe(2), 30_000);
  expect(await read("seen")).toBe(1);
});

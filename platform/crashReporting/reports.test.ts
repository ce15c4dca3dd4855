import { afterEach, expect, test, vi } from "vitest";

import { reportsKeptBy } from "./reports";

vi.hoisted(() => vi.stubEnv("EXPO_PUBLIC_CRASH_COLLECTOR", "https://reports.example"));
afterEach(() => vi.unstubAllGlobals());

test("a fatal error is reported at the next start with a network", async () => {
  const collector = vi.fn<(address: string, init: { body: string }) => Promise<void>>();
  vi.stubGlobal("fetch", collector);
  let kept: string | null = null;
  const start = () =>
    reportsKeptBy({
      read: async () => kept,
      write: async (report) => void (kept = report),
      clear: async () => void (kept = null),
    });
  const sent = () => collector.mock.calls.map(([, init]) => JSON.parse(init.body) as object);
  const settled = () => new Promise((resolve) => setTimeout(resolve));

  start().recordFatal(new RangeError("too far"));
  expect(kept).toContain("too far");
  expect(collector).not.toHaveBeenCalled();

  collector.mockRejectedValueOnce(new TypeError("offline"));
  start().sendKept();
  await settled();
  start().sendKept();
  await settled();
  start().sendKept();
  await settled();
  const report = expect.objectContaining({ name: "RangeError", message: "too far" }) as unknown;
  expect(sent()).toEqual([report, report]);
});

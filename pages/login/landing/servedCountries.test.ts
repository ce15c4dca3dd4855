import { expect, test, vi } from "vitest";

import { appSettings } from "#/foundation/settings/appSettings";

import { getCountryList } from "./servedCountries";

const rows = [{ value: "MY", description: "Malaysia" }];
const answer = (status: number) => new Response(JSON.stringify({ data: rows }), { status });

test("China's back end names the countries when the other one stays silent", async () => {
  vi.useFakeTimers();
  vi.spyOn(console, "warn").mockImplementation(() => {});
  Object.assign(appSettings.currentEnv, { baseURL: "https://one", china_baseUrl: "https://two" });
  const silent = (signal: AbortSignal) =>
    new Promise<Response>((_, reject) => {
      signal.addEventListener("abort", () => reject(new Error("aborted")));
    });
  const fetched = vi
    .spyOn(globalThis, "fetch")
    .mockImplementation((address, options) =>
      address === "https://one/api/masterdata-service/syspar/find/type/COUNTRY"
        ? silent(options!.signal!)
        : Promise.resolve(answer(200)),
    );

  const list = getCountryList();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await list).toEqual(rows);

  fetched.mockImplementation(async () => answer(503));
  await expect(getCountryList()).rejects.toThrow("503");
});

// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";

import { countryApi } from "../api/countries";
import { usePlaces } from "./usePlaces";

const toast = vi.hoisted(() => vi.fn<(text: string) => void>());
vi.mock("#/common/overlays/toast", () => ({ Toast: { info: toast } }));

const reply = <Data>(data: Data) => ({ status: 200, headers: new Headers(), data });

/** The requests for cities, by province. They are answered by hand. */
let asked: { province: unknown; answer: (cities?: string[]) => Promise<void> }[] = [];

beforeEach(() => {
  asked = [];
  toast.mockClear();
  vi.spyOn(countryApi, "getProvinces").mockResolvedValue(
    reply([
      { id: 1, province: "Penang" },
      { id: 2, province: "Johor" },
    ]),
  );
  vi.spyOn(countryApi, "getCities").mockImplementation(
    (province) =>
      new Promise((resolve, reject) => {
        const answer = (cities?: string[]) =>
          act(async () => {
            if (cities) resolve(reply(cities.map((city, cityid) => ({ city, cityid }))));
            else reject(new Error("No answer."));
            await Promise.resolve();
          });
        asked.push({ province, answer });
      }),
  );
});

async function openAddress(province: string) {
  const hook = renderHook((address) => usePlaces({ country: "MY", ...address }), {
    initialProps: { province },
  });
  await vi.waitFor(() => expect(asked).toHaveLength(1), 30_000);
  return { ...hook, cities: () => hook.result.current.options.city.map(({ text }) => text) };
}

test("another state empties the city, and shows no city of the state before", async () => {
  const { result, rerender, cities } = await openAddress("Penang");
  await asked[0]!.answer(["Butterworth"]);
  expect(cities()).toEqual(["Butterworth"]);
  expect(result.current.options.province.map(({ value }) => value)).toEqual([
    { province: "Penang", provinceid: 1 },
    { province: "Johor", provinceid: 2, city: "", cityid: "" },
  ]);

  rerender({ province: "Johor" });
  expect(cities()).toEqual([]);
  rerender({ province: "Penang" });
  rerender({ province: "Johor" });
  expect(asked.map(({ province }) => province)).toEqual([1, 2, 1, 2]);
  await asked[3]!.answer(["Muar"]);
  await asked[2]!.answer(["Butterworth"]);
  expect(cities()).toEqual(["Muar"]);
});

test("a press asks again for cities that have not come, and shows them then", async () => {
  vi.spyOn(countryApi, "getProvinces").mockRejectedValueOnce(new Error("No answer."));
  const { result } = renderHook(() => usePlaces({ country: "MY", province: "Johor" }));
  await act(async () => {});
  // The states have to come first.
  await act(async () => result.current.open("city"));
  expect(result.current).toMatchObject({ opened: undefined, isWaiting: true });
  await asked[0]!.answer();
  expect(toast).toHaveBeenCalledOnce();
  expect(result.current).toMatchObject({ opened: undefined, isWaiting: false });

  act(() => result.current.open("city"));
  await asked[1]!.answer(["Muar"]);
  expect(result.current).toMatchObject({ opened: "city", isWaiting: false });
  act(() => result.current.close());
  expect(result.current.opened).toBeUndefined();
});

test("a press on the city offers the states while none is chosen", async () => {
  const { result } = renderHook(() => usePlaces({ country: "MY", province: "" }));
  await act(async () => result.current.open("city"));
  expect(result.current.opened).toBe("province");
});

import { beforeEach, expect, onTestFinished, test, vi } from "vitest";

import { plugInCentral } from "../bluetooth";
import type { Central, RadioState } from "../bluetooth/contract";
import { permissionNames } from "./contract";
import { permissions } from "./index.ios";

type Status = "undetermined" | "granted" | "denied";

/** What the member has answered so far, and how they answer the next dialog. */
const phone = vi.hoisted(() => ({
  status: "undetermined" as Status,
  hasPlaces: true,
  questions: 0,
  /** Closes the open dialog. The one for the location forgets its first caller when there is a second one. */
  decide: (_status: Status) => {},
  become: (_state: "active" | "inactive" | "background") => {},
}));

vi.mock("react-native", () => ({
  AppState: {
    addEventListener(_name: string, listener: typeof phone.become) {
      phone.become = listener;
      return { remove: () => {} };
    },
  },
}));

vi.mock("expo-location", () => {
  const answer = () => ({
    granted: phone.status === "granted",
    canAskAgain: phone.status !== "denied",
  });
  return {
    hasServicesEnabledAsync: async () => phone.hasPlaces,
    getForegroundPermissionsAsync: async () => answer(),
    requestForegroundPermissionsAsync: async () => {
      if (phone.status !== "undetermined") return answer();
      phone.questions++;
      return new Promise((resolve) => {
        phone.decide = (status) => {
          phone.status = status;
          resolve(answer());
        };
      });
    },
  };
});
vi.mock("expo-camera", () => ({}));
vi.mock("expo-contacts", () => ({}));
vi.mock("expo-notifications", () => ({}));

beforeEach(
  () => void Object.assign(phone, { status: "undetermined", hasPlaces: true, questions: 0 }),
);

const { fineLocation, coarseLocation, bluetoothScan } = permissionNames;

test.each([
  ["undetermined", "denied"],
  ["granted", "granted"],
  ["denied", "never_ask_again"],
] as const)("a permission that is %s counts as %s, without a question", async (status, held) => {
  phone.status = status;
  expect(await permissions.check(coarseLocation)).toBe(held);
  expect(phone.questions).toBe(0);
});

test("two requests for the location share one dialog and its answer", async () => {
  const both = permissions.request([fineLocation, coarseLocation]);
  const another = permissions.request([fineLocation]);
  await vi.waitFor(() => expect(phone.questions).toBe(1));
  phone.decide("granted");
  expect(await Promise.all([both, another])).toEqual([["granted", "granted"], ["granted"]]);

  // "Allow once" lasts until the member has been away for a while.
  phone.status = "undetermined";
  const next = permissions.request([fineLocation]);
  await vi.waitFor(() => expect(phone.questions).toBe(2));
  phone.decide("denied");
  expect(await next).toEqual(["never_ask_again"]);
});

test("locking the phone closes the dialog, and the next request opens it again", async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const first = permissions.request([fineLocation]);
  await vi.waitFor(() => expect(phone.questions).toBe(1));
  phone.become("inactive");
  phone.become("background");
  phone.become("active");
  await vi.advanceTimersByTimeAsync(1000);
  expect(await first).toEqual(["denied"]);

  const next = permissions.request([fineLocation]);
  await vi.waitFor(() => expect(phone.questions).toBe(2));
  phone.decide("granted");
  expect(await next).toEqual(["granted"]);
});

test("a request for the location ends at once while location services are off", async () => {
  phone.hasPlaces = false;
  expect(await permissions.request([fineLocation])).toEqual(["denied"]);
  expect(phone.questions).toBe(0);
});

test.each<[RadioState, string]>([
  ["PoweredOn", "granted"],
  ["PoweredOff", "granted"],
  ["Unauthorized", "never_ask_again"],
])("Bluetooth that is %s counts as %s", async (state, held) => {
  plugInCentral({ state: async () => state } as Partial<Central> as Central);
  expect(await permissions.check(bluetoothScan)).toBe(held);
  expect(await permissions.request([bluetoothScan])).toEqual([held]);
});

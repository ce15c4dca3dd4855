import { firstValueFrom } from "rxjs";
import { afterEach, expect, test, vi } from "vitest";

import { permissions } from "#/platform/permissions";
import { type PermissionName, permissionNames } from "#/platform/permissions/contract";
import { phone, phoneSignals } from "#/platform/standIn";

import { host } from "../host/host";
import { environment } from "./environment";

const { permissionsClient, systemSettingClient, analyticsClient } = environment;
const usual = { ...phone };
afterEach(() => {
  Object.assign(phone, usual);
  vi.restoreAllMocks();
});

/** Sets how the member answers when asked for these permissions. All others are already granted. */
function answer(answers: Partial<Record<PermissionName, "denied" | "never_ask_again">>) {
  phone.heldPermission = (name) => (name in answers ? "ask" : "granted");
  phone.askPermission = async (name) => answers[name] ?? "granted";
}

const places = (fineLocation: string, coarseLocation = "GRANTED") => ({
  fineLocation,
  coarseLocation,
});

type Call = Exclude<keyof typeof permissionsClient, "checkKnowsRefusals">;
test.each<[string, Parameters<typeof answer>[0], Call, unknown]>([
  ["Bluetooth", {}, "checkBLEPermission", "GRANTED"],
  [
    "half of Bluetooth",
    { [permissionNames.bluetoothConnect]: "denied" },
    "checkBLEPermission",
    "REQUESTABLE",
  ],
  [
    "half of Bluetooth, asked",
    { [permissionNames.bluetoothScan]: "denied" },
    "requestBLEPermission",
    "DENIED",
  ],
  [
    "the rough place",
    { [permissionNames.fineLocation]: "denied" },
    "checkLocationPermission",
    places("REQUESTABLE"),
  ],
  [
    "the rough place, asked",
    { [permissionNames.fineLocation]: "denied" },
    "requestLocationPermission",
    places("REQUESTABLE"),
  ],
  [
    "no place for good",
    {
      [permissionNames.fineLocation]: "never_ask_again",
      [permissionNames.coarseLocation]: "never_ask_again",
    },
    "requestLocationPermission",
    places("DENIED", "DENIED"),
  ],
])("permissions: %s", async (_case, answers, ask, result) => {
  answer(answers);
  expect(await firstValueFrom<unknown>(permissionsClient[ask]())).toEqual(result);
});

test("a check tells a refusal for good wherever the phone does", async () => {
  vi.spyOn(permissions, "check").mockImplementation(async (name) =>
    name === permissionNames.bluetoothConnect ? "granted" : "never_ask_again",
  );
  expect(await firstValueFrom(permissionsClient.checkBLEPermission())).toBe("DENIED");
  expect(await firstValueFrom(permissionsClient.checkLocationPermission())).toEqual(
    places("DENIED", "DENIED"),
  );
});

test("the place is told once, and its switch as long as somebody listens", async () => {
  const place = { latitude: 12.9, longitude: 77.6, accuracy: 30, time: 1700 };
  phone.position = () => place;
  expect(await firstValueFrom(systemSettingClient.getCurrentPosition())).toEqual(place);

  const warned = vi.spyOn(console, "warn").mockReturnValue();
  phone.locationEnabled = () => false;
  await expect(firstValueFrom(systemSettingClient.getCurrentPosition(true))).rejects.toThrow("off");
  expect(warned).toHaveBeenCalledWith("GetCurrentGPSPosition Error");

  const heard: boolean[] = [];
  const listener = systemSettingClient.locationAvailabilityChange$.subscribe((isOn) => {
    heard.push(isOn);
  });
  phoneSignals.locationSwitched.tell(true);
  listener.unsubscribe();
  phoneSignals.locationSwitched.tell(false);
  expect(heard).toEqual([true]);
});

test("the host counts views and events under readable names", () => {
  analyticsClient.trackView("before the host is known");
  const counted: unknown[] = [];
  const count = (...entry: unknown[]) => void counted.push(entry);
  host.options = {
    I18n: { locale: "en", translations: {} },
    onTrackView: count,
    onTrackEvent: count,
  };
  analyticsClient.trackView("toolDetailsPage");
  analyticsClient.trackView("Connected Tools Page online");
  analyticsClient.trackEvent("tool_authorizedRTH18V", { category: "Tool", label: "own" });
  expect(counted).toEqual([
    ["Tool Details Page", undefined],
    ["Connected Tools Page Online", undefined],
    ["Tool Authorized RTH 18 V", { category: "Tool", label: "Connectivity" }],
  ]);
});

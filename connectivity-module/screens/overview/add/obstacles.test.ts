import { afterEach, expect, test } from "vitest";

import type { CommonState } from "#/connectivity-module/state/common/common";
import { moduleActions } from "#/connectivity-module/state/module";
import { rootReducer } from "#/connectivity-module/state/rootReducer";
import { location } from "#/platform/location";

import { obstacle } from "./obstacles";

const start = rootReducer(undefined, moduleActions.hostInitialized());
const settled: Partial<CommonState> = {
  blePermission: "GRANTED",
  coarseLocationPermission: "GRANTED",
  locationChecked: true,
  locationAvailable: true,
};
const usual = { ...location };
afterEach(() => void Object.assign(location, usual));

const noPermission = { coarseLocationPermission: "DENIED" } as const;
const noSwitch = { locationAvailable: false } as const;

test.each<[string, Partial<CommonState>, boolean, ReturnType<typeof obstacle>]>([
  ["nothing", {}, false, undefined],
  ["the permission for places", noPermission, true, "locationPermission"],
  ["their switch", noSwitch, false, "locationOff"],
  ["both", { ...noPermission, ...noSwitch }, false, "locationPermission"],
  [
    "both, on a phone that grants it only with the switch on",
    { ...noPermission, ...noSwitch },
    true,
    "locationOff",
  ],
])("what is missing: %s", (_what, missing, switchComesFirst, told) => {
  Object.assign(location, { switchComesFirst });
  const common = { ...start.connectivity.common, ...settled, ...missing };
  expect(obstacle({ ...start, connectivity: { ...start.connectivity, common } })).toBe(told);
});

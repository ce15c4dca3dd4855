import { expect, test } from "vitest";

import type { CommonState } from "#/connectivity-module/state/common/common";
import { moduleActions } from "#/connectivity-module/state/module";
import { rootReducer } from "#/connectivity-module/state/rootReducer";
import type { ConnectivityRootState } from "#/connectivity-module/state/rootState";
import { termsActions } from "#/connectivity-module/state/termsAndConditions";

import { gate, missingRadio } from "./gates";

const newcomer = rootReducer(undefined, moduleActions.hostInitialized());
const member = rootReducer(newcomer, termsActions.agreeToTermsAndConditions("v1.0.2"));

const settled: Partial<CommonState> = {
  isBLEAdapterOn: true,
  bluetoothChecked: true,
  locationAvailable: true,
  locationChecked: true,
  blePermission: "GRANTED",
  coarseLocationPermission: "GRANTED",
};

const having = (state: ConnectivityRootState, common: Partial<CommonState>) => ({
  ...state,
  connectivity: {
    ...state.connectivity,
    common: { ...state.connectivity.common, ...settled, ...common },
  },
});

const noPlaces = { coarseLocationPermission: "DENIED" } as const;
const noBluetooth = { blePermission: "REQUESTABLE", ...noPlaces } as const;

test.each<[string, ConnectivityRootState, Partial<CommonState>, ReturnType<typeof gate>]>([
  ["all settled", member, {}, undefined],
  [
    "the crew is asked for",
    newcomer,
    { _status: { checkingServiceCrewPermission: true } },
    undefined,
  ],
  ["no member of a crew", newcomer, { userInfo: undefined }, "serviceCrew"],
  ["terms before permissions", newcomer, noBluetooth, "terms"],
  ["Bluetooth before places", member, noBluetooth, "bluetoothPermission"],
  [
    "Bluetooth is checked",
    member,
    { ...noBluetooth, _status: { checkingBLEPermission: true } },
    undefined,
  ],
  [
    "the member is asked for Bluetooth",
    member,
    { ...noBluetooth, requestingBLEPermission: true },
    undefined,
  ],
  ["no places", member, noPlaces, "locationPermission"],
  [
    "places are checked",
    member,
    { ...noPlaces, _status: { checkingLocationPermission: true } },
    undefined,
  ],
  [
    "the member is asked for places",
    member,
    { ...noPlaces, requestingLocationPermission: true },
    undefined,
  ],
  ["places are switched off", member, { ...noPlaces, locationAvailable: false }, undefined],
])("%s", (_name, state, common, missing) => {
  expect(gate(having(state, common))).toBe(missing);
});

test.each<[string, Partial<CommonState>, ble: string | undefined, nfc: string | undefined]>([
  ["all is on", {}, undefined, undefined],
  ["Bluetooth is off", { isBLEAdapterOn: false }, "bluetooth", undefined],
  ["both are off", { isBLEAdapterOn: false, locationAvailable: false }, "bluetooth", "location"],
  ["places are off", { locationAvailable: false }, "location", "location"],
  [
    "Bluetooth is off and places are unknown",
    { isBLEAdapterOn: false, locationChecked: false },
    "bluetooth",
    undefined,
  ],
  [
    "the phone has not told",
    { locationAvailable: false, locationChecked: false },
    undefined,
    undefined,
  ],
])("%s: each tab tells what it needs, and nothing before the terms", (_name, common, ble, nfc) => {
  const state = having(member, common);
  expect([missingRadio(state, "ble"), missingRadio(state, "nfc")]).toEqual([ble, nfc]);
  expect(missingRadio(having(newcomer, common), "ble")).toBeUndefined();
});

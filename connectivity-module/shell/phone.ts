import { defer, from, map, Observable, of, tap } from "rxjs";

import { appState } from "#/platform/appState";
import type { AppStateName } from "#/platform/appState/contract";
import { central } from "#/platform/bluetooth";
import { location } from "#/platform/location";
import { permissions } from "#/platform/permissions";
import { type PermissionAnswer, permissionNames } from "#/platform/permissions/contract";

import {
  type LocationPermission,
  PermissionResult,
  type PermissionsClient,
  type SystemSettingClient,
} from "../state/environment";
import { isSwitchedOn } from "../vocabulary/tools";

// The phone's permissions, settings and state as observables. Each starts its work when somebody subscribes.

const { bluetoothScan, bluetoothConnect, fineLocation, coarseLocation } = permissionNames;
const bluetooth = [bluetoothConnect, bluetoothScan];
const places = [fineLocation, coarseLocation];

const held = (wanted: typeof bluetooth | typeof places) =>
  defer(() => Promise.all(wanted.map((name) => permissions.check(name))));
const asked = (wanted: typeof bluetooth | typeof places) =>
  defer(() => permissions.request(wanted));

const results: Record<PermissionAnswer, PermissionResult> = {
  granted: PermissionResult.GRANTED,
  denied: PermissionResult.REQUESTABLE,
  never_ask_again: PermissionResult.DENIED,
};
const { GRANTED, DENIED, UNKNOWN } = PermissionResult;

const ofPlaces = ([fine = UNKNOWN, coarse = UNKNOWN]: PermissionResult[]): LocationPermission => ({
  fineLocation: fine,
  coarseLocation: coarse,
});

export const permissionsClient: PermissionsClient = {
  checkBLEPermission: () =>
    held(bluetooth).pipe(
      map((answers) => results[answers.find((answer) => answer !== "granted") ?? "granted"]),
    ),
  requestBLEPermission: () =>
    asked(bluetooth).pipe(
      map((answers) => (answers.every((answer) => answer === "granted") ? GRANTED : DENIED)),
    ),
  checkLocationPermission: () =>
    held(places).pipe(map((answers) => ofPlaces(answers.map((answer) => results[answer])))),
  requestLocationPermission: () =>
    asked(places).pipe(map((answers) => ofPlaces(answers.map((answer) => results[answer])))),
  checkKnowsRefusals: permissions.checkKnowsRefusals,
  checkWriteMediaPermission: () => of(GRANTED),
  requestWriteMediaPermission: () => of(GRANTED),
};

export const systemSettingClient: SystemSettingClient = {
  checkBluetoothAvailability: () =>
    defer(() => central().state()).pipe(
      map((state) => {
        const isOn = isSwitchedOn(state);
        if (isOn === undefined) throw new Error("The phone can't say yet whether Bluetooth is on.");
        return isOn;
      }),
    ),
  checkLocationAvailability: () => defer(() => location.isEnabled()),
  locationAvailabilityChange$: new Observable((subscriber) =>
    location.watchEnabled((isEnabled) => {
      subscriber.next(isEnabled);
    }),
  ),
  getCurrentPosition: (isPrecise = false, timeoutMs = 10_000) =>
    defer(() => from(location.current({ timeoutMs, coarse: !isPrecise }))).pipe(
      tap({
        error: () => {
          console.warn(`GetCurrent${isPrecise ? "GPS" : "Course"}Position Error`);
        },
      }),
    ),
};

export const appStateClient$ = new Observable<AppStateName>((subscriber) => {
  const end = appState.watch((state) => {
    subscriber.next(state);
  });
  subscriber.next(appState.current());
  return end;
});

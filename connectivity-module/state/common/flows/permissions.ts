import { catchError, concat, exhaustMap, filter, map, mergeMap, of, take } from "rxjs";

import type { LocationPermission, PermissionResult } from "../../environment";
import { ofType } from "../../operators/ofType";
import { fireAndForget } from "../../operators/timing";
import type { Flow } from "../../rootState";
import { commonActions } from "../common";
import { coarseLocationPermission, fineLocationPermission } from "../selectors";
import { returns } from "./whileOpen";

const {
  checkLocationPermissionResult,
  requestLocationPermission,
  requestLocationPermissionResult,
  checkBLEPermissionResult,
  requestBLEPermissionResult,
} = commonActions;

const everywhere = (result: PermissionResult): LocationPermission => ({
  fineLocation: result,
  coarseLocation: result,
});

export const checkLocationPermission: Flow = (action$, state$, { permissionsClient }) =>
  returns(action$).pipe(
    mergeMap(() => {
      const held = [fineLocationPermission(state$.value), coarseLocationPermission(state$.value)];
      if (permissionsClient.checkKnowsRefusals || !held.includes("DENIED"))
        return permissionsClient.checkLocationPermission().pipe(
          catchError(() => of(everywhere("UNKNOWN"))),
          map(checkLocationPermissionResult),
        );
      // Here only a request shows whether the permission is still denied for good. Its answer is also the result of the
      // check: pages wait for that result before they say why no tools are found.
      const answer$ = action$.pipe(
        ofType("REQUEST_LOCATION_PERMISSION_RESULT"),
        take(1),
        map(({ results }) => checkLocationPermissionResult(results)),
      );
      return concat(of(requestLocationPermission()), answer$);
    }),
  );

// Android denies every request while a permission dialog is open. So a second press is ignored: its denial would count
// as the member's.

export const askForLocation: Flow = (action$, _state$, { permissionsClient }) =>
  action$.pipe(
    ofType("REQUEST_LOCATION_PERMISSION"),
    exhaustMap(() =>
      permissionsClient
        .requestLocationPermission()
        .pipe(catchError(() => of(everywhere("DENIED")))),
    ),
    map(requestLocationPermissionResult),
  );

/** Older phones have no permission for Bluetooth alone. */
export const checkBluetoothPermission: Flow = (action$, _state$, { permissionsClient, platform }) =>
  returns(action$).pipe(
    filter(() => !platform.isBLENeedLocation()),
    mergeMap(() =>
      permissionsClient.checkBLEPermission().pipe(catchError(() => of("UNKNOWN" as const))),
    ),
    map(checkBLEPermissionResult),
  );

export const askForBluetooth: Flow = (action$, _state$, { permissionsClient, platform }) =>
  action$.pipe(
    ofType("REQUEST_ANDROID_BLE_PERMISSION"),
    filter(() => !platform.isBLENeedLocation()),
    exhaustMap(() =>
      permissionsClient.requestBLEPermission().pipe(catchError(() => of("DENIED" as const))),
    ),
    map(requestBLEPermissionResult),
  );

export const openAppSettings: Flow = (action$, _state$, { navigation }) =>
  action$.pipe(
    ofType("OPEN_APP_SETTING"),
    fireAndForget(() => {
      navigation.openAppSettings();
    }),
  );

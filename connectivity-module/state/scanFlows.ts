import {
  catchError,
  combineLatest,
  concat,
  distinctUntilChanged,
  EMPTY,
  filter,
  map,
  type Observable,
  of,
  pairwise,
  startWith,
  switchMap,
  takeUntil,
  tap,
  throttleTime,
  timer,
} from "rxjs";

import { Logger } from "../link/logger";
import { whileOpen } from "./common/flows/whileOpen";
import {
  blePermission,
  fineLocationPermission,
  isBLEAdapterOn,
  locationAvailable,
  selectCurrentLandingPageTab,
} from "./common/selectors";
import { devicesActions } from "./devices/devices";
import { combineFlows } from "./operators/combineFlows";
import { ofType } from "./operators/ofType";
import { selectOnAction } from "./operators/selectOnAction";
import type { ConnectivityRootState, Flow } from "./rootState";
import { scanActions, scanCounter, scanning } from "./scan";
import { needCheckTermsAndConditions } from "./termsAndConditions";

const { startScan, stopScan, restartScan, scanDevicesFoundDevice, scanOnError } = scanActions;

/** Android allows an app to start only five scans within 30 seconds. */
const restartEveryMs = 6001;
const restartPauseMs = 200;
/** How long a tool stays in the list after its last report. */
const unseenMs = 16_100;

/** Older phones find tools only with the location permission and with location services switched on. */
const isAllowed = (state: ConnectivityRootState, needsLocation: boolean): boolean =>
  needsLocation
    ? fineLocationPermission(state) === "GRANTED" && locationAvailable(state)
    : blePermission(state) === "GRANTED";

/** Whether the scan should run: now, and after each change. */
function isWanted(...[action$, state$, { platform }]: Parameters<Flow>): Observable<boolean> {
  const needsLocation = platform.isBLENeedLocation();
  // An agreement that expires during a visit stops the scan only from the next visit on.
  const hasAgreed$ = action$.pipe(
    ofType("AGREE_TO_TERMS_AND_CONDITIONS"),
    startWith(undefined),
    map(() => !needCheckTermsAndConditions(state$.value)),
  );
  const restarts$ = action$.pipe(
    ofType("SCAN_DEVICES_RESTART"),
    throttleTime(restartEveryMs),
    switchMap(() =>
      timer(restartPauseMs).pipe(
        map(() => false),
        startWith(true),
      ),
    ),
    startWith(false),
  );
  return combineLatest({
    hasAgreed: hasAgreed$,
    isAllowed: selectOnAction(action$, state$, (state) => isAllowed(state, needsLocation)),
    isBluetoothOn: selectOnAction(action$, state$, isBLEAdapterOn),
    isRestarting: restarts$,
    tab: selectOnAction(action$, state$, selectCurrentLandingPageTab),
  }).pipe(
    tap((conditions) => {
      Logger.debug("scanSwitchEpic: ", conditions);
    }),
    map(
      ({ hasAgreed, isAllowed: allowed, isBluetoothOn, isRestarting, tab }) =>
        hasAgreed && allowed && isBluetoothOn && !isRestarting && tab === "ble",
    ),
    distinctUntilChanged(),
  );
}

/** Scans during a visit, while the Bluetooth tab is chosen and all requirements for a scan are met. */
const switchScan: Flow = (action$, state$, environment) =>
  action$.pipe(
    ofType("ENTER_CONNECTIVITY", "LEAVE_CONNECTIVITY"),
    switchMap(({ type }) =>
      concat(
        // A scan that still runs belongs to the visit that has ended.
        scanning(state$.value) ? of(stopScan()) : EMPTY,
        type === "ENTER_CONNECTIVITY"
          ? isWanted(action$, state$, environment).pipe(
              map((wanted) => (wanted ? startScan() : stopScan())),
            )
          : EMPTY,
      ),
    ),
  );

const causes = ["errorCode", "attErrorCode", "iosErrorCode", "androidErrorCode", "reason"] as const;

/** The failure's message with the error codes of the phone's Bluetooth, for troubleshooting. */
function describe(failure: Error): string {
  const cause = (failure.cause ?? failure) as Partial<Record<(typeof causes)[number], unknown>>;
  const lines = causes.map((name) => `${name}: ${String(cause[name])},`);
  return [failure.message, "cause: {", ...lines, "}"].join("\n");
}

const findTools: Flow = (action$, state$, { sdkRx }) =>
  action$.pipe(
    ofType("SCAN_DEVICES_START"),
    filter(() => scanCounter(state$.value) === 1),
    switchMap(() =>
      sdkRx.scan$.pipe(
        map(scanDevicesFoundDevice),
        takeUntil(
          action$.pipe(
            ofType("SCAN_DEVICES_STOP"),
            filter(() => !scanning(state$.value)),
          ),
        ),
        catchError((failure: Error) => {
          const description = describe(failure);
          Logger.debug(description);
          return of(scanOnError(description));
        }),
      ),
    ),
  );

/** A scan that has failed is not stopped at the end of the visit, so leaving the module ends the schedule as well. */
const forgetUnseenTools: Flow = (action$) =>
  action$.pipe(
    ofType("SCAN_DEVICES_START", "SCAN_DEVICES_STOP", "LEAVE_CONNECTIVITY"),
    map(({ type }) =>
      type === "SCAN_DEVICES_START"
        ? devicesActions.scheduleClearNoSeeDevice(unseenMs, true)
        : devicesActions.stopScheduleClearNoSeeDevice(),
    ),
  );

/** Phones end the scans of apps in the background. The app state that is reported on entry is no return from there. */
const restartOnReturn: Flow = (action$) =>
  whileOpen(action$, () =>
    action$.pipe(
      ofType("UPDATE_APP_STATE"),
      map(({ state }) => state === "active"),
      pairwise(),
      filter(([wasActive, isActive]) => isActive && !wasActive),
      map(() => restartScan()),
    ),
  );

export const scanFlows = combineFlows(switchScan, findTools, forgetUnseenTools, restartOnReturn);

import {
  catchError,
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  map,
  merge,
  mergeMap,
  type Observable,
  scan,
  share,
  throttleTime,
  windowTime,
} from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";
import type { AlertMap } from "#/connectivity-module/vocabulary/alerts";
import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import { sameValue } from "#/connectivity-module/vocabulary/sameValue";

import type { ToolAction, ToolFlow } from "../../rootState";
import { alertActions } from "../alerts";
import type { BluetoothValues } from "../capabilities";
import { readingActions } from "../readings";
import type { ToolInfo } from "../record";
import { outcomeActions } from "../requests";
import { whileConnected } from "./whileConnected";

const infoFields = {
  batteryLevel: "BATTERY_LEVEL",
  activeModeOfOperation: "POWERTRAIN_MODE_OF_OPERATION",
  activeApplicationSelectSetting: "MOTOR_APPLICATION_SELECTION",
  activeSpindleMotionSetting: "MOTOR_SPINDLE_MOTION",
  activeSpeedLevel: "POWERTRAIN_SPEED_LEVELS_ACTIVE",
  activeAbrControlLevel: "MOTOR_ABR_CONTROL_LEVEL",
  isAbrControlEnabled: "MOTOR_ABR_CONTROL_ON",
} satisfies Record<keyof ToolInfo, CapabilityName>;

/** Leaves out missing values, which would overwrite the known ones in the tool's record. */
const toToolInfo = (values: BluetoothValues): ToolInfo =>
  Object.fromEntries(
    Object.entries(infoFields)
      .map(([field, name]) => [field, values[name]])
      .filter(([, value]) => value !== undefined),
  ) as ToolInfo;

/**
 * Other capabilities that a tool reports by itself, with the action for each. A reset capability means that somebody
 * made the reset on the tool, whatever the value.
 */
const others: ReadonlyArray<
  [name: CapabilityName, toAction: (values: BluetoothValues) => ToolAction]
> = [
  [
    "TOOL_SESSION_RESTRICTION_LEVEL",
    ({ TOOL_SESSION_RESTRICTION_LEVEL: level = "UNRECOGNIZED" }) =>
      readingActions.deviceToolPermissionUpdated(level),
  ],
  ["TOOL_RESTORE_FACTORY_SETTING", outcomeActions.userHMIResetFactory],
  ["TOOL_MAINTENANCE_REMINDER_RESET", outcomeActions.userHMIResetServiceReminder],
  ["TOOL_REST_REMINDER_RESET", outcomeActions.userHMIResetRestReminder],
  ["TOOL_ELV_REMINDER_RESET", outcomeActions.userHMIResetELVReminder],
];

const untilFailure = <Value>(name: string, news$: () => Observable<Value>) =>
  defer(news$).pipe(
    catchError((error: unknown) => {
      Logger.error(`${name}: `, error);
      return EMPTY;
    }),
  );

/** What a connected tool reports by itself. */
export const hearTool: ToolFlow = (action$, tool$, { sdkRx }) =>
  whileConnected(action$, () =>
    untilFailure("attachDeviceListenerError", () => {
      const values$ = sdkRx.attachEventListener(tool$.value.id).pipe(share());
      return merge(
        values$.pipe(
          map(toToolInfo),
          filter((info) => Object.keys(info).length > 0),
          scan((told, info) => ({ ...told, ...info })),
          // A running tool reports all the time, hence the throttle. `trailing` lets the latest report through.
          throttleTime(2000, undefined, { leading: true, trailing: true }),
          distinctUntilChanged<ToolInfo>(sameValue),
          map(readingActions.deviceToolInfoUpdated),
        ),
        values$.pipe(
          mergeMap((values) =>
            others.flatMap(([name, toAction]) => (name in values ? toAction(values) : [])),
          ),
        ),
      );
    }),
  );

/** The app has messages only for alerts with these prefixes. */
const shown = /^(NOTIFICATION|WARNING|ERROR)_/;

/** The alerts of a connected tool: each change, and unchanged alerts once every 30 seconds. */
export const hearAlerts: ToolFlow = (action$, tool$, { sdkRx }) =>
  whileConnected(action$, () =>
    untilFailure("attachDeviceAlertListenerError", () =>
      sdkRx.attachAlertListener(tool$.value.id).pipe(
        map((alerts): AlertMap =>
          Object.fromEntries(Object.entries(alerts).filter(([key]) => shown.test(key))),
        ),
        windowTime(30_000),
        mergeMap((alerts$) => alerts$.pipe(distinctUntilChanged<AlertMap>(sameValue))),
        map((alerts) => alertActions.deviceToolEventsUpdated(alerts)),
      ),
    ),
  );

import {
  catchError,
  concat,
  delay,
  distinctUntilChanged,
  EMPTY,
  filter,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  skip,
} from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";
import { type CapabilityName, OperationPriority } from "#/connectivity-module/sdk";

import { combineFlows } from "../../operators/combineFlows";
import { ofType } from "../../operators/ofType";
import type { Current, ModuleAction, ToolFlow } from "../../rootState";
import { alertActions } from "../alerts";
import { readingActions } from "../readings";
import type { DeviceRecord } from "../record";
import { getReadableCapabilityNames } from "../selectors";
import { answered } from "./answered";

const {
  deviceCapabilitiesReadSuccessful,
  deviceCapabilitiesReadFailed,
  deviceDataLogsForCapabilitiesReadSuccessful,
} = readingActions;

type Action$ = Observable<ModuleAction>;

/** After a reset the tool needs a moment until its counter is back at 0. */
const afterResetMs = 1000;

/** New alerts of a Bluetooth tool. */
const alerted = (action$: Action$) =>
  action$.pipe(
    ofType("device/DEVICE_TOOLEVENTS_UPDATED"),
    filter(({ isNfc }) => !isNfc),
  );

/** Emits each time an alert comes or goes. The first report is skipped, as it only gives the initial state. */
const changes = (
  action$: Action$,
  tool$: Current<DeviceRecord>,
  alert: "isELVReminderDueShow" | "isCycleDurationShow",
) =>
  alerted(action$).pipe(
    map(() => tool$.value[alert]),
    distinctUntilChanged(),
    skip(1),
  );

/** Reads a few values again whenever they may have changed or a page shows them. */
const readOn =
  (
    failure: string,
    names: readonly CapabilityName[],
    priority: OperationPriority | undefined,
    triggers: (action$: Action$, tool$: Current<DeviceRecord>) => Observable<unknown>,
  ): ToolFlow =>
  (action$, tool$, { sdkRx }) =>
    triggers(action$, tool$).pipe(
      mergeMap(() => {
        const { id, capabilities } = tool$.value;
        const readable = getReadableCapabilityNames(capabilities, names);
        if (readable.length === 0) return EMPTY;
        return sdkRx.readCapabilities(id, readable, { priority }).pipe(
          map((read) => deviceCapabilitiesReadSuccessful(read, false)),
          catchError((error: unknown) => {
            Logger.warn(failure, error);
            return concat(
              answered(sdkRx, id, readable).pipe(map(deviceDataLogsForCapabilitiesReadSuccessful)),
              of(deviceCapabilitiesReadFailed(error, false)),
            );
          }),
        );
      }),
    );

const { High } = OperationPriority;

const readServiceReminder = readOn(
  "readDeviceReminderCurrentValueError",
  ["TOOL_MAINTENANCE_REMINDER_COUNTER", "TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD"],
  High,
  (action$, tool$) =>
    merge(
      action$.pipe(
        ofType("device/READ_REMINDER_CURRENT_VALUE"),
        filter(({ featureData }) => Boolean(featureData)),
        delay(0),
      ),
      alerted(action$).pipe(filter(() => Boolean(tool$.value.readReminderCurrentValue))),
      action$.pipe(
        ofType("tool/ServiceReminderPage/MOUNT", "tool/ServiceReminderPage/UNMOUNT"),
        filter(({ isNfc }) => !isNfc),
      ),
      action$.pipe(ofType("device/USER_HMI_RESET_SERVICE_REMINDER"), delay(afterResetMs)),
    ),
);

const readElvReminder = readOn(
  "readDeviceELVReminderCurrentValueError",
  ["TOOL_ELV_REMINDER_COUNTER"],
  High,
  (action$, tool$) =>
    merge(
      action$.pipe(ofType("tool/ELVReminderPage/MOUNT")),
      changes(action$, tool$, "isELVReminderDueShow"),
      action$.pipe(ofType("device/USER_HMI_RESET_ELV_REMINDER"), delay(afterResetMs)),
    ),
);

const readWorkLight = readOn(
  "readDeviceWorkLightValuesError",
  ["TOOL_WORKLIGHT_AFTERGLOW_DURATION", "TOOL_WORKLIGHT_BRIGHTNESS"],
  undefined,
  (action$) => action$.pipe(ofType("device/READ_WORK_LIGHT_DATA")),
);

/** The speed of each level depends on how many levels there are. */
const readSpeedLevels = readOn(
  "readDeviceSpeedLevelsRPMValuesError",
  ["POWERTRAIN_SPEED_LEVELS_RPM"],
  High,
  (action$) =>
    action$.pipe(
      ofType("device/DEVICE_CAPABILITIES_WRITE_SUCCESSFUL"),
      filter(({ capabilities }) => "POWERTRAIN_SPEED_LEVELS_COUNT" in capabilities),
    ),
);

/**
 * Reads again what a reset has changed, or what a failed write or reset may have changed all the same. An error here
 * stays silent, since the member already knows how the request has ended.
 */
const readBack: ToolFlow = (action$, tool$, { sdkRx }) =>
  action$.pipe(
    ofType("device/DEVICE_CAPABILITIES_READ_BACK"),
    mergeMap(({ names = [] }) => {
      const { id, capabilities } = tool$.value;
      const readable = getReadableCapabilityNames(capabilities, names);
      if (readable.length === 0) return EMPTY;
      return sdkRx.readCapabilities(id, readable).pipe(
        catchError(() => answered(sdkRx, id, readable)),
        map(deviceDataLogsForCapabilitiesReadSuccessful),
      );
    }),
  );

/** A dismissed notice to take a rest shows again once the alert has come or gone. */
const remindOfRestAgain: ToolFlow = (action$, tool$) =>
  changes(action$, tool$, "isCycleDurationShow").pipe(
    map(() => alertActions.resetRestReminderDueShow()),
  );

export const readOnDemand = combineFlows(
  readServiceReminder,
  readElvReminder,
  readWorkLight,
  readSpeedLevels,
  readBack,
  remindOfRestAgain,
);

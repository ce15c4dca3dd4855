import { filter, map, type Observable, of, repeat, scan, switchMap, tap } from "rxjs";

import { Logger } from "../../link/logger";
import type { BluetoothValues } from "../../state/tool/capabilities";
import {
  transformBatteryAlerts,
  transformPowertrainAlerts,
  transformToolAlerts,
} from "../../state/tool/statusAlerts";
import { type AlertKey, type AlertMap, alertMapOf } from "../../vocabulary/alerts";
import type { CapabilityName } from "../../vocabulary/capabilities";
import type { SDKEvents } from "../../vocabulary/sdkEvents";
import { capabilitiesOf } from "./powerToolData";

/** Emits each time that capabilities of one tool change. */
type Update$ = Observable<SDKEvents["CAPABILITIES_UPDATED"]>;

const repeatAlertsMs = 10_000;

const followed: ReadonlySet<CapabilityName> = new Set([
  "BATTERY_LEVEL",
  "POWERTRAIN_MODE_OF_OPERATION",
  "MOTOR_APPLICATION_SELECTION",
  "MOTOR_SPINDLE_MOTION",
  "POWERTRAIN_SPEED_LEVELS_ACTIVE",
  "MOTOR_ABR_CONTROL_LEVEL",
  "MOTOR_ABR_CONTROL_ON",
  "TOOL_RESTORE_FACTORY_SETTING",
  "TOOL_MAINTENANCE_REMINDER_RESET",
  "TOOL_REST_REMINDER_RESET",
  "TOOL_ELV_REMINDER_RESET",
  "TOOL_SESSION_RESTRICTION_LEVEL",
]);

/** The values that a tool reports by itself. A capability reported without a value comes as `undefined`. */
export const followedValues = (update$: Update$): Observable<BluetoothValues> =>
  update$.pipe(
    map(([tool, changed]) => ({ tool, names: changed.filter((name) => followed.has(name)) })),
    filter(({ names }) => names.length > 0),
    map(({ tool, names }) => {
      const capabilities = capabilitiesOf(tool, names);
      return Object.fromEntries(
        names.map((name) => [name, capabilities[name]?.value]),
      ) as BluetoothValues;
    }),
  );

const alertsOf = {
  TOOL_STATUS: transformToolAlerts,
  BATTERY_STATUS: transformBatteryAlerts,
  POWERTRAIN_STATUS: transformPowertrainAlerts,
};
type StatusName = keyof typeof alertsOf;
const statusNames = Object.keys(alertsOf) as StatusName[];

/**
 * All current alerts of a tool. An update may cover only some of the statuses, so the alerts of the others are kept.
 */
export const currentAlerts = (update$: Update$): Observable<AlertMap> =>
  update$.pipe(
    map(([tool, changed]) => ({
      tool,
      names: statusNames.filter((name) => changed.includes(name)),
    })),
    filter(({ names }) => names.length > 0),
    scan(
      (alerts, { tool, names }) => {
        const capabilities = capabilitiesOf(tool, names);
        return new Map([
          ...alerts,
          ...names.map((name) => [name, alertsOf[name](capabilities[name]?.value)] as const),
        ]);
      },
      new Map<StatusName, AlertKey[]>(statusNames.map((name) => [name, []])),
    ),
    map((alerts) => alertMapOf([...alerts.values()].flat())),
    tap((alerts) => {
      Logger.debug("attachAlertListenerAlertMaps: ", alerts);
    }),
    switchMap((alerts) => of(alerts).pipe(repeat({ delay: repeatAlertsMs }))),
  );

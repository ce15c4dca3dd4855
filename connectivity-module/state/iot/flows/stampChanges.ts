import { ofType } from "redux-observable";
import { map, merge, throttleTime } from "rxjs";

import type { Flow } from "../../rootState";
import { iotActions } from "../iot";

const quietMs = 5000;

/** Notes when a tool has told something new. NFC tools get their date with each tap. */
export const stampChanges: Flow = (action$, _state$, { now, scheduler }) =>
  merge(
    action$.pipe(
      ofType(
        "device/DEVICE_CAPABILITIES_READ_SUCCESSFUL",
        "device/DEVICE_CAPABILITIES_WRITE_SUCCESSFUL",
        "device/DEVICE_TOOLINFO_UPDATED",
        "device/DEVICE_TOOLEVENTS_UPDATED",
        "device/DEVICE_CAPABILITIES_DATALOGS_READ_SUCCESSFUL",
      ),
      map(({ id }) => id),
    ),
    action$.pipe(
      ofType("SCAN_DEVICES_FOUND_DEVICE"),
      throttleTime(quietMs, scheduler),
      map(({ device }) => device.id),
    ),
  ).pipe(map((id) => iotActions.deviceAuditDataUpdated(id, now().getTime())));

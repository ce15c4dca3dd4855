import { filter, map, merge, throttleTime } from "rxjs";

import { lookupDevice } from "../../devices/selectors";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { iotActions } from "../iot";

const quietMs = 5000;

/** Notes when one of the member's tools has told something new. NFC tools get their date with each tap. */
export const stampChanges: Flow = (action$, state$, { now, scheduler }) =>
  merge(
    action$.pipe(
      ofType(
        "device/DEVICE_CAPABILITIES_READ_SUCCESSFUL",
        "device/DEVICE_CAPABILITIES_WRITE_SUCCESSFUL",
        "device/DEVICE_TOOLINFO_UPDATED",
        "device/DEVICE_TOOLEVENTS_UPDATED",
        "device/DEVICE_CAPABILITIES_DATALOGS_READ_SUCCESSFUL",
        // The upload that follows a new service takes only tools with news.
        "device/SET_LATEST_SERVICE_RECORD",
      ),
      map(({ id }) => id),
    ),
    action$.pipe(
      ofType("SCAN_DEVICES_FOUND_DEVICE"),
      map(({ device }) => device.id),
      filter((id) => Boolean(lookupDevice(id, state$.value)?.lastSeenDate)),
      throttleTime(quietMs, scheduler),
    ),
  ).pipe(map((id) => iotActions.deviceAuditDataUpdated(id, now().getTime())));

import { EMPTY, interval, map, switchMap, timer } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { devicesActions } from "../devices";

/** Schedules the removal of tools that were not seen for a while, once or repeatedly. */
export const sweep: Flow = (action$) =>
  action$.pipe(
    ofType(
      "SCAN_DEVICES_CLEAR_NO_SEE_DEVICE_SCHEDULE",
      "SCAN_DEVICES_CLEAR_NO_SEE_DEVICE_STOP_SCHEDULE",
    ),
    switchMap((schedule) => {
      if (schedule.type === "SCAN_DEVICES_CLEAR_NO_SEE_DEVICE_STOP_SCHEDULE") return EMPTY;
      const { timeout, interval: again } = schedule;
      return (again ? interval(timeout) : timer(timeout)).pipe(
        map(() => devicesActions.performClearNoSeeDevice(timeout)),
      );
    }),
  );

import { filter, map } from "rxjs";

import { geolocationInfo } from "../../common/selectors";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { devicesActions } from "../devices";
import { devicesState } from "../selectors";

/** Connected tools are where the phone is. */
export const copyPosition: Flow = (action$, state$) =>
  action$.pipe(
    ofType("device/CONNECTED_TO_DEVICE", "UPDATE_GEOLOCATION", "UPDATE_GPS_GEOLOCATION"),
    filter(() => devicesState(state$.value).some(({ connected }) => connected)),
    map((action) =>
      devicesActions.updateDevicesGeolocation(
        "geolocation" in action ? action.geolocation : (geolocationInfo(state$.value) ?? null),
      ),
    ),
  );

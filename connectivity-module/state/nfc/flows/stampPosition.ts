import { map } from "rxjs";

import { geolocationInfo } from "../../common/selectors";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";

/** Saves the phone's position as the place where the tool was last seen. */
export const stampPosition: Flow = (action$, state$) =>
  action$.pipe(
    ofType("nfc/TOOL_READ_SUCCESSFUL", "nfc/TOOL_WRITE_SUCCESSFUL"),
    map(({ id }) =>
      deviceActions.updateNfcDeviceGeolocation({ id })(id, geolocationInfo(state$.value)),
    ),
  );

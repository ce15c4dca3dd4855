import { filter, map } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { commonActions } from "../common";

/** Covers the page while a tool connects at the member's request. */
export const showConnecting: Flow = (action$) =>
  action$.pipe(
    ofType(
      "device/CONNECTING_TO_DEVICE",
      "device/CONNECTED_TO_DEVICE",
      "device/CONNECT_DEVICE_ON_ERROR",
      "device/DISCONNECT_DEVICE",
      "REMOVE_DEVICE",
    ),
    filter((action) =>
      action.type === "REMOVE_DEVICE"
        ? // The flows of a removed tool have ended, so none of the other actions listed above will come.
          Boolean(action.device._status?.connecting)
        : !("autoConnect" in action && action.autoConnect),
    ),
    map(({ type }) =>
      type === "device/CONNECTING_TO_DEVICE"
        ? commonActions.displayLoadingModal("modal.loading.connecting")
        : commonActions.clearLoadingModal(),
    ),
  );

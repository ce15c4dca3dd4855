import { mergeMap } from "rxjs";

import type { ModuleTextKey } from "#/connectivity-module/host/texts";

import { commonActions } from "../../common/common";
import { ofType } from "../../operators/ofType";
import type { ConnectivityRootState, Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import { devicesActions } from "../devices";
import { lookupDevice, precheckForConnection } from "../selectors";

/** Why a tool must not be connected now. */
function refusal(id: string, state: ConnectivityRootState): ModuleTextKey | undefined {
  const tool = lookupDevice(id, state);
  // The tool already counts towards the limit, and it is this phone that holds it.
  if (tool?.connected || tool?._status?.connecting) return undefined;
  if (!precheckForConnection(state)) return "modal.connection.exceedMaximumConnections";
  // The tool left the list just as the member tapped it.
  if (!tool) return "modal.connection.error";
  return tool.isConnectedToMobileClient ? "modal.connection.connectedByOthersMessage" : undefined;
}

/** Checks before every connection whether the tool can be connected. */
export const preCheck: Flow = (action$, state$, { I18n: { tc } }) =>
  action$.pipe(
    ofType("device/CONNECT_DEVICE"),
    mergeMap((request) => {
      const reason = refusal(request.id, state$.value);
      if (!reason) return [devicesActions.passedPreCheckForConnection(request)];
      return [
        commonActions.clickDeviceMenu(null),
        deviceActions.connectDeviceOnError(request)(null, false, request.autoConnect),
        commonActions.displayMessageBanner({ message: tc(reason), type: "error", timeout: 5000 }),
      ];
    }),
  );

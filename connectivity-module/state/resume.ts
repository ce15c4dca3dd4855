import { catchError, defer, from, map, merge, type Observable, of } from "rxjs";

import { commonActions, type CommonState } from "./common/common";
import type { Environment } from "./environment";
import { cancelRequests, type OpenRequests, withoutRead, withoutWrites } from "./nfc/openRequests";
import { reducerOf } from "./reducers";
import type { ConnectivityRootState, ModuleAction } from "./rootState";
import { scanActions } from "./scan";
import { deviceActions } from "./tool/deviceActions";
import type { DeviceRecord } from "./tool/record";

/** What a restart of the flows has to repeat (the module's start and entry) or cancel (open NFC requests). */
interface Begun {
  start?: ModuleAction;
  entry?: ModuleAction;
  requests: OpenRequests;
}

export const nothingBegun: Begun = { requests: [] };

const ending =
  <Action>(end: (requests: OpenRequests, action: Action) => OpenRequests) =>
  (begun: Begun, action: Action): Begun => ({ ...begun, requests: end(begun.requests, action) });

export const remember = reducerOf<Begun>({
  INIT_CONNECTIVITY: (begun, start) => ({ ...begun, start }),
  ENTER_CONNECTIVITY: (begun, entry) => ({ ...begun, entry }),
  LEAVE_CONNECTIVITY: (begun) => ({ ...begun, entry: undefined }),
  "nfc/TOOL_READ": (begun, read) => ({ ...begun, requests: [...begun.requests, read] }),
  "nfc/TOOL_WRITE": (begun, write) => ({ ...begun, requests: [...begun.requests, write] }),
  "nfc/TAP_SUCCESSFUL": ending(withoutRead),
  "nfc/TAP_FAILED": ending(withoutRead),
  "nfc/TOOL_WRITE_SUCCESSFUL": ending(withoutWrites),
  "nfc/NFC_TOOL_WRITE_FAILED": ending(withoutWrites),
});

/** Ends what the pages still wait for. Permissions are checked again when the module is entered again. */
const endWaits = (common: CommonState): ModuleAction[] => [
  ...(common.loadingModal ? [commonActions.clearLoadingModal()] : []),
  ...(common.requestingLocationPermission
    ? [
        commonActions.requestLocationPermissionResult({
          fineLocation: common.fineLocationPermission,
          coarseLocation: common.coarseLocationPermission,
        }),
      ]
    : []),
  ...(common.requestingBLEPermission
    ? [commonActions.requestBLEPermissionResult(common.blePermission)]
    : []),
  ...(common._status?.preCheckForAction ? [commonActions.precheckForActionEnd()] : []),
  ...(common.messageModalQ.length > 0 ? [commonActions.processModalMessage()] : []),
];

/**
 * Cleans up after flows that a failure has interrupted, and starts the module again. Restarted flows don't know of the
 * scans, connections, NFC taps and loading messages from before, so these would never end.
 */
export function resume(
  { connectivity }: ConnectivityRootState,
  { start, entry, requests }: Begun,
  { sdkRx, nfcSdkRx }: Environment,
): Observable<ModuleAction> {
  const { scan, common, devices, nfc } = connectivity;

  // The next scan reconnects the tools.
  const dropLink = ({ id }: DeviceRecord) =>
    defer(() => sdkRx.disconnect(id)).pipe(
      catchError(() => of(undefined)),
      map(() => deviceActions.disconnectedFromDevice({ id })()),
    );
  const isLinked = ({ connected, _status }: DeviceRecord) =>
    connected || _status?.connecting || _status?.prepareForConnection;

  return merge(
    from([
      ...Array.from({ length: scan.scanCounter }, scanActions.stopScan),
      ...cancelRequests(requests, nfc, nfcSdkRx),
      ...endWaits(common),
      ...devices
        .filter(({ _status }) => _status?.loadingModal)
        .map((tool) => deviceActions.clearDeviceLoading(tool)()),
      ...(start ? [start] : []),
      ...(entry ? [entry] : []),
    ]),
    ...devices.filter(isLinked).map(dropLink),
  );
}

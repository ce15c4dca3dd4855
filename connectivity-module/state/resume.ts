import { catchError, defer, from, map, merge, type Observable, of } from "rxjs";

import { commonActions } from "./common/common";
import type { Environment } from "./environment";
import type { ConnectivityRootState, ModuleAction } from "./rootState";
import { scanActions } from "./scan";
import { deviceActions } from "./tool/deviceActions";
import type { DeviceRecord } from "./tool/record";

/**
 * What the store still holds of flows that were cut off. Nobody would end it: no other flow takes up a scan, a link or a
 * wait that it has not begun itself.
 */
export function endWhatRan(
  { connectivity }: ConnectivityRootState,
  { sdkRx }: Environment,
): Observable<ModuleAction> {
  const { scan, common, devices } = connectivity;

  // The next scan connects them again.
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
      ...(common.loadingModal ? [commonActions.clearLoadingModal()] : []),
      ...devices
        .filter(({ _status }) => _status?.loadingModal)
        .map((tool) => deviceActions.clearDeviceLoading(tool)()),
    ]),
    ...devices.filter(isLinked).map(dropLink),
  );
}

import { catchError, map, mergeMap, of } from "rxjs";

import { Logger } from "../../../link/logger";
import { ofType } from "../../operators/ofType";
import { fireAndForget } from "../../operators/timing";
import type { Flow } from "../../rootState";
import { commonActions } from "../common";
import { whileOpen } from "./whileOpen";

const { checkBluetoothAvailabilityResult, bleAdapterStateChanged } = commonActions;

export const checkBluetooth: Flow = (action$, _state$, { systemSettingClient }) =>
  action$.pipe(
    ofType("ENTER_CONNECTIVITY"),
    mergeMap(() =>
      systemSettingClient.checkBluetoothAvailability().pipe(catchError(() => of(false))),
    ),
    map(checkBluetoothAvailabilityResult),
  );

export const followBluetooth: Flow = (action$, _state$, { sdkRx }) =>
  whileOpen(action$, () => {
    Logger.debug("observeBleAdapterStateChange");
    return sdkRx.stateChange$.pipe(map(bleAdapterStateChanged));
  });

export const switchBluetooth: Flow = (action$, _state$, { sdkRx }) =>
  action$.pipe(
    ofType("SWITCH_BLE_ADAPTER_STATE"),
    fireAndForget(({ toOn }) => {
      sdkRx.switchBLEAdapterState(toOn);
    }),
  );

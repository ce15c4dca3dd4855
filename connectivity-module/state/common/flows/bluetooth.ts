import { map, startWith, switchMap, take } from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";

import { ofType } from "../../operators/ofType";
import { fireAndForget } from "../../operators/timing";
import type { Flow } from "../../rootState";
import { commonActions } from "../common";
import { untilAnswered, whileOpen } from "./whileOpen";

const { checkBluetoothAvailabilityResult, bleAdapterStateChanged } = commonActions;

/** If Bluetooth changes before the phone has answered, the answer may be outdated, so the phone is asked again. */
export const checkBluetooth: Flow = (action$, _state$, { systemSettingClient }) =>
  whileOpen(action$, () =>
    action$.pipe(
      ofType("BLE_ADAPTER_STATE_CHANGED"),
      startWith(undefined),
      switchMap(() => systemSettingClient.checkBluetoothAvailability().pipe(untilAnswered)),
      take(1),
      map(checkBluetoothAvailabilityResult),
    ),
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

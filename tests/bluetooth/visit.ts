import { BehaviorSubject, ignoreElements, of, tap } from "rxjs";
import { onTestFinished, vi } from "vitest";

import { createSdkRx } from "#/connectivity-module/shell/bluetooth/sdkRx";
import { environment } from "#/connectivity-module/shell/environment";
import { commonActions } from "#/connectivity-module/state/common/common";
import { allFlows } from "#/connectivity-module/state/flows";
import { createModuleStore } from "#/connectivity-module/state/moduleStore";
import { combineFlows } from "#/connectivity-module/state/operators/combineFlows";
import { pageActions } from "#/connectivity-module/state/pages";
import type { Flow, ModuleAction } from "#/connectivity-module/state/rootState";
import type { SdkRx } from "#/connectivity-module/state/sdkRx";
import {
  dataTermsAndConditions,
  termsActions,
} from "#/connectivity-module/state/termsAndConditions";
import type { AppStateName } from "#/platform/appState/contract";
import { plugInCentral } from "#/platform/bluetooth";
import { phone } from "#/platform/standIn";

import { desk } from "./desk";

/** A member's phone with the module, which is not open yet, and the tools of the desk around it. */
export function visitor({
  isOld = false,
  answers,
}: { isOld?: boolean; answers?: Partial<SdkRx> } = {}) {
  const { tools, manager } = desk();
  plugInCentral(tools.central);
  const usual = { ...phone };
  onTestFinished(() => void Object.assign(phone, usual));
  phone.position = () => ({ latitude: 12.9, longitude: 77.6, accuracy: 30, time: Date.now() });

  const appState$ = new BehaviorSubject<AppStateName>("active");
  const sent: ModuleAction[] = [];
  const listen: Flow = (action$) =>
    action$.pipe(
      tap((action) => void sent.push(action)),
      ignoreElements(),
    );
  const store = createModuleStore(
    {
      ...environment,
      sdkRx: { ...createSdkRx(manager), ...answers },
      appStateClient$: appState$,
      api: { ...environment.api, getServiceStatus: () => of(true) },
      behaviorTrackingClient: { track: (events) => of(events.map((data) => ({ data }))) },
      platform: { ...environment.platform, isBLENeedLocation: () => isOld },
    },
    combineFlows(allFlows, listen),
  );
  const { dispatch } = store;
  dispatch(termsActions.agreeToTermsAndConditions(dataTermsAndConditions.version));

  const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
  const enter = async () => {
    dispatch(pageActions.landingPageMount());
    dispatch(pageActions.landingPageBLEMount());
    dispatch(commonActions.enterConnectivity());
    await pass(100);
  };
  const leave = async () => {
    dispatch(commonActions.leaveConnectivity());
    await pass(100);
  };
  /** How often an action was dispatched since the last call. */
  const countOf = (type: ModuleAction["type"]) =>
    sent.splice(0).filter((action) => action.type === type).length;
  /** Whether tools are being found. */
  const finds = async () => {
    sent.length = 0;
    await pass(2000);
    return countOf("SCAN_DEVICES_FOUND_DEVICE") > 0;
  };
  return {
    dispatch,
    state: () => store.getState(),
    tools,
    manager,
    appState$,
    sent,
    pass,
    enter,
    leave,
    countOf,
    finds,
  };
}

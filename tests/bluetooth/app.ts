import { BehaviorSubject, catchError, EMPTY, ignoreElements, map, switchMap, tap } from "rxjs";
import { vi } from "vitest";

import { createSdkRx } from "../../connectivity-module/shell/bluetooth/sdkRx";
import { environment } from "../../connectivity-module/shell/environment";
import { allFlows } from "../../connectivity-module/state/flows";
import { createModuleStore } from "../../connectivity-module/state/moduleStore";
import { combineFlows } from "../../connectivity-module/state/operators/combineFlows";
import type { Flow, ModuleAction } from "../../connectivity-module/state/rootState";
import { scanActions } from "../../connectivity-module/state/scan";
import type { DeviceRecord } from "../../connectivity-module/state/tool/record";
import type { AppStateName } from "../../platform/appState/contract";
import { desk } from "./desk";

/** Looks for tools whenever Bluetooth is on. */
const look: Flow = (_action$, _state$, { sdkRx }) =>
  sdkRx.stateChange$.pipe(
    switchMap((state) =>
      state === "PoweredOn" ? sdkRx.scan$.pipe(catchError(() => EMPTY)) : EMPTY,
    ),
    map(scanActions.scanDevicesFoundDevice),
  );

/** The module's store with all its flows, on a phone with the tools of the desk around it. */
export async function app() {
  const { tools, manager } = desk();
  const sent: ModuleAction[] = [];
  const listen: Flow = (action$) =>
    action$.pipe(
      tap((action) => void sent.push(action)),
      ignoreElements(),
    );
  const appState$ = new BehaviorSubject<AppStateName>("active");
  const store = createModuleStore(
    { ...environment, sdkRx: createSdkRx(manager), appStateClient$: appState$ },
    combineFlows(allFlows, look, listen),
  );
  const { dispatch } = store;
  const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
  await pass(500);

  /** A tool of the desk as the store knows it. */
  const find = (id: string): DeviceRecord | undefined => {
    const name = tools.tools().find((tool) => tool.id === id)?.name;
    return store.getState().connectivity.devices.find(({ toolName }) => toolName === name);
  };
  const tool = (id: string): DeviceRecord => {
    const found = find(id);
    if (!found) throw new Error(`The store has no ${id}.`);
    return found;
  };
  /** What a tool holds in its own memory. */
  const memory = (id: string, record: string) =>
    tools.tools().find((each) => each.id === id)?.settings[record];

  /** The messages since the last call, oldest first. */
  const messages = () =>
    sent.splice(0).flatMap((action) => {
      if (action.type === "DISPLAY_MESSAGE_BANNER") return action.messageBanner.message;
      if (action.type !== "DISPLAY_MESSAGE_MODAL") return [];
      return action.message.modalId ?? action.message.title ?? "";
    });
  return { dispatch, tools, appState$, sent, find, tool, memory, messages, pass };
}

import { BehaviorSubject, ignoreElements, of, tap } from "rxjs";
import { vi } from "vitest";

import { createSdkRx } from "../../connectivity-module/shell/bluetooth/sdkRx";
import { environment } from "../../connectivity-module/shell/environment";
import { commonActions } from "../../connectivity-module/state/common/common";
import { allFlows } from "../../connectivity-module/state/flows";
import { createModuleStore } from "../../connectivity-module/state/moduleStore";
import { combineFlows } from "../../connectivity-module/state/operators/combineFlows";
import { pageActions } from "../../connectivity-module/state/pages";
import type { Flow, ModuleAction } from "../../connectivity-module/state/rootState";
import type { SdkRx } from "../../connectivity-module/state/sdkRx";
import {
  dataTermsAndConditions,
  termsActions,
} from "../../connectivity-module/state/termsAndConditions";
import type { BluetoothValues } from "../../connectivity-module/state/tool/capabilities";
import { deviceActions } from "../../connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "../../connectivity-module/state/tool/record";
import type { AppStateName } from "../../platform/appState/contract";
import { desk } from "./desk";

const here = { latitude: 12.9, longitude: 77.6, accuracy: 30, time: 1700 };

/**
 * The module's store with all its flows, on a phone with the tools of the desk around it. The member stands where tools
 * are looked for.
 */
export async function app(answers?: Partial<SdkRx>) {
  const { tools, manager } = desk();
  const sent: ModuleAction[] = [];
  const listen: Flow = (action$) =>
    action$.pipe(
      tap((action) => void sent.push(action)),
      ignoreElements(),
    );
  const appState$ = new BehaviorSubject<AppStateName>("active");
  const store = createModuleStore(
    {
      ...environment,
      sdkRx: { ...createSdkRx(manager), ...answers },
      appStateClient$: appState$,
      systemSettingClient: {
        ...environment.systemSettingClient,
        checkBluetoothAvailability: () => of(true),
        getCurrentPosition: () => of(here),
      },
      api: { ...environment.api, getServiceStatus: () => of(true) },
    },
    combineFlows(allFlows, listen),
  );
  const { dispatch } = store;
  const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
  dispatch(termsActions.agreeToTermsAndConditions(dataTermsAndConditions.version));
  dispatch(commonActions.enterConnectivity());
  dispatch(pageActions.landingPageBLEMount());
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

  /** The titles of the messages since the last call, oldest first. */
  const messages = () =>
    sent.splice(0).flatMap((action) => {
      if (action.type === "DISPLAY_MESSAGE_BANNER") return action.messageBanner.message;
      if (action.type !== "DISPLAY_MESSAGE_MODAL") return [];
      return action.message.modalId ?? action.message.title ?? "";
    });

  // What a member does, each with the time that it takes.
  const connect = async (id: string) => {
    tools.wake(id);
    await pass(500);
    dispatch(deviceActions.connectDevice(tool(id))());
    await pass(600);
  };
  const write = async (id: string, values: BluetoothValues, timeout?: number) => {
    dispatch(deviceActions.writeCapabilitiesDataToDevice(tool(id))(values, timeout));
    await pass(100);
  };
  const confirm = (id: string) => {
    const request = tool(id)._status?.authorizingFor;
    dispatch(deviceActions.authorizeApp(tool(id))(request?.operationId));
    return pass(500);
  };
  const press = (id: string) => {
    tools.press(id);
    return pass(500);
  };
  const acts = { connect, write, confirm, press };
  return { dispatch, tools, manager, appState$, sent, find, tool, memory, messages, pass, ...acts };
}

/** What a member would still wait for with a tool. */
export const waitsOf = ({ _status = {} }: DeviceRecord) =>
  Object.fromEntries(
    (
      [
        "prepareForConnection",
        "connecting",
        "disconnecting",
        "readingCapabilities",
        "writingCapabilities",
        "writingCountdown",
        "authorizeConfirming",
        "authorizing",
        "validatingAuth",
        "resetting",
        "loadingModal",
      ] as const
    ).flatMap((name) => (_status[name] ? [[name, _status[name]]] : [])),
  );

import { asyncScheduler, defer, ignoreElements, of, tap, throwError } from "rxjs";
import { vi } from "vitest";

import type { ApiClient, ServiceRecord, TorqueLockAudit } from "#/connectivity-module/state/cloud";
import { runForEachTool } from "#/connectivity-module/state/devices/eachTool";
import type { Environment } from "#/connectivity-module/state/environment";
import { createModuleStore } from "#/connectivity-module/state/moduleStore";
import { nfcToolRead } from "#/connectivity-module/state/nfc/nfc";
import { nfcFlows } from "#/connectivity-module/state/nfc/nfcFlows";
import { nfcToolFlows } from "#/connectivity-module/state/nfc/nfcToolFlows";
import { combineFlows } from "#/connectivity-module/state/operators/combineFlows";
import type { Flow, ModuleAction } from "#/connectivity-module/state/rootState";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

import { phone } from "./phone";

/**
 * A member with the tools' store on their phone, and the NFC tools of the desk beside it. Texts are replaced by their
 * keys.
 */
export function member() {
  const { tools, spoil, settingsOf, nfcSdkRx } = phone();
  /** All calls to the tools' cloud, and its replies while it can be reached. */
  const cloud = {
    isReached: false,
    services: [] as ServiceRecord[],
    audits: [] as TorqueLockAudit[],
    asked: [] as { ptId: string; uuid?: string }[],
  };
  const reply = <Answer>(note: () => void, answer: () => Answer) =>
    defer(() => {
      note();
      return cloud.isReached ? of(answer()) : throwError(() => new Error("offline"));
    });
  const api: Pick<ApiClient, "getServiceRecords" | "torqueLockAudit"> = {
    getServiceRecords: (ptId, uuid) =>
      reply(
        () => void cloud.asked.push({ ptId, uuid }),
        () => cloud.services,
      ),
    torqueLockAudit: (audit) =>
      reply(
        () => void cloud.audits.push(audit),
        () => undefined,
      ),
  };
  const environment = {
    nfcSdkRx,
    I18n: { tc: (key: string) => key },
    api,
    encrypt: (text: string) => of(`hidden ${text}`),
    now: () => new Date(),
    scheduler: asyncScheduler,
  } as unknown as Environment;

  const sent: ModuleAction[] = [];
  const listen: Flow = (action$) =>
    action$.pipe(
      tap((action) => void sent.push(action)),
      ignoreElements(),
    );
  const store = createModuleStore(
    environment,
    combineFlows(runForEachTool(nfcToolFlows), nfcFlows, listen),
  );
  const dispatch = (action: ModuleAction) => store.dispatch(action);
  const state = () => store.getState().connectivity;

  /** Holds a tool to the phone until a moment after the tap has ended. */
  const hold = async (deskId: string) => {
    tools.hold(deskId);
    while (state().nfc.tapping) await vi.advanceTimersByTimeAsync(10);
    tools.takeAway();
    await vi.advanceTimersByTimeAsync(10);
  };
  /** Reads a tool, which adds it to the list. */
  const add = async (deskId: string): Promise<DeviceRecord & { uid: string }> => {
    dispatch(nfcToolRead());
    await hold(deskId);
    const tool = state().devices.at(-1);
    if (!tool?.uid) throw new Error(`${deskId} was not read.`);
    return { ...tool, uid: tool.uid };
  };
  const confirmStandby = ({ id }: { id: string }, donotShowAgain = false) =>
    dispatch(deviceActions.closeToolStandbyModalPressed({ id })(id, donotShowAgain));

  return { dispatch, state, sent, cloud, tools, spoil, settingsOf, hold, add, confirmStandby };
}

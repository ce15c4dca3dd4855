import { delay, EMPTY, filter, groupBy, map, mergeMap, take, takeUntil, tap, timer } from "rxjs";

import { Category } from "../../cloud";
import { lookupDevice } from "../../devices/selectors";
import { ofType } from "../../operators/ofType";
import { collect2ActionsInTime } from "../../operators/timing";
import type { ConnectivityRootState, Flow } from "../../rootState";
import type { DeviceRecord } from "../../tool/record";
import { toDetail } from "../details";
import { changedSettings } from "../nfcSettings";
import { trackingEventAdd } from "../tracking";

interface Change {
  name: string;
  value: unknown;
  previousValue: unknown;
}

const track = (
  state: ConnectivityRootState,
  timestamp: number,
  tool: DeviceRecord | undefined,
  changes: readonly Change[],
) =>
  changes.map(({ name, ...values }) =>
    trackingEventAdd(state, timestamp, {
      category: Category.SETTINGS_CHANGE,
      name,
      detail: { ...toDetail(tool), ...values },
    }),
  );

const writeMs = 8000;

/** What was written into a Bluetooth tool, changed or not. */
export const trackWrites: Flow = (action$, state$, { now, scheduler }) =>
  action$.pipe(
    ofType("device/DEVICE_CAPABILITIES_WRITING"),
    mergeMap(({ id, operationId }) => {
      const before = lookupDevice(id, state$.value)?.capabilities;
      return action$.pipe(
        ofType("device/DEVICE_CAPABILITIES_WRITE_SUCCESSFUL"),
        filter((success) => success.operationId === operationId),
        take(1),
        takeUntil(timer(writeMs, scheduler)),
        map(({ capabilities }) => ({
          writtenAt: now().getTime(),
          changes: Object.values(capabilities).map(({ name, value }) => ({
            name,
            value,
            previousValue: before?.[name]?.value,
          })),
        })),
        delay(writeMs, scheduler),
        mergeMap(({ writtenAt, changes }) => {
          const { value: state } = state$;
          return track(state, writtenAt, lookupDevice(id, state), changes);
        }),
      );
    }),
  );

const tapMs = 4000;

/** What a tap has changed of an NFC tool. */
export const trackNfcSettings: Flow = (action$, state$, { now }) =>
  action$.pipe(
    ofType("nfc/REQUEST_START", "nfc/TOOL_WRITE_SUCCESSFUL"),
    groupBy(({ id }) => id),
    mergeMap((ofTool$) => {
      const { key: id } = ofTool$;
      // A tap that only reads names no tool.
      if (id === undefined) return EMPTY;
      const tool = () => lookupDevice(id, state$.value);
      let before: DeviceRecord | undefined;
      return ofTool$.pipe(
        tap(({ type }) => {
          if (type === "nfc/REQUEST_START") before = tool();
        }),
        collect2ActionsInTime(tapMs, "nfc/REQUEST_START", "nfc/TOOL_WRITE_SUCCESSFUL"),
        mergeMap(() => {
          const after = tool();
          const changes = before && after ? changedSettings(before, after) : [];
          return track(state$.value, now().getTime(), after, changes);
        }),
      );
    }),
  );

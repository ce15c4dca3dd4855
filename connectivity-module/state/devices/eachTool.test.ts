import { asyncScheduler, interval, map, merge, tap } from "rxjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import type { Environment } from "../environment";
import { moduleActions } from "../module";
import { createModuleStore } from "../moduleStore";
import { ofType } from "../operators/ofType";
import type { ConnectivityRootState, ToolFlow } from "../rootState";
import { deviceActions, toolActions } from "../tool/deviceActions";
import type { DeviceRecord } from "../tool/record";
import { reduceEachTool, runForEachTool } from "./eachTool";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const tool = (id: string, more?: Partial<DeviceRecord>) => ({ id, ...more }) as DeviceRecord;
const listed = (...devices: DeviceRecord[]) =>
  moduleActions.rehydrated({ devices } as unknown as ConnectivityRootState["connectivity"]);

test("an action changes only the tool that it names", () => {
  const reduce = reduceEachTool((record) => ({ ...record, connected: true }));
  const list = [tool("a"), tool("b")];
  const act = deviceActions.connectDevice;
  expect(reduce(list, act({ id: "b" })())).toEqual([tool("a"), tool("b", { connected: true })]);
  expect(reduce(list, act({ id: "c" })())).toBe(list);
  expect(reduce(list, moduleActions.logout())).toBe(list);
});

test("each tool has a flow of its own, which ends when the tool leaves the list", async () => {
  const heard: string[] = [];
  /** Logs its tool's actions, responds to a connection request with a read, and sends an action every second. */
  const flow: ToolFlow = (action$, tool$) =>
    merge(
      action$.pipe(
        tap(({ type }) => void heard.push(`${tool$.value.id} ${tool$.value.rssi} ${type}`)),
        ofType("device/CONNECT_DEVICE"),
        map(() => toolActions.readWorkLightData()),
      ),
      interval(1000).pipe(map(() => toolActions.clearDeviceError())),
    );
  const environment = { scheduler: asyncScheduler } as unknown as Environment;
  const { dispatch } = createModuleStore(environment, runForEachTool(flow));
  const connect = (id: string) => dispatch(deviceActions.connectDevice({ id })());

  connect("a");
  dispatch(listed(tool("a", { rssi: -50 }), tool("b", { rssi: -60 })));
  expect(heard).toEqual([]);
  connect("a");
  connect("b");
  expect(heard).toEqual([
    "a -50 device/CONNECT_DEVICE",
    "a -50 device/READ_WORK_LIGHT_DATA",
    "b -60 device/CONNECT_DEVICE",
    "b -60 device/READ_WORK_LIGHT_DATA",
  ]);

  dispatch(listed(tool("b", { rssi: -70 })));
  dispatch(listed(tool("b", { rssi: -70 }), tool("a", { rssi: -80 })));
  heard.length = 0;
  await vi.advanceTimersByTimeAsync(1000);
  expect(heard).toEqual(["b -70 device/DEVICE_CLEAR_ERROR"]);
  connect("a");
  await vi.advanceTimersByTimeAsync(1000);
  expect(heard.filter((line) => line.startsWith("a")).map((line) => line.slice(6))).toEqual([
    "device/CONNECT_DEVICE",
    "device/READ_WORK_LIGHT_DATA",
    "device/DEVICE_CLEAR_ERROR",
  ]);
});

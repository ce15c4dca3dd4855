import {
  bufferTime,
  connect,
  filter,
  map,
  merge,
  mergeMap,
  type Observable,
  share,
  startWith,
  switchMap,
  take,
  takeUntil,
} from "rxjs";

import { devicesToAdd } from "./addTools";
import { devicesState, lookupDevice, scannedDevices } from "./devices/selectors";
import { combineFlows } from "./operators/combineFlows";
import { ofType } from "./operators/ofType";
import { fireAndForget } from "./operators/timing";
import { pageActions } from "./pages";
import type { ConnectivityRootState, Flow, ModuleAction } from "./rootState";
import { deviceActions } from "./tool/deviceActions";
import type { DeviceRecord, PowerToolData } from "./tool/record";

const { newScannedDevices, sortedScannedDevices } = pageActions;

/** Signals fluctuate. If each report sorted the list, tools would move away under the member's finger. */
const sortEveryMs = 5000;

const openAddTools: Flow = (action$, _state$, { navigation }) =>
  action$.pipe(
    ofType("landingPage/EMPTY_VIEW_BUTTON_TAPPED", "landingPage/ADD_TOOLS_BUTTON_TAPPED"),
    fireAndForget(() => {
      navigation.navigate("addToolsPage");
    }),
  );

/** The mean signal of each tool in these reports. */
function signalsOf(reports: readonly PowerToolData[]): ReadonlyMap<string, number> {
  const sums = new Map<string, { sum: number; count: number }>();
  for (const { id, rssi } of reports) {
    if (rssi === undefined) continue;
    const { sum, count } = sums.get(id) ?? { sum: 0, count: 0 };
    sums.set(id, { sum: sum + rssi, count: count + 1 });
  }
  return new Map([...sums].map(([id, { sum, count }]) => [id, sum / count]));
}

/** The new tools, with the strongest signal first. */
function bySignal(state: ConnectivityRootState, reports: readonly PowerToolData[]): DeviceRecord[] {
  const signals = signalsOf(reports);
  const signal = ({ id, rssi = -Infinity }: DeviceRecord) => signals.get(id) || rssi;
  return scannedDevices(state).sort((one, other) => signal(other) - signal(one));
}

/** Buffers reports for one interval at a time. The first report starts the timer; from then on buffers can be empty. */
const inWindows = connect((report$: Observable<PowerToolData>) =>
  report$.pipe(
    take(1),
    switchMap((first) => report$.pipe(startWith(first), bufferTime(sortEveryMs))),
  ),
);

/** Keeps the list of new tools up to date while its page is open. */
const listNewTools: Flow = (action$, state$) => {
  const newcomer = ({ id }: PowerToolData): DeviceRecord | undefined =>
    devicesToAdd(state$.value).some((tool) => tool.id === id)
      ? undefined
      : scannedDevices(state$.value).find((tool) => tool.id === id);

  return action$.pipe(
    ofType("addToolsPage/MOUNT"),
    switchMap((): Observable<ModuleAction> => {
      const report$ = action$.pipe(
        ofType("SCAN_DEVICES_FOUND_DEVICE"),
        map(({ device }) => ({ device, added: newcomer(device) })),
        share(),
      );
      const add$ = report$.pipe(mergeMap(({ added }) => (added ? [newScannedDevices(added)] : [])));
      const sort$ = report$.pipe(
        filter(({ added }) => !added),
        map(({ device }) => device),
        inWindows,
        map((reports) => sortedScannedDevices(bySignal(state$.value, reports))),
      );
      // Sorting starts only with the first report that adds no tool. Tools that go silent before that are removed here.
      const dropGone$ = action$.pipe(
        ofType("SCAN_DEVICES_CLEAR_NO_SEE_DEVICE_PERFORM"),
        map(() => devicesToAdd(state$.value).filter(({ id }) => lookupDevice(id, state$.value))),
        filter((left) => left.length < devicesToAdd(state$.value).length),
        map(sortedScannedDevices),
      );
      return merge(add$, sort$, dropGone$).pipe(
        startWith(sortedScannedDevices(scannedDevices(state$.value))),
        takeUntil(action$.pipe(ofType("addToolsPage/UNMOUNT"))),
      );
    }),
  );
};

/** An open choice of a repaired tool's model stays in the tool's record, and would reappear at the next visit. */
const cancelChoices: Flow = (action$, state$) =>
  action$.pipe(
    ofType("addToolsPage/UNMOUNT"),
    mergeMap(() =>
      devicesState(state$.value)
        .filter(({ _status }) => _status?.resolvingRepaired)
        .map((tool) => deviceActions.cancelResolveRepairedDevice(tool)()),
    ),
  );

export const addToolsFlows = combineFlows(openAddTools, listNewTools, cancelChoices);

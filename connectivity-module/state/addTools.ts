import { devicesState } from "./devices/selectors";
import { sliceReducer } from "./reducers";
import type { ConnectivityRootState } from "./rootState";
import { deviceActions } from "./tool/deviceActions";
import type { DeviceRecord } from "./tool/record";

/** What the page for adding tools shows while it is open. */
export interface AddToolsState {
  /** New tools near the phone, in display order. Their records are only updated when the list is sorted. */
  readonly devices: readonly DeviceRecord[];
}

const nothing: AddToolsState = { devices: [] };

export const addToolsReducer = sliceReducer<AddToolsState>(nothing, {
  "addToolsPage/MOUNT": () => nothing,
  "addToolsPage/UNMOUNT": () => nothing,
  "addToolsPage/DEVICES_SORTED": (_state, { devices }) => ({ devices }),
  "addToolsPage/DEVICES_NEW": ({ devices }, { device }) => ({ devices: [...devices, device] }),
});

/** Connects a tool that the member has picked. Its page then takes the place of the list. */
export const connectDeviceAndGotoDetail = (tool: { readonly id: string }) =>
  deviceActions.connectDeviceAndGotoDetail(tool)({ firstAdd: true, replaceCurrentRoute: true });

type State = ConnectivityRootState;

export const devicesToAdd = ({ connectivity }: State): readonly DeviceRecord[] =>
  connectivity.addToolsPage.devices;

/** The repaired tool whose model the member is choosing. */
export const toolToResolve = (state: State): DeviceRecord | undefined =>
  devicesState(state).find(({ _status }) => _status?.resolvingRepaired);

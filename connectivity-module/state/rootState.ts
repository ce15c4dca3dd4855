import type { Observable } from "rxjs";

import type { ActionsOf } from "./action";
import type { AddToolsState } from "./addTools";
import type { commonActions, CommonState, PrecheckForAction } from "./common/common";
import type { devicesActions } from "./devices/devices";
import type { Environment } from "./environment";
import type { iotActions, IotSyncState } from "./iot/iot";
import type { journalActions } from "./journal/journal";
import type { Journals } from "./journal/journalReducer";
import type { moduleActions } from "./module";
import type { nfcActions, NfcRequest, NfcState } from "./nfc/nfc";
import type { nfcToolOutcomes } from "./nfc/toolFeatures";
import type { pageActions } from "./pages";
import type { scanActions, ScanState } from "./scan";
import type { sharedActions, SharedState } from "./shared";
import type { termsActions, TermsAndConditionsState } from "./termsAndConditions";
import type { toolActions } from "./tool/deviceActions";
import type { DeviceRecord } from "./tool/record";
import type { trackingActions, TrackingState } from "./tracking/tracking";

export interface ConnectivityState {
  readonly termsAndConditions: TermsAndConditionsState;
  readonly scan: ScanState;
  /** The member's tools, and those near. */
  readonly devices: readonly DeviceRecord[];
  readonly common: CommonState;
  readonly iot: IotSyncState;
  readonly addToolsPage: AddToolsState;
  readonly tracking: TrackingState;
  readonly shared: SharedState;
  readonly nfc: NfcState;
  readonly journal: Journals;
}

export interface ConnectivityRootState {
  /** What the host told of the member; empty while nobody is logged in. */
  readonly login: { readonly token?: string };
  readonly region: string;
  readonly connectivity: ConnectivityState;
}

/** An action of one tool. On its way to the store it gets the tool's `id`. */
export type ToolAction = ActionsOf<typeof toolActions>;

/** Every action that reducers and flows can meet. A new record of creators joins here. */
export type ModuleAction =
  | ActionsOf<typeof moduleActions>
  | ActionsOf<typeof commonActions>
  | PrecheckForAction
  | ActionsOf<typeof scanActions>
  | ActionsOf<typeof devicesActions>
  | (ToolAction & { id: string })
  | ActionsOf<typeof nfcActions>
  | NfcRequest
  | ActionsOf<typeof nfcToolOutcomes>
  | ActionsOf<typeof pageActions>
  | ActionsOf<typeof iotActions>
  | ActionsOf<typeof trackingActions>
  | ActionsOf<typeof journalActions>
  | ActionsOf<typeof termsActions>
  | ActionsOf<typeof sharedActions>;

/** A stream of states that also tells the current one. */
export interface Current<State> extends Observable<State> {
  readonly value: State;
}

/** Waits for actions and answers with others. By then the state has what the action changed. */
export type Flow = (
  action$: Observable<ModuleAction>,
  state$: Current<ConnectivityRootState>,
  environment: Environment,
) => Observable<ModuleAction>;

/** A flow that runs once for each tool, and meets only what carries the tool's `id`. */
export type ToolFlow = (
  action$: Observable<ModuleAction>,
  tool$: Current<DeviceRecord>,
  environment: Environment,
) => Observable<ToolAction | ModuleAction>;

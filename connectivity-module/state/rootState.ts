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
  /** The member's tools, and new ones near the phone. */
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
  /** The member's login, as the host reports it; empty while nobody is logged in. */
  readonly login: { readonly token?: string };
  readonly region: string;
  readonly connectivity: ConnectivityState;
}

/** An action of one tool. The tool's `id` is added before it reaches the store. */
export type ToolAction = ActionsOf<typeof toolActions>;

/** Every action that reducers and flows can receive. Add those of new creators here. */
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

/** A stream of states whose current one can also be read directly. */
export interface Current<State> extends Observable<State> {
  readonly value: State;
}

/** Responds to actions with others. The reducers have already applied an action when a flow receives it. */
export type Flow = (
  action$: Observable<ModuleAction>,
  state$: Current<ConnectivityRootState>,
  environment: Environment,
) => Observable<ModuleAction>;

/** A flow that runs separately for each tool, and receives only actions with that tool's `id`. */
export type ToolFlow = (
  action$: Observable<ModuleAction>,
  tool$: Current<DeviceRecord>,
  environment: Environment,
) => Observable<ToolAction | ModuleAction>;

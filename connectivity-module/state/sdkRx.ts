import type { Observable } from "rxjs";

import type { AlertMap } from "../vocabulary/alerts";
import type { CapabilityName } from "../vocabulary/capabilities";
import type { RestrictionLevel } from "../vocabulary/capabilityValues";
import type { BleState, OperationOptions } from "../vocabulary/tools";
import type { BluetoothValues, Capabilities } from "./tool/capabilities";
import type { PowerToolData } from "./tool/record";

type Options = Pick<OperationOptions, "priority" | "timeout">;

/**
 * The Bluetooth library as streams. Tools are identified by their `ptId`, and a scan has to find them first. An
 * operation starts with the call, not with the subscription, and emits one value or fails.
 */
export interface SdkRx {
  /** Scans while it has a subscriber. There must not be more than one. */
  scan$: Observable<PowerToolData>;
  /** Emits the latest state at once, if there is one, then each change. */
  stateChange$: Observable<BleState>;
  /** `lost$` emits each time that the tool's connection ends. */
  connect(id: string): [connected$: Observable<PowerToolData>, lost$: Observable<PowerToolData>];
  disconnect(id: string): Observable<undefined>;

  readCapability(id: string, name: CapabilityName, options?: Options): Observable<Capabilities>;
  /** An empty list of names returns everything that is known of the tool. */
  readCapabilities(
    id: string,
    names: readonly CapabilityName[],
    options?: Options,
  ): Observable<Capabilities>;
  readDataLog(id: string, name: CapabilityName, options?: Options): Observable<Capabilities>;
  readDataLogs(
    id: string,
    names: readonly CapabilityName[],
    options?: Options,
  ): Observable<Capabilities>;
  writeCapabilities(
    id: string,
    values: BluetoothValues,
    options?: Options,
  ): Observable<Capabilities>;

  /** Asks the tool for access. The member has ten seconds to confirm with its button; `press$` simulates the press. */
  requestForLowRestriction(
    id: string,
    accessToken: number,
    press$?: Observable<unknown> | null,
  ): Observable<RestrictionLevel>;
  /** Asks for access to a tool that has granted it to this phone before. */
  validateForLowRestriction(id: string, accessToken: number): Observable<RestrictionLevel>;
  resetToFactoryMode(id: string, accessToken: number): Observable<undefined>;
  resetReminderCurrentValue(id: string, accessToken: number): Observable<undefined>;
  resetRestReminder(id: string, accessToken: number): Observable<undefined>;
  resetELVReminder(id: string, accessToken: number): Observable<undefined>;
  switchToFavoriteMode(id: string, accessToken: number): Observable<undefined>;

  /** Values that the tool sends unasked. A changed capability without a value is included, as `undefined`. */
  attachEventListener(id: string): Observable<BluetoothValues>;
  /** The tool's alerts after each change, and again every ten seconds. */
  attachAlertListener(id: string): Observable<AlertMap>;

  /** Switches only the adapter of simulated tools, never the phone's own Bluetooth. */
  switchBLEAdapterState(toOn: boolean): void;
}

import type { Observable } from "rxjs";

import type { AlertMap } from "../vocabulary/alerts";
import type { CapabilityName } from "../vocabulary/capabilities";
import type { RestrictionLevel } from "../vocabulary/capabilityValues";
import type { BleState, OperationOptions } from "../vocabulary/tools";
import type { BluetoothValues, Capabilities } from "./tool/capabilities";
import type { PowerToolData } from "./tool/record";

type Options = Pick<OperationOptions, "priority" | "timeout">;

/**
 * The Bluetooth library as streams. Tools are named by their `ptId`, and known once a scan has found them. An operation
 * begins when it is called, not when somebody subscribes, and gives one value or its failure.
 */
export interface SdkRx {
  /** Looks for tools while it has a subscriber, which may only be one. */
  scan$: Observable<PowerToolData>;
  /** Tells the latest state at once, if there was one. */
  stateChange$: Observable<BleState>;
  /** Beside the connected tool, tells each time that its link ends. */
  connect(id: string): [connected$: Observable<PowerToolData>, lost$: Observable<PowerToolData>];
  disconnect(id: string): Observable<undefined>;

  /** Without names everything that is known of the tool. */
  readCapability(id: string, name: CapabilityName, options?: Options): Observable<Capabilities>;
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

  /** Asks the tool to let this phone in. The member has ten seconds to press its button; `press$` stands for that. */
  requestForLowRestriction(
    id: string,
    accessToken: number,
    press$?: Observable<unknown> | null,
  ): Observable<RestrictionLevel>;
  /** Asks a tool that has let this phone in before. */
  validateForLowRestriction(id: string, accessToken: number): Observable<RestrictionLevel>;
  resetToFactoryMode(id: string, accessToken: number): Observable<undefined>;
  resetReminderCurrentValue(id: string, accessToken: number): Observable<undefined>;
  resetRestReminder(id: string, accessToken: number): Observable<undefined>;
  resetELVReminder(id: string, accessToken: number): Observable<undefined>;
  switchToFavoriteMode(id: string, accessToken: number): Observable<undefined>;

  /** What the tool tells by itself. A name without a value is there all the same. */
  attachEventListener(id: string): Observable<BluetoothValues>;
  /** Its alerts after each change, and again every ten seconds. */
  attachAlertListener(id: string): Observable<AlertMap>;

  /** Only simulated tools have an adapter that can be switched; the phone's stays as it is. */
  switchBLEAdapterState(toOn: boolean): void;
}

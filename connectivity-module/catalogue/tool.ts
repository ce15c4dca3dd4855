import type { CapabilityName } from "../vocabulary/capabilities";
import type { DataLogBinNames } from "./binNames";
import type { Electronics, Family } from "./family";
import type { CapabilityMetaData } from "./settingChoices";
import type { ToolAlertDefinition } from "./toolAlerts";
import { type BluetoothPages, bluetoothPages, type NfcPages, nfcPages } from "./toolPages";
import type { ToolUIConfig } from "./toolUIConfig";

type Table = Readonly<Record<string, string>>;

interface Models<Numbers, Names, OneFamily> {
  /** Of the tools' electronics. */
  readonly eloNumbers: Numbers;
  /** Of the models, as they are printed on the tool. */
  readonly names: Names;
  readonly families: readonly OneFamily[];
}

interface Facts {
  /** The models look alike, so a tool can be shown with a picture before its model is known. */
  readonly looksAlike?: true;
  /** Labels for the charts of its data logs. */
  readonly dataLogBinNames: DataLogBinNames;
  /** Every alert that the tools can raise. */
  readonly alerts: readonly ToolAlertDefinition[];
}

interface BluetoothFacts {
  /** The choices that settings pages offer for these tools. */
  readonly capabilityMetaData: CapabilityMetaData;
  /** The data logs that the app reads, in this order. */
  readonly dataLogNames: readonly CapabilityName[];
  /**
   * Set for tools that need regular maintenance. Owners can use the reminder once the motor has run for `afterHours`.
   */
  readonly maintenance?: { readonly afterHours: number };
  /**
   * When a setting of the favourite mode has changed, the app switches the tool to that mode, so that the owner can try
   * it.
   */
  readonly triesFavouriteMode?: true;
}

interface NfcFacts {
  /** The tools have no service reminder of their own, so the app keeps one for them. */
  readonly hasReminderInApp?: true;
  /** For tools with joint types that store level H like the other torque levels, and not as a joint type. */
  readonly isHighestLevelNumbered?: true;
}

/** Everything about the tools of one code name. `Help` lists the names of their entries in the help. */
export interface Tool<Numbers = Table, Names = Table, Help extends string = string>
  extends Models<Numbers, Names, Electronics<Help>>, Facts, Partial<BluetoothFacts>, NfcFacts {
  readonly pages: ToolUIConfig;
}

export interface BluetoothTool<
  Numbers = Table,
  Names = Table,
  Help extends string = string,
> extends Tool<Numbers, Names, Help> {
  readonly families: readonly Family<Help>[];
}

/** Defaults for all families. A family can set its own. */
type Shared = Pick<Family, "category" | "capabilities">;

export const bluetoothTool = <
  Numbers extends Table,
  Names extends Table,
  Help extends string = never,
>({
  category,
  capabilities,
  families,
  pages,
  ...facts
}: Models<Numbers, Names, Omit<Family<Help>, keyof Shared> & Partial<Shared>> &
  Shared &
  Facts &
  BluetoothFacts & { pages: BluetoothPages }): BluetoothTool<Numbers, Names, Help> => ({
  ...facts,
  families: families.map((family) => ({ category, capabilities, ...family })),
  pages: bluetoothPages(pages, facts.maintenance !== undefined),
});

/** A tool that is read and set by holding it to the phone. `nfc/tags` has its capabilities. */
export const nfcTool = <Numbers extends Table, Names extends Table, Help extends string = never>({
  pages,
  ...facts
}: Models<Numbers, Names, Electronics<Help>> & Facts & NfcFacts & { pages: NfcPages }): Tool<
  Numbers,
  Names,
  Help
> => ({
  ...facts,
  pages: nfcPages(pages, facts.hasReminderInApp === true),
});

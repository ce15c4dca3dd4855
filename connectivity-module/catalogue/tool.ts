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
  /** The models look alike, so that a tool has its picture before its model is known. */
  readonly looksAlike?: true;
  /** Labels for the charts of its data logs. */
  readonly dataLogBinNames: DataLogBinNames;
  /** Every alert that it can raise. */
  readonly alerts: readonly ToolAlertDefinition[];
}

interface BluetoothFacts {
  /** The choices that it really offers for its settings. */
  readonly capabilityMetaData: CapabilityMetaData;
  /** What the app reads from it, in this order. */
  readonly dataLogNames: readonly CapabilityName[];
  /** It is sent to maintenance. Owners may set the reminder once the motor has run for so many hours. */
  readonly maintenance?: { readonly afterHours: number };
  /** A new setting of its favourite mode is tried at once. */
  readonly triesFavouriteMode?: true;
}

interface NfcFacts {
  /** It has no service reminder of its own; the app keeps one for it. */
  readonly hasReminderInApp?: true;
  /** Its highest level of torque is one like the others, and has no joint type of its own. */
  readonly isHighestLevelNumbered?: true;
}

/** All that makes the tools of one code name. `Help` names their entries in the help. */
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

/** What most of the families share, and the others name for themselves. */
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

/** A tool that is read and set by holding it to the phone. `nfc/tags` knows what it allows. */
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

import type { CapabilityName } from "../vocabulary/capabilities";
import type { DataLogBinNames } from "./binNames";
import type { Electronics, Family } from "./family";
import type { CapabilityMetaData } from "./settingChoices";
import type { ToolAlertDefinition } from "./toolAlerts";
import { type BluetoothPages, bluetoothPages, type NfcPages, nfcPages } from "./toolPages";
import type { ToolUIConfig } from "./toolUIConfig";

type Table = Readonly<Record<string, string>>;

/** What both radios share. */
interface Facts<Numbers extends Table, Names extends Table> {
  /** Of the tools' electronics. */
  readonly eloNumbers: Numbers;
  /** Of the models, as they are printed on the tool. */
  readonly names: Names;
  /** The models look alike, so that a tool has its picture before its model is known. */
  readonly looksAlike?: true;
  /** Labels for the charts of its data logs. */
  readonly dataLogBinNames: DataLogBinNames;
  /** Every alert that it can raise. */
  readonly alerts: readonly ToolAlertDefinition[];
}

interface BluetoothFacts<Numbers extends Table, Names extends Table> extends Facts<Numbers, Names> {
  /** The choices that it really offers for its settings. */
  readonly capabilityMetaData: CapabilityMetaData;
  /** What the app reads from it, in this order. */
  readonly dataLogNames: readonly CapabilityName[];
  /** It is sent to maintenance. Owners may set the reminder once the motor has run for so many hours. */
  readonly maintenance?: { readonly afterHours: number };
  /** A new setting of its favourite mode is tried at once. */
  readonly triesFavouriteMode?: true;
}

interface NfcFacts<Numbers extends Table, Names extends Table> extends Facts<Numbers, Names> {
  /** It has no service reminder of its own; the app keeps one for it. */
  readonly hasReminderInApp?: true;
}

/** All that makes the tools of one code name. */
export interface Tool<
  Numbers extends Table = Table,
  Names extends Table = Table,
  Help extends string = string,
>
  extends
    Facts<Numbers, Names>,
    Partial<Omit<BluetoothFacts<Numbers, Names>, keyof Facts<Numbers, Names>>>,
    Omit<NfcFacts<Numbers, Names>, keyof Facts<Numbers, Names>> {
  readonly families: readonly Electronics<Help>[];
  readonly pages: ToolUIConfig;
}

export interface BluetoothTool<
  Numbers extends Table = Table,
  Names extends Table = Table,
  Help extends string = string,
> extends Tool<Numbers, Names, Help> {
  readonly families: readonly Family<Help>[];
}

/** `category` and `capabilities` are those of all families that name no others. */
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
}: BluetoothFacts<Numbers, Names> &
  Pick<Family, "category" | "capabilities"> & {
    families: readonly (Electronics<Help> & Pick<Family, "name"> & Partial<Family<Help>>)[];
    pages: BluetoothPages;
  }): BluetoothTool<Numbers, Names, Help> => ({
  ...facts,
  families: families.map((family) => ({ category, capabilities, ...family })),
  pages: bluetoothPages(pages, facts.maintenance !== undefined),
});

/** A tool that is read and set by holding it to the phone. `nfc/tags` knows what it allows. */
export const nfcTool = <Numbers extends Table, Names extends Table, Help extends string = never>({
  pages,
  ...facts
}: NfcFacts<Numbers, Names> & {
  families: readonly Electronics<Help>[];
  pages: NfcPages;
}): Tool<Numbers, Names, Help> => ({
  ...facts,
  pages: nfcPages(pages, facts.hasReminderInApp === true),
});

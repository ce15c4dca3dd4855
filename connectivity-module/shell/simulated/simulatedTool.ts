import { stBusToolCatalogue } from "../../catalogue/stBusTools";
import { DataLog, type LogValue } from "../../messages/dataLogs/dataLog";
import type { DataLogName } from "../../messages/dataLogs/layouts";
import { FeatureComoVersion } from "../../messages/settings/connectivityModule";
import { FeatureMaintenanceReminder } from "../../messages/settings/reminders";
import { createCapability, type ToolMessage } from "../../messages/toolMessage";
import { toBleModuleVariant } from "../../state/tool/bleModule";
import type { BluetoothValues } from "../../state/tool/capabilities";
import type { PowerToolData } from "../../state/tool/record";
import { type AlertMap, alertMapOf } from "../../vocabulary/alerts";
import type { CapabilityName } from "../../vocabulary/capabilities";
import { errors, PTBleSdkError } from "../../vocabulary/errors";
import { CommandType } from "../../vocabulary/messageKinds";
import { PTID } from "../../vocabulary/toolIdentity";
import { CapabilityMap, PowerSource } from "../../vocabulary/tools";
import type { AlertChoice } from "./alerts";
import { between, oneOf } from "./random";

export const refusal = ({ code, message }: (typeof errors)[keyof typeof errors]) =>
  Object.assign(new PTBleSdkError(message), { code });

/** What the tools of a family share. */
export interface Family {
  eloNumber: string;
  bleModuleName: string;
  /** Battery-powered if not given. */
  powerSource?: PowerSource;
  /** The settings after a factory reset. Versions are not among them, because a reset keeps those. */
  factorySettings: () => ToolMessage[];
  /** The first values of each data log. */
  dataLogs: { readonly [Name in DataLogName]?: readonly LogValue[] };
}

/**
 * What sets a tool apart from others of its family. Without `settings` it can be found and connected, but has nothing
 * to read or set.
 */
export interface Plan {
  /** Index among the products of the family. The first one if not given. */
  product?: number;
  /** Absent for a repaired tool that has lost it. */
  serialNumber?: string;
  isRepaired?: boolean;
  isHeldByAnotherPhone?: boolean;
  bleModuleName?: string;
  batteryLevel: number;
  settings?: readonly ToolMessage[];
  softwareVersion?: string;
  alerts?: AlertChoice;
}

/** A tool that exists only in memory. Its state is lost when the app ends. */
export class SimulatedTool {
  readonly data: PowerToolData;
  private batteryLevel: number;
  private settings: readonly ToolMessage[];
  private readonly dataLogs: readonly DataLog[];

  constructor(
    private readonly family: Family,
    private readonly plan: Plan,
  ) {
    this.data = dataOf(family, plan);
    this.batteryLevel = plan.batteryLevel;
    const { settings, softwareVersion: SoftwareVersion } = plan;
    const versions = { SoftwareVersion, HardwareVersion: "1.0.0", BootloaderVersion: "0.0.1" };
    this.settings = settings ? [...settings, new FeatureComoVersion(versions)] : [];
    this.dataLogs = settings
      ? Object.entries(family.dataLogs).map(
          ([name, words]) => new DataLog(name as DataLogName, ...words),
        )
      : [];
  }

  /** Throws if the tool has nothing to read or set. */
  checkSettings(): void {
    if (this.settings.length === 0) throw refusal(errors.invalidArguments);
  }

  discharge(): number {
    this.batteryLevel = Math.max(0, this.batteryLevel - between(0, 1));
    return this.batteryLevel;
  }

  /** A random choice of its alerts, possibly none. */
  raiseAlerts(): AlertMap {
    const { alerts } = this.plan;
    if (!alerts) return {};
    return alertMapOf(
      [alerts.overall, alerts.single].flatMap((choice) =>
        Array.from({ length: between(0, 2) }, () => oneOf(choice)),
      ),
    );
  }

  /**
   * All settings, and the requested data logs. Each read raises the counts, as if the tool had been used since the last
   * one.
   */
  read(names: readonly CapabilityName[]): CapabilityMap {
    const told = this.settings.flatMap((message) =>
      message.includedCapabilities.flatMap((name) => message.getCapability(name) ?? []),
    );
    const logs = this.dataLogs.filter(({ logName }) => names.includes(logName));
    for (const log of logs)
      log.values = log.values.map((count) =>
        typeof count === "number" ? count + between(2, 20) : count,
      );
    const counted = logs.map(({ logName, values }) =>
      createCapability(
        logName,
        values.length === 1 ? values[0] : values.map((count) => count ?? null),
      ),
    );
    return new CapabilityMap(
      [...told, ...counted].map((capability) => [capability.name, capability]),
    );
  }

  write(values: BluetoothValues): void {
    for (const [key, value] of Object.entries(values)) {
      const name = key as CapabilityName;
      this.settings
        .find(({ includedCapabilities }) => includedCapabilities.includes(name))
        ?.setCapability(createCapability(name, value));
    }
  }

  resetToFactory(): void {
    this.checkSettings();
    const kept = this.settings.filter((message) => !message.isAllowedFor(CommandType.Write));
    this.settings = [...this.family.factorySettings(), ...kept];
  }

  resetMaintenance(): void {
    this.checkSettings();
    for (const message of this.settings)
      if (message instanceof FeatureMaintenanceReminder)
        message.value.ServiceReminderCounterCurrentValue = 0;
  }
}

/** Takes numbers and names from the catalogue, because the app shows no other tools. */
function dataOf(family: Family, plan: Plan): PowerToolData {
  const { eloNumber, powerSource = PowerSource.BatteryPowered } = family;
  const { serialNumber, isRepaired = false, batteryLevel } = plan;
  const known = stBusToolCatalogue.find(({ eloNumbers }) =>
    eloNumbers.some(({ number }) => number === eloNumber),
  );
  const product = known?.products[plan.product ?? 0];
  if (!known || !product) throw new Error(`The catalogue has no such tool: ${eloNumber}`);
  const [bareToolNumber] = product.bareToolNumbers;
  const number = isRepaired ? { eloPartNumber: eloNumber } : { bareToolNumber };
  const { text: ptId } = PTID.decode(PTID.encode({ ...number, serialNumber }));
  const bleModuleName = plan.bleModuleName ?? family.bleModuleName;
  return {
    id: ptId,
    ptId,
    toolName: product.name,
    eloNumber,
    baretoolNumber: isRepaired ? "" : bareToolNumber,
    serialNumber,
    category: known.category,
    batteryLevel,
    bleModuleName,
    moduleVariant: toBleModuleVariant.get(bleModuleName),
    coinLow: false,
    busProtocol: "STBUS",
    powerSource,
    isEloAwake: true,
    isWakeUpAllowed: true,
    isLocked: false,
    isConnectedToMobileClient: plan.isHeldByAnotherPhone ?? false,
    capabilities: {},
  };
}

import type { Peripheral } from "../link/peripheral";
import type { SDKEventEmitter } from "../link/sdkEventEmitter";
import { isCapability, type CapabilityName } from "../vocabulary/capabilities";
import { FotaFailure } from "../vocabulary/errors";
import type { DiscoveredTool } from "../vocabulary/sdkEvents";
import {
  CapabilityMap,
  type AdditionalInfo,
  type CapabilityValue,
  type ConnectionOptions,
  type OperationOptions,
  type ToolCapability,
  type ToolRecord,
} from "../vocabulary/tools";
import type { FetchFirmwareFile, FetchFirmwareUpdate } from "./firmware/firmwareBackend";
import { settle } from "./settle";

/** New values by capability name. */
export type CapabilityValues = Partial<Record<CapabilityName, CapabilityValue>>;

export type ToolFacts = Pick<
  ToolRecord,
  "eloPartNumber" | "bareToolNumber" | "productName" | "category" | "additionalInfo"
>;

/** One tool, from its first advertisement on. */
export abstract class PowerTool implements DiscoveredTool {
  readonly id: string;
  readonly eloPartNumber: string | undefined;
  readonly bareToolNumber: string | undefined;
  readonly productName: string;
  readonly category: ToolRecord["category"];
  additionalInfo: AdditionalInfo;
  rssi: number | undefined;

  constructor(
    protected readonly device: Peripheral,
    facts: ToolFacts,
    public capabilities: ReadonlyMap<CapabilityName, ToolCapability>,
  ) {
    this.id = device.id;
    this.rssi = device.rssi;
    this.eloPartNumber = facts.eloPartNumber;
    this.bareToolNumber = facts.bareToolNumber;
    this.productName = facts.productName;
    this.category = facts.category;
    this.additionalInfo = facts.additionalInfo;
  }

  abstract connect(eventEmitter: SDKEventEmitter, options?: ConnectionOptions): Promise<void>;
  abstract disconnect(): Promise<void>;
  abstract isConnected(): Promise<boolean>;
  abstract readCapability(name: CapabilityName, options?: OperationOptions): Promise<void>;
  abstract writeCapability(
    name: CapabilityName,
    value: CapabilityValue,
    options?: OperationOptions,
  ): Promise<void>;

  /** Without `failFast` it succeeds even if some reads fail: `capabilities` then has the values that did arrive. */
  async readCapabilities(names: CapabilityName[], options: OperationOptions = {}): Promise<void> {
    const reads = names.map((name) => this.readCapability(name, options));
    if (options.failFast) await Promise.all(reads);
    else await Promise.allSettled(reads);
  }

  async writeCapabilities(values: CapabilityValues, options: OperationOptions = {}): Promise<void> {
    await settle(
      givenValues(values).map(([name, value]) => this.writeCapability(name, value, options)),
      options,
    );
  }

  toTool(): ToolRecord {
    const {
      productName,
      id,
      bareToolNumber,
      eloPartNumber,
      capabilities,
      rssi,
      category,
      additionalInfo,
    } = this;
    return {
      productName,
      id,
      bareToolNumber,
      eloPartNumber,
      capabilities,
      rssi,
      category,
      additionalInfo,
    };
  }

  /** A new map, so that records handed out earlier keep the values they were made with. */
  updateValues(values: Iterable<readonly [string, CapabilityValue]>): void {
    const updated = new CapabilityMap(this.capabilities);
    for (const [name, value] of values) {
      const capability = isCapability(name) && updated.get(name);
      if (capability) updated.set(capability.name, { ...capability, value, timestamp: new Date() });
    }
    this.capabilities = updated;
  }

  async refreshRssi(): Promise<void> {
    this.rssi = await this.device.readRSSI();
  }

  checkFota(_fetch: FetchFirmwareUpdate): Promise<unknown> {
    return Promise.reject(new FotaFailure("CheckFota is not supported in this module"));
  }

  downloadFota(_fetch: FetchFirmwareFile): Promise<unknown> {
    return Promise.reject(new FotaFailure("DownloadFota is not supported in this module"));
  }
}

/** Leaves out names without a value, since they ask for no change. */
export function givenValues(values: CapabilityValues): Array<[CapabilityName, CapabilityValue]> {
  return Object.entries(values).filter(
    (entry): entry is [CapabilityName, CapabilityValue] => entry[1] !== undefined,
  );
}

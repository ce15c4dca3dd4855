import type { CapabilityName } from "../../vocabulary/capabilities";
import type { CapabilityValue } from "../../vocabulary/tools";
import { ToolMessage } from "../toolMessage";
import { MessageId, type sts } from "../wire";
import { DataLog } from "./dataLog";
import type { DataLogName } from "./layouts";

const wordsPerRequest = 2;

/**
 * Reads one data log. Long logs don't fit into one request: `distributeForReading` splits them into parts, and
 * `patchValues` collects the answers.
 */
export class FeatureNodeMcuDataLog extends ToolMessage {
  readonly messageName = "NODE_MCU_DATALOG";
  readonly messageId = MessageId.MESSAGE_ID_NODE_MCU_DATALOG;
  override readonly includedCapabilities: readonly CapabilityName[];
  readonly value: DataLog;
  private readonly addresses: readonly number[];
  private readonly words = new Map<number, number | undefined>();

  constructor(
    readonly dataLogName: DataLogName,
    ...addresses: number[]
  ) {
    super();
    this.includedCapabilities = [dataLogName];
    this.value = new DataLog(dataLogName);
    this.addresses = addresses;
  }

  override get key(): string {
    return `${this.messageName}***${this.dataLogName}`;
  }

  get isSingleValue(): boolean {
    return this.value.values.length === 1;
  }

  distributeForReading(): FeatureNodeMcuDataLog[] {
    const parts: FeatureNodeMcuDataLog[] = [];
    const { addresses } = this.value;
    for (let first = 0; first < addresses.length; first += wordsPerRequest) {
      const asked = addresses.slice(first, first + wordsPerRequest);
      parts.push(new FeatureNodeMcuDataLog(this.dataLogName, ...asked));
    }
    return parts;
  }

  /** Entries become `null` if their part got no answer. */
  patchValues(parts: readonly FeatureNodeMcuDataLog[]): this {
    this.value.patch(new Map(parts.flatMap(({ words }) => [...words])));
    return this;
  }

  getCapabilityValue(name: CapabilityName): CapabilityValue | undefined {
    if (name !== this.dataLogName) return undefined;
    const { values } = this.value;
    return this.isSingleValue ? values[0] : values;
  }

  protected mapToSTS(): sts.INodeMcuDatalog {
    return { VirtualAddress: [...this.addresses] };
  }

  protected mapFromSTS({ VirtualAddress = [], Data = [] }: sts.INodeMcuDatalog): void {
    // Words of other addresses would end up in the wrong entries.
    if (VirtualAddress.join() !== this.addresses.join()) return;
    for (const [index, address] of VirtualAddress.entries()) this.words.set(address, Data[index]);
  }
}

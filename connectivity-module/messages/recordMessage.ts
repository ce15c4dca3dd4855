import type { CapabilityName } from "../vocabulary/capabilities";
import { PTBleSdkError } from "../vocabulary/errors";
import { CommandType } from "../vocabulary/messageKinds";
import type { CapabilityValue, ToolCapability } from "../vocabulary/tools";
import type { Access } from "./fields";
import { ToolMessage, type ToolMessageName } from "./toolMessage";
import type { MessageId, RecordOf } from "./wire";

type Carried<Content> = { readonly [Name in CapabilityName]?: Access<Content> };

/** All that sets one message apart from the others. */
interface Plan<Id extends MessageId> {
  name: ToolMessageName;
  id: Id;
  /** The capabilities that are read or written with this message. */
  carries?: Carried<RecordOf<Id>>;
  /** Further capabilities that arrive with this message. The app never sends it to read them. */
  alsoTells?: Carried<RecordOf<Id>>;
  requires?: readonly CapabilityName[];
  /** The fields that a new message starts with. Writing a capability changes only the fields that belong to it. */
  initially?: RecordOf<Id>;
}

function recordMessage<Id extends MessageId>(allowed: readonly CommandType[], plan: Plan<Id>) {
  const { name, id, carries = {}, alsoTells = {}, requires = [], initially } = plan;
  const accesses = new Map(
    Object.entries({ ...carries, ...alsoTells }) as [CapabilityName, Access<RecordOf<Id>>][],
  );
  const included = [...accesses.keys()];

  return class extends ToolMessage {
    static readonly carries = Object.keys(carries) as CapabilityName[];

    readonly messageName = name;
    readonly messageId = id;
    override readonly allowedCommandTypes = allowed;
    override readonly includedCapabilities = included;
    override readonly requiredCapabilities = requires;
    value: RecordOf<Id>;
    /** False while the record holds only what the phone will send. */
    private isTold: boolean;

    constructor(value?: RecordOf<Id>) {
      super();
      this.isTold = value !== undefined;
      // Two spreads in one literal take V8 longer than all the rest of a message.
      this.value = Object.assign({}, initially, value) as RecordOf<Id>;
    }

    getCapabilityValue(capability: CapabilityName): CapabilityValue | undefined {
      const access = accesses.get(capability);
      // What can't be written is the tool's to tell, and has no value before.
      return this.isTold || access?.write ? access?.read(this.value) : undefined;
    }

    override setCapability({ name: capability, value }: ToolCapability): this {
      if (value !== undefined) accesses.get(capability)?.write?.(this.value, value);
      return this;
    }

    protected mapToSTS(): object {
      return this.value;
    }

    protected mapFromSTS(record: RecordOf<Id>): void {
      this.value = record;
      this.isTold = true;
    }
  };
}

/** A setting that can be read, and written unless the tool only reports its values. */
export const feature = <Id extends MessageId>(plan: Plan<Id>) =>
  recordMessage([CommandType.Read, CommandType.Write], plan);

/** A setting that only the tool itself changes. */
export const readOnlyFeature = <Id extends MessageId>(plan: Plan<Id>) =>
  recordMessage([CommandType.Read], plan);

/** Something for the tool to do. */
export const command = <Id extends MessageId>(plan: Plan<Id>) =>
  recordMessage([CommandType.Execute], plan);

/** Something the phone says without asking for anything. */
export const notification = <Id extends MessageId>(plan: Plan<Id>) =>
  recordMessage([CommandType.Notify], plan);

/** Something the tool says by itself, and the phone never does. */
export const toolEvent = <Id extends MessageId>(plan: Plan<Id>) =>
  class extends notification(plan) {
    protected override mapToSTS(): never {
      throw new PTBleSdkError("ToolEvent should not be able to convert to STS.");
    }
  };

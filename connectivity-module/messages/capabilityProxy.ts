import type { CapabilityName } from "../vocabulary/capabilities";
import { UnsupportedValueError } from "../vocabulary/errors";
import type { ToolCapability } from "../vocabulary/tools";
import type { ToolMessage } from "./toolMessage";

type Capabilities = ReadonlyMap<CapabilityName, ToolCapability>;

/** What a tool can do, each capability with the value that the tool told last. */
export class CapabilityProxy implements Capabilities {
  constructor(
    private readonly cache: ReadonlyMap<CapabilityName, ToolMessage>,
    private readonly definitions: Capabilities,
  ) {}

  get size(): number {
    return this.definitions.size;
  }

  has(name: CapabilityName): boolean {
    return this.definitions.has(name);
  }

  get(name: CapabilityName): ToolCapability | undefined {
    const definition = this.definitions.get(name);
    const told = toldIn(this.cache.get(name), name);
    if (!definition || !told) return definition;
    const { value, timestamp } = told;
    return { ...definition, value, timestamp };
  }

  keys() {
    return this.definitions.keys();
  }

  values() {
    return this.snapshot().values();
  }

  entries() {
    return this.snapshot().entries();
  }

  [Symbol.iterator]() {
    return this.entries();
  }

  forEach(visit: (capability: ToolCapability, name: CapabilityName, all: Capabilities) => void) {
    this.snapshot().forEach((capability, name) => visit(capability, name, this));
  }

  private snapshot(): Capabilities {
    return new Map([...this.definitions].map(([name, own]) => [name, this.get(name) ?? own]));
  }
}

/** An unknown value reads as `undefined`, like a missing one: an error would hide all other capabilities too. */
function toldIn(message: ToolMessage | undefined, name: CapabilityName) {
  try {
    return message?.getCapability(name);
  } catch (error) {
    if (error instanceof UnsupportedValueError) return undefined;
    throw error;
  }
}

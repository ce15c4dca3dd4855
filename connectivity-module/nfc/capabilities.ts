import {
  CapabilityAreaMapping,
  CapabilityName,
  isCapability,
  type MemoryArea,
} from "../vocabulary/nfcCapabilities";

export enum CapabilityCategories {
  Mailbox = 0,
  Passive = 1,
  GeneralData = 2,
  DataLog = 3,
  Feature = 4,
  Alert = 5,
}

/**
 * The category of each capability. That is its memory area, except for the tool's status: it lies among the features,
 * but counts as an alert.
 */
export const CategorizedCapabilities: ReadonlyMap<
  CapabilityName,
  MemoryArea | CapabilityCategories
> = new Map<CapabilityName, MemoryArea | CapabilityCategories>([
  ...CapabilityAreaMapping,
  [CapabilityName.MCU_STATUS, CapabilityCategories.Alert],
]);

/** Bit flags, which can be combined. */
export enum CapabilityActions {
  Read = 1,
  Write = 2,
  ReadWrite = Read | Write,
  Execute = 4,
  ReadWriteExecute = ReadWrite | Execute,
}

/** What a tag allows with each capability; nothing if the name is missing. Lists made from this map keep its order. */
export type CapabilityRights = ReadonlyMap<CapabilityName, CapabilityActions>;

type RightsTest = (rights: CapabilityActions | undefined) => boolean;

const allows =
  (action: CapabilityActions): RightsTest =>
  (rights) =>
    ((rights ?? 0) & action) > 0;

export const readable = allows(CapabilityActions.Read);
export const writeable = allows(CapabilityActions.Write);
export const executable = allows(CapabilityActions.Execute);

export const capabilitiesBy = (rights: CapabilityRights, test: RightsTest): CapabilityName[] =>
  [...rights].flatMap(([name, actions]) => (test(actions) ? [name] : []));

export const belongToCategory = (name: string, category: CapabilityCategories): boolean =>
  isCapability(name) && CategorizedCapabilities.get(name) === category;

export const getCapabilitiesByCategory = (category: CapabilityCategories): CapabilityName[] =>
  [...CategorizedCapabilities.keys()].filter((name) => belongToCategory(name, category));

export const getSupportedCapabilitiesByCategory = (
  rights: CapabilityRights,
  category: CapabilityCategories,
): Map<CapabilityName, CapabilityActions> =>
  new Map(
    getCapabilitiesByCategory(category).flatMap((name) => {
      const actions = rights.get(name);
      return actions === undefined ? [] : [[name, actions] as const];
    }),
  );

export const getSupportedCapabilitiesByProvidedScope = (
  rights: CapabilityRights,
  scope: readonly string[],
): CapabilityName[] => [...rights.keys()].filter((name) => scope.includes(name));

export interface Capability<Value = unknown> {
  name: CapabilityName;
  readable: boolean;
  writeable: boolean;
  executable: boolean;
  value?: Value;
  /** When the value was read. */
  timestamp?: Date;
}

export const Capability = {
  create<Value>(
    name: CapabilityName,
    rights: CapabilityActions = CapabilityActions.Read,
    value?: Value,
  ): Capability<Value> {
    return {
      name,
      readable: readable(rights),
      writeable: writeable(rights),
      executable: executable(rights),
      value,
      // A value of 0, "" or false gets no timestamp either.
      timestamp: value ? new Date() : undefined,
    };
  },
};

/** The base class of all tags. A tag has no rights until its subclass sets them. */
export class CapabilityBasedTag {
  capabilities: CapabilityRights = new Map();

  get readableCapabilities(): CapabilityName[] {
    return capabilitiesBy(this.capabilities, readable);
  }

  get writeableCapabilities(): CapabilityName[] {
    return capabilitiesBy(this.capabilities, writeable);
  }

  get executableCapabilities(): CapabilityName[] {
    return capabilitiesBy(this.capabilities, executable);
  }
}

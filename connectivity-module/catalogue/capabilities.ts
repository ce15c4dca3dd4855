import type { CapabilityName } from "../vocabulary/capabilities";
import type { ToolCapability } from "../vocabulary/tools";

type Kind = Pick<ToolCapability, "readable" | "writeable" | "requiresUserConfirmation">;

const kind = (readable: boolean, writeable: boolean): Kind => ({
  readable,
  writeable,
  requiresUserConfirmation: false,
});

export const read = kind(true, false);
export const readWrite = kind(true, true);
export const execute = kind(false, true);
/** Can't be read: the tool reports it by itself. */
export const event = kind(false, false);

/** The tool obeys only after somebody has pressed its button. */
export const confirmed = (of: Kind): Kind => ({ ...of, requiresUserConfirmation: true });

export function define<Name extends CapabilityName>(
  kinds: Readonly<Record<Name, Kind>>,
): Readonly<Record<Name, ToolCapability>> {
  const all = Object.entries<Kind>(kinds) as [Name, Kind][];
  const definitions = all.map(([name, own]): [Name, ToolCapability] => [name, { name, ...own }]);
  return Object.fromEntries(definitions) as Record<Name, ToolCapability>;
}

/** Puts changed definitions first, in place of those of the same name. */
export function overrideCapabilities(
  capabilities: readonly ToolCapability[],
  ...replacements: ToolCapability[]
): ToolCapability[] {
  const replaced = new Set(replacements.map(({ name }) => name));
  return [...replacements, ...capabilities.filter(({ name }) => !replaced.has(name))];
}

export type RangesByName = { readonly [Name in CapabilityName]?: ToolCapability["ranges"] };

export function setRanges(
  capabilities: readonly ToolCapability[],
  ranges: RangesByName,
): ToolCapability[] {
  return capabilities.map((capability) => {
    const own = ranges[capability.name];
    return own ? { ...capability, ranges: own } : capability;
  });
}

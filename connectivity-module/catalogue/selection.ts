import { ToolInfoNotFoundError } from "../vocabulary/errors";
import type { BusProtocol, ToolCapability, ToolDescriptor } from "../vocabulary/tools";
import type { EloNumber, Family } from "./family";

export type ToolCatalogue = readonly Family[];

const has = ({ eloNumbers, products }: ToolCatalogue[number], toolId: string) =>
  eloNumbers.some(({ number }) => number === toolId) ||
  products.some(({ bareToolNumbers }) => bareToolNumbers.includes(toolId));

/** `toolId` is the number of the bare tool or of its electronics. */
export function isToolSupported(catalogue: ToolCatalogue, toolId: string): boolean {
  return catalogue.some((family) => has(family, toolId));
}

export function supportedTool(
  catalogue: ToolCatalogue,
  toolId: string,
  manufacturingDate?: Date,
): ToolDescriptor {
  const family = catalogue.find((each) => has(each, toolId));
  if (!family) throw new ToolInfoNotFoundError(toolId);
  const product = family.products.find(({ bareToolNumbers }) => bareToolNumbers.includes(toolId));
  return {
    category: product?.category ?? family.category,
    capabilities: product?.capabilities ?? family.capabilities,
    productName: product?.name ?? family.name,
    eloPartNumber: eloNumberAt(family.eloNumbers, manufacturingDate),
  };
}

const latestInstant = 8.64e15;

/** The ELO number that was valid when the tool was made, or today's if the date is unknown. */
function eloNumberAt(numbers: readonly EloNumber[], manufacturingDate?: Date): string {
  const made = manufacturingDate?.getTime() ?? latestInstant;
  const byLimit = numbers
    .map(({ number, validUntil }) => ({
      number,
      limit: validUntil ? Date.parse(`${validUntil}-01T00:00:00Z`) : latestInstant,
    }))
    .sort((one, other) => one.limit - other.limit);
  return (byLimit.find(({ limit }) => limit >= made) ?? numbers[0]!).number;
}

/** For a tool of a known kind that the catalogue does not list. */
export function unknownTool(
  capabilities: ToolCapability[],
  busProtocol: BusProtocol,
): ToolDescriptor {
  return {
    capabilities,
    category: "UNKNOWN",
    eloPartNumber: "0000000000",
    productName: `Unknown Tool (${busProtocol})`,
  };
}

import type { FullServiceOrder, Member, OwnedTool, ToolModel } from "./records";
import type { Call } from "./service";
import type { World } from "./world";

export function fullServiceOrderOf(
  world: World,
  { baretoolNum, serialNum }: Pick<OwnedTool, "baretoolNum" | "serialNum">,
): FullServiceOrder | undefined {
  return world.fullServiceOrders.find(
    (order) => order.baretoolNum === baretoolNum && order.serialNum === serialNum,
  );
}

export const nameOf = (world: World, tool: OwnedTool): string =>
  tool.otherBrand?.name ?? modelOf(world, tool)?.name ?? tool.baretoolNum;

export const modelOf = (world: World, { baretoolNum }: OwnedTool): ToolModel | undefined =>
  world.tools.find((model) => model.baretoolNum === baretoolNum);

/** Everything that the app shows about a tool's warranty. */
export function warrantyOf(world: World, tool: OwnedTool) {
  const hasFullService = fullServiceOrderOf(world, tool) !== undefined;
  const manufactured = tool.manufactured ?? monthsAfter(tool.purchaseDate, -2);
  const end = monthsAfter(tool.purchaseDate, 36);
  const fsExpireDate = monthsAfter(tool.purchaseDate, 24);
  return {
    warranties: [
      ...(hasFullService ? [{ type: "FULL_SERVICE", warrantyDuration: 24 }] : []),
      { type: "STANDARD", warrantyDuration: 24 },
      { type: "REGISTER_EXTENSION", warrantyDuration: 12 },
    ],
    standardExpireDate: monthsAfter(tool.purchaseDate, 24),
    // Without an invoice the date of purchase is unknown.
    standardWarrantyFinallyDate: monthsAfter(
      tool.receiptImage ? tool.purchaseDate : manufactured,
      24,
    ),
    extendExpireDate: end,
    estimateWarrantyEnd: hasFullService ? fsExpireDate : end,
    ...(hasFullService ? { fsExpireDate } : {}),
    manufacturingDate: monthOf(manufactured),
    manufacturingDateTime: manufactured,
  };
}

function monthsAfter(time: number, months: number): number {
  const date = new Date(time);
  return date.setMonth(date.getMonth() + months);
}

const monthOf = (time: number) =>
  new Date(time).toLocaleDateString("en-GB", { month: "2-digit", year: "numeric" });

export const toolsOf = (world: World, { consumer }: Member): OwnedTool[] =>
  world.ownedTools.filter(({ owner }) => owner === consumer.openId);

export function myTool({ world, member }: Call, id: unknown): OwnedTool | undefined {
  return toolsOf(world, member).find((tool) => String(tool.id) === String(id));
}

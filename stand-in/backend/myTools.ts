import { modelOf, myTool, nameOf, toolsOf, warrantyOf } from "./ownedTools";
import type { Member, OwnedTool } from "./records";
import { data, done, list, refused, type Service } from "./service";
import { newId, type World } from "./world";

function inventoryEntry(world: World, tool: OwnedTool, { consumer }: Member) {
  const model = modelOf(world, tool);
  const repair = tool.repair;
  return {
    id: tool.id,
    name: nameOf(world, tool),
    brand: tool.otherBrand?.brand ?? "Tavik",
    segmentName: model?.segment,
    productImage: model?.picture,
    toolImage: tool.otherBrand?.toolImage,
    serialNum: tool.serialNum,
    baretoolNum: tool.baretoolNum,
    gtin: model?.gtin,
    receiptImage: tool.receiptImage,
    productRating: tool.ratings[0]?.stars ?? 0,
    purchaseDate: tool.purchaseDate || null,
    fromSeller: tool.fromSeller,
    registerMobile: consumer.cellphone,
    registerPerson: consumer.name,
    isHeavyDuty: model?.isHeavyDuty ? 1 : 0,
    isCharger: model?.kind === "charger",
    warrantySpecialRequestNewTool: tool.isSpecialRequest ?? false,
    erepairRequestStatus: repair ? 1 : 0,
    activeERepairRequestId: repair?.id,
    activeExternalERepairRequestId: repair?.orderId,
    activeERepairStatusHistories: repair?.history ?? [],
    doneERepairStatusHistories: tool.finishedRepairs ?? [],
    ...(tool.otherBrand ? {} : warrantyOf(world, tool)),
  };
}

export const myToolsService: Service = {
  "GET /product-service/product/:consumerId/CONSUMER/CONSUMER/inventory": ({ world, member }) =>
    data(toolsOf(world, member).map((tool) => inventoryEntry(world, tool, member))),
  "POST /product-service/repair/repair-request": ({ body }) =>
    data(`prefill-${list(body).join("-")}`),
  "POST /product-service/repair/repair-request-callback": (call) => {
    const { productIds, requestId } = (call.body ?? {}) as Record<string, unknown>;
    const StatusDate = Date.now();
    for (const id of list(productIds)) {
      const tool = myTool(call, id);
      const history = [{ StatusDate, StatusText: "SUBMITTED" }];
      // One order can contain several tools, each of which is returned on its own.
      if (tool) tool.repair = { id: newId(call.world), orderId: String(requestId), history };
    }
    return done;
  },
  "POST /product-service/repair/addERepairDropStatus": () => done,
  "PUT /product-service/repair/:requestId/complete": ({ world, member, path }) => {
    const tool = toolsOf(world, member).find(
      ({ repair }) => String(repair?.id) === path["requestId"],
    );
    if (!tool?.repair) return refused(404, "P10005");
    tool.finishedRepairs = [...(tool.finishedRepairs ?? []), tool.repair.history];
    delete tool.repair;
    return done;
  },
};

/** The steps of a repair, in their order. */
const repairCourse = [
  "SUBMITTED",
  "ORDER_CREATED",
  "ESTIMATE_SENT",
  "IN_PROGRESS",
  "REPAIR_DONE",
  "DELIVERY_SHIPPED",
  "ORDER_DONE",
];

const lastStatus = ({ repair }: OwnedTool) => repair?.history.at(-1)?.StatusText ?? "";

export const repairsUnderWay = (world: World) =>
  world.ownedTools
    .filter(({ repair }) => repair)
    .map((tool) => ({
      toolId: tool.id,
      name: nameOf(world, tool),
      serialNum: tool.serialNum,
      status: lastStatus(tool),
      isOver: lastStatus(tool) === repairCourse.at(-1),
    }));

/** Moves the repair of a tool on by one step. */
export function moveRepairOn(world: World, toolId: string): void {
  const tool = world.ownedTools.find(({ id }) => String(id) === toolId);
  // After a status outside the usual course, such as a reminder, the repair starts over.
  const at = tool ? repairCourse.indexOf(lastStatus(tool)) : -1;
  const StatusText = at < 0 ? "IN_PROGRESS" : repairCourse[at + 1];
  if (StatusText) tool?.repair?.history.push({ StatusDate: Date.now(), StatusText });
}

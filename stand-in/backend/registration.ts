import type { FullServiceOrder, Member, OwnedTool, ToolModel } from "./records";
import { reward } from "./rewards";
import { type Body, field, number, text } from "./service";
import { type World, newId } from "./world";

/** One piece of a model. */
export interface Unit {
  model: ToolModel;
  serialNum: string;
}

/** Why a tool cannot be registered, as the app knows the reasons. */
export type Refusal = "P10000" | "P10002" | "P10014" | "P10016" | "P20002";

/** The unit whose code was read: a tool's, or that on its box. */
export function unitOfCode(world: World, code: string): Unit | undefined {
  const plain = code.replace(/[^0-9a-z]/gi, "");
  // The small code first: without its marks it can have the length of the large one.
  const found =
    /8010([0-9A-Z]{10})8011(\d{9,10})$/.exec(plain) ??
    /^(?:[0-9A-Z]{10})?([0-9A-Z]{10})(\d{9})[0-9A-Z]{3,4}[0-9a-zA-Z]{4}$/.exec(code);
  if (found) return unitOfNumbers(world, found[1]!, found[2]!);
  const box = /^01(\d{14})11\d{6}21(\d{9})/.exec(plain);
  const model = box && world.tools.find(({ gtin }) => gtin === box[1]);
  return model ? { model, serialNum: printedSerial(model, box[2]!) } : undefined;
}

export function unitOfNumbers(world: World, baretoolNum: string, serial: string): Unit | undefined {
  const model = world.tools.find((known) => known.baretoolNum === baretoolNum);
  return model && { model, serialNum: printedSerial(model, serial.toUpperCase()) };
}

/** Codes hold nine digits; batteries and chargers print letters between them. */
function printedSerial({ kind }: ToolModel, serial: string): string {
  if (!/^\d{9}$/.test(serial) || kind === "tool") return serial;
  return kind === "battery" ? `TBA1${serial}` : `${serial.slice(0, 3)}K${serial.slice(3)}`;
}

export function ownerOf(world: World, { model, serialNum }: Unit): OwnedTool | undefined {
  return world.ownedTools.find(
    (owned) => owned.baretoolNum === model.baretoolNum && owned.serialNum === serialNum,
  );
}

/** Whether the tool may be registered in the country at all. */
export function refusalOf(unit: Unit | undefined, country: string): Refusal | undefined {
  if (!unit) return "P10000";
  if (unit.model.withdrawn) return "P10016";
  if (unit.model.countries && !unit.model.countries.includes(country)) return "P20002";
  return undefined;
}

export function fullServiceOrderOf(
  world: World,
  { baretoolNum, serialNum }: Pick<OwnedTool, "baretoolNum" | "serialNum">,
): FullServiceOrder | undefined {
  return world.fullServiceOrders.find(
    (order) => order.baretoolNum === baretoolNum && order.serialNum === serialNum,
  );
}

/** What comes in the same box as the tool. */
export function kitOf(world: World, { model, serialNum }: Unit) {
  return (model.kit ?? []).flatMap((baretoolNum) => {
    const part = unitOfNumbers(world, baretoolNum, serialNum);
    if (!part) return [];
    return {
      ...productInfo(part),
      alreadyRegistered: ownerOf(world, part) !== undefined,
      dmc: `8010${baretoolNum}8011${serialNum}`,
      sku: model.sku,
      skuSerialNumber: serialNum,
      isCharger: part.model.kind === "charger",
    };
  });
}

/** A product as the registration shows it. */
export const productInfo = ({ model, serialNum }: Unit) => ({
  segmentThreeCn: model.segment,
  name: model.name,
  productImage: model.picture,
  bu: "PT",
  serialNum,
  baretoolNum: model.baretoolNum,
  isHeavyDuty: model.isHeavyDuty ? 1 : 0,
  manufacturingDate: "2026-05",
  plantName: model.madeIn,
  countryOfOrigin: model.madeIn,
});

/** Registers one item of a request and answers with its record, which carries the reason when refused. */
export function register(world: World, member: Member, item: Body, flowId: string | undefined) {
  const code = text(item, "qrCode");
  const unit = code
    ? unitOfCode(world, code)
    : unitOfNumbers(world, text(item, "baretoolNum"), text(item, "serialNumber"));
  const refusal = refusalOf(unit, member.consumer.country);
  if (!unit || refusal) return { errorCode: refusal };
  const owned = ownerOf(world, unit);
  if (owned) return { errorCode: owned.owner === member.consumer.openId ? "P10014" : "P10002" };

  const { baretoolNum, name } = unit.model;
  const tool: OwnedTool = {
    id: newId(world),
    owner: member.consumer.openId,
    baretoolNum,
    serialNum: unit.serialNum,
    purchaseDate: Date.parse(text(item, "purchaseDate")) || Date.now(),
    registeredAt: Date.now(),
    fromSeller: text(item, "fromSeller"),
    receiptImage: "",
    rewards: reward(world, member, "CONSUMER_REGISTER_PRODUCT", {
      baretoolNum,
      productName: name,
      ...(flowId === undefined ? {} : { flowId }),
    }),
    ratings: [],
    ...(flowId === undefined ? {} : { flowId }),
  };
  world.ownedTools.push(tool);
  return registeredRecord(world, tool, tool.rewards);
}

/** Keeps the invoice and answers with the tool's record and what the invoice earned. */
export function addReceipt(
  world: World,
  member: Member,
  receipt: Body,
  flowId: string | undefined,
) {
  const id = number(receipt, "productId");
  const tool = world.ownedTools.find(
    (owned) => owned.id === id && owned.owner === member.consumer.openId,
  );
  if (!tool) return undefined;
  // A second invoice takes the place of the first, but earns nothing more.
  const isFirst = tool.receiptImage === "";
  tool.receiptImage = text(receipt, "mediaId");
  const rewards = isFirst
    ? reward(world, member, "CONSUMER_UPLOAD_INVOICE", {
        baretoolNum: tool.baretoolNum,
        productName: nameOf(world, tool),
        ...(flowId === undefined ? {} : { flowId }),
      })
    : [];
  tool.rewards.push(...rewards);
  return registeredRecord(world, tool, rewards);
}

export const nameOf = (world: World, tool: OwnedTool): string =>
  tool.otherBrand?.name ?? modelOf(world, tool)?.name ?? tool.baretoolNum;

export const modelOf = (world: World, { baretoolNum }: OwnedTool): ToolModel | undefined =>
  world.tools.find((model) => model.baretoolNum === baretoolNum);

function registeredRecord(world: World, tool: OwnedTool, rewards: OwnedTool["rewards"]) {
  return {
    id: tool.id,
    name: nameOf(world, tool),
    baretoolNum: tool.baretoolNum,
    serialNum: tool.serialNum,
    purchaseDate: tool.purchaseDate,
    receipt: tool.receiptImage,
    participatedResponse: { participatedDetails: rewards },
    ...warrantyOf(world, tool),
  };
}

/** All that the app shows of a tool's warranty. */
export function warrantyOf(world: World, tool: OwnedTool) {
  const hasFullService = fullServiceOrderOf(world, tool) !== undefined;
  const manufactured = monthsAfter(tool.purchaseDate, -2);
  const end = monthsAfter(tool.purchaseDate, 36);
  return {
    warranties: [
      ...(hasFullService ? [{ type: "FULL_SERVICE", warrantyDuration: 24 }] : []),
      { type: "STANDARD", warrantyDuration: 24 },
      { type: "REGISTER_EXTENSION", warrantyDuration: 12 },
    ],
    standardExpireDate: monthsAfter(tool.purchaseDate, 24),
    standardWarrantyFinallyDate: monthsAfter(manufactured, 24),
    extendExpireDate: end,
    estimateWarrantyEnd: end,
    ...(hasFullService ? { fsExpireDate: monthsAfter(tool.purchaseDate, 24) } : {}),
    manufacturingDateTime: manufactured,
  };
}

function monthsAfter(time: number, months: number): number {
  const date = new Date(time);
  return date.setMonth(date.getMonth() + months);
}

/** The serial number as far as a caller may send it, for look-ups by typed numbers. */
export const numbersOf = (body: Body): [baretoolNum: string, serialNum: string] => [
  text(body, field(body, "bareToolNumber") === undefined ? "baretoolNum" : "bareToolNumber"),
  text(body, "serialNumber"),
];

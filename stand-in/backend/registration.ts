import { nameOf, warrantyOf } from "./ownedTools";
import type { Member, OwnedTool } from "./records";
import { reward } from "./rewards";
import {
  type Body,
  type Call,
  data,
  done,
  field,
  list,
  number,
  page,
  refused,
  type Reply,
  rows,
  type Service,
  text,
  wanted,
} from "./service";
import { ownerOf, refusalOf, type Unit, unitOfCode, unitOfNumbers } from "./units";
import { newId, type World } from "./world";

/** The other tools in the same box. */
function kitOf(world: World, { model, serialNum }: Unit) {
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

/** All tools in the shops were made in this month. */
const manufacturingMonth = "2026-05";

/** A product as the registration pages show it. */
const productInfo = ({ model, serialNum }: Unit) => ({
  segmentThreeCn: model.segment,
  name: model.name,
  productImage: model.picture,
  bu: "PT",
  serialNum,
  baretoolNum: model.baretoolNum,
  isHeavyDuty: model.isHeavyDuty ? 1 : 0,
  manufacturingDate: manufacturingMonth,
  plantName: model.madeIn,
  countryOfOrigin: model.madeIn,
});

/** Registers one item of a request, and returns its record, which has the reason if it was refused. */
function register(world: World, member: Member, item: Body, flowId: string | undefined) {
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
    manufactured: Date.parse(`${manufacturingMonth}-15`),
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

/** Stores the invoice, and returns the tool's record and the rewards for the invoice. */
function addReceipt(world: World, member: Member, receipt: Body, flowId: string | undefined) {
  const id = number(receipt, "productId");
  const tool = world.ownedTools.find(
    (owned) => owned.id === id && owned.owner === member.consumer.openId,
  );
  if (!tool) return undefined;
  // A second invoice replaces the first, but earns nothing more.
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

/** The numbers of a tool, for look-ups by what was typed. The serial number may be incomplete. */
const numbersOf = (body: Body): [baretoolNum: string, serialNum: string] => [
  text(body, field(body, "bareToolNumber") === undefined ? "baretoolNum" : "bareToolNumber"),
  text(body, "serialNumber"),
];

const flowOf = ({ headers }: Call): string | undefined => headers["trlo-flow-id"];

/** Whether a tool can be registered, and who has registered it already. */
function validation({ world, visitor }: Call, unit: Unit | undefined, country: string): Reply {
  const refusal = refusalOf(unit, country);
  if (!unit || refusal) return refused(400, refusal ?? "P10000");
  const owned = ownerOf(world, unit);
  return data({
    battery: unit.model.kind === "battery",
    charger: unit.model.kind === "charger",
    hasOwner: owned !== undefined,
    isOwner: owned !== undefined && owned.owner === visitor?.consumer.openId,
  });
}

function found(unit: Unit | undefined, country: string): Reply {
  const refusal = refusalOf(unit, country);
  return unit && !refusal ? data(productInfo(unit)) : refused(404, refusal ?? "P10000");
}

function registerAll(call: Call): Reply {
  const { world, member, body } = call;
  return data(list(body).map((item) => register(world, member, item, flowOf(call))));
}

export const registrationService: Service = {
  "GET /user-service/v2/sellers": ({ world, query }) => {
    const filter = query["q"] ?? "";
    const country = wanted(filter, "country");
    const typed = wanted(filter, "name", "=ilike=").toLowerCase();
    const found = world.sellers.filter(
      (seller) =>
        seller.country === country &&
        [seller.name, seller.code, seller.phoneNumber, seller.businessRegistration].some((value) =>
          value.toLowerCase().includes(typed),
        ),
    );
    return rows(found.slice(0, Number(query["pageSize"] ?? 10)));
  },
  "POST /masterdata-service/competitor/getCompetitorPage": ({ body }) =>
    rows(
      page(
        ["Drelmo", "Karvik", "Norvex", "Other"].map((name, id) => ({ id, name })),
        body,
      ),
    ),
  "POST /campaign-service/flows": ({ world }) => data(`flow-${newId(world)}`),
  "GET /campaign-service/flows/:flowId/rewards": ({ world, path }) =>
    data({
      responseList: world.ownedTools
        .filter(({ flowId }) => flowId === path["flowId"])
        .map(({ rewards }) => ({ participatedDetails: rewards })),
    }),
  "POST /product-service/validate/qrCode": (call) =>
    validation(call, unitOfCode(call.world, text(call.body, "code")), text(call.body, "country")),
  "POST /product-service/validate/bareToolNumAndSerialNumAndCountry": (call) =>
    validation(
      call,
      unitOfNumbers(call.world, ...numbersOf(call.body)),
      text(call.body, "country"),
    ),
  "POST /product-service/validate/qrCodeBox": ({ world, body }) =>
    unitOfCode(world, text(body, "code")) ? done : refused(400, "P10000"),
  "POST /product-service/product/bareToolNumAndSerialNumAndCountry": ({ world, body }) =>
    found(unitOfNumbers(world, ...numbersOf(body)), text(body, "country")),
  "GET /product-service/product/info/manual": ({ world, query }) => {
    const unit = unitOfNumbers(world, query["bareToolNumber"] ?? "", query["serialNumber"] ?? "");
    return data({
      alreadyRegistered: unit !== undefined && ownerOf(world, unit) !== undefined,
      productsInKit: unit ? kitOf(world, unit) : [],
    });
  },
  "GET /product-service/product/:code": ({ world, path, query }) =>
    found(unitOfCode(world, path["code"] ?? ""), query["country"] ?? ""),
  "POST /product-service/product/manual/kitRegister": (call) => registerAll(call),
  "POST /product-service/product/code/kitRegister": (call) => registerAll(call),
  "POST /product-service/product/receipt": (call) => {
    const record = addReceipt(call.world, call.member, call.body, flowOf(call));
    return record ? data(record) : refused(404, "P10005");
  },
  "POST /product-service/product/nonTavik/register": ({ world, member, body }) => {
    world.ownedTools.push({
      id: newId(world),
      owner: member.consumer.openId,
      baretoolNum: text(body, "baretoolNum"),
      serialNum: text(body, "serialNumber"),
      purchaseDate: Date.parse(text(body, "purchaseDate")) || 0,
      registeredAt: Date.now(),
      fromSeller: "",
      receiptImage: "",
      otherBrand: {
        brand: text(body, "brand"),
        name: text(body, "productName"),
        note: text(body, "note"),
        toolImage: text(body, "toolImage"),
      },
      rewards: [],
      ratings: [],
    });
    return done;
  },
};

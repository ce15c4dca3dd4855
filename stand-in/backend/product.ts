import type { Member, OwnedTool, Rating, ToolModel } from "./records";
import {
  addReceipt,
  kitOf,
  modelOf,
  nameOf,
  numbersOf,
  ownerOf,
  productInfo,
  refusalOf,
  register,
  type Unit,
  unitOfCode,
  unitOfNumbers,
  warrantyOf,
} from "./registration";
import { campaignsFor, reward } from "./rewards";
import {
  type Call,
  type Reply,
  type Service,
  data,
  done,
  list,
  number,
  page,
  refused,
  rows,
  text,
} from "./service";
import { storeFile } from "./uploads";
import { type World, newId } from "./world";

const flowOf = ({ headers }: Call): string | undefined => headers["trlo-flow-id"];

/** Whether a tool may be registered, and who has it already. */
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

const toolsOf = (world: World, { consumer }: Member): OwnedTool[] =>
  world.ownedTools.filter(({ owner }) => owner === consumer.openId);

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
    purchaseDate: tool.purchaseDate,
    fromSeller: tool.fromSeller,
    registerMobile: consumer.cellphone,
    registerPerson: consumer.name,
    isHeavyDuty: model?.isHeavyDuty ? 1 : 0,
    isCharger: model?.kind === "charger",
    erepairRequestStatus: repair ? 1 : 0,
    activeERepairRequestId: repair?.id,
    activeERepairStatusHistories: repair?.history ?? [],
    doneERepairStatusHistories: [],
    ...(tool.otherBrand ? {} : warrantyOf(world, tool)),
  };
}

const soldIn = (world: World, country: string): ToolModel[] =>
  world.tools.filter(
    (model) => !model.withdrawn && (!model.countries || model.countries.includes(country)),
  );

const ratingsOf = (world: World, baretoolNum: string): Rating[] =>
  world.ownedTools
    .filter((tool) => tool.baretoolNum === baretoolNum)
    .flatMap(({ ratings }) => ratings.slice(0, 1));

function average(ratings: Rating[]): number {
  const sum = ratings.reduce((total, { stars }) => total + stars, 0);
  return ratings.length ? Math.round((10 * sum) / ratings.length) / 10 : 0;
}

function catalogueEntry(world: World, model: ToolModel, country: string) {
  const ratings = ratingsOf(world, model.baretoolNum);
  return {
    id: world.tools.indexOf(model) + 1,
    productName: model.name,
    segmentName: model.segment,
    baretoolNum: model.baretoolNum,
    imgUrl: model.picture,
    gtin: model.gtin,
    sku: model.sku,
    price: model.price,
    priceUnit: world.countries.find(({ code }) => code === country)?.currency,
    rating: average(ratings),
    reviews: ratings.length,
  };
}

const day = (time: number) =>
  new Date(time).toISOString().slice(0, 10).split("-").reverse().join("/");

function reviewEntry(world: World, tool: OwnedTool, reader: Member) {
  const [first] = tool.ratings;
  const ratings = ratingsOf(world, tool.baretoolNum);
  const author = world.members.find(({ consumer }) => consumer.openId === tool.owner);
  return {
    id: tool.id,
    // 1 after the first review, 4 after the second, which is the last.
    status: tool.ratings.length > 1 ? 4 : tool.ratings.length,
    rating: first?.stars,
    productRatingDtoList: tool.ratings.map(({ id, comments, imgs, date }) => ({
      id,
      comments,
      imgs,
      commentsDate: day(date),
      replyContent: "",
      replyTime: "",
    })),
    imgUrl: modelOf(world, tool)?.picture,
    segmentName: modelOf(world, tool)?.segment,
    productName: nameOf(world, tool),
    serialNum: tool.serialNum,
    registerBy: author?.consumer.name,
    registerDate: day(tool.registeredAt),
    avatarUrl: author?.consumer["avatarUrl"],
    consumerName: author?.consumer.name,
    description: author?.consumer.consumerTypeDes,
    isPraise: first?.likedBy.includes(reader.consumer.openId) ?? false,
    praiseNum: first?.likedBy.length ?? 0,
    productRating: average(ratings),
    reviews: ratings.length,
  };
}

const contentPage = (all: unknown[], body: unknown) =>
  data({ content: page(all, body), totalElements: all.length });

/** Technical data, features, what is in the box: three lists in one JSON text. */
export const productDetail = ({ technicalData, included }: ToolModel): string =>
  JSON.stringify([
    technicalData.map(([dataName, dataValue]) => ({ dataName, dataValue })),
    [],
    included,
  ]);

const vacuums = (world: World) =>
  world.tools.slice(0, 2).map((model) => ({
    productName: model.name,
    baretoolNum: model.baretoolNum,
    img_url: model.picture,
    segment: { name: model.segment },
  }));

function myTool({ world, member }: Call, id: unknown): OwnedTool | undefined {
  return toolsOf(world, member).find((tool) => String(tool.id) === String(id));
}

export const productService: Service = {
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
  "GET /product-service/product/info/:baretoolNum": ({ world, path }) => {
    const model = world.tools.find(({ baretoolNum }) => baretoolNum === path["baretoolNum"]);
    return model ? data(productDetail(model)) : refused(404, "P10000");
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
      purchaseDate: Date.parse(text(body, "purchaseDate")) || Date.now(),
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
  "POST /product-service/blob/banner/base64File": ({ world, body }) => storeFile(world, body),
  "POST /product-service/blob/other/base64File": ({ world, body }) => storeFile(world, body),

  "GET /product-service/product/:consumerId/CONSUMER/CONSUMER/inventory": ({ world, member }) =>
    data(toolsOf(world, member).map((tool) => inventoryEntry(world, tool, member))),
  "POST /product-service/product/getvideo": () => data([]),

  "POST /product-service/productRating/productList": ({ world, body }) => {
    const country = text(body, "country");
    const segment = text(body, "segmentName");
    const name = text(body, "searchName").toLowerCase();
    const models = soldIn(world, country).filter(
      (model) =>
        (!segment || model.segment === segment) &&
        model.name.toLowerCase().includes(name) &&
        (text(body, "hot") !== "Y" || model.kind === "tool"),
    );
    return contentPage(
      models.map((model) => catalogueEntry(world, model, country)),
      body,
    );
  },
  "GET /product-service/productRating/:country/getRoughSegment": ({ world, path }) =>
    data([...new Set(soldIn(world, path["country"] ?? "").map(({ segment }) => segment))]),
  "GET /product-service/productRating/:country/getProductNameAndSegmentName": ({ world, path }) => {
    const models = soldIn(world, path["country"] ?? "");
    return data([...new Set(models.flatMap(({ name, segment }) => [name, segment]))]);
  },
  "POST /product-service/productRating/productReview": ({ world, body, member }) => {
    const reviewed = world.ownedTools.filter(
      (tool) => tool.ratings.length > 0 && nameOf(world, tool) === text(body, "productName"),
    );
    return contentPage(
      reviewed.map((tool) => reviewEntry(world, tool, member)),
      body,
    );
  },
  "POST /product-service/productRating/reviewList": ({ world, body, member }) => {
    const wantsReviewed = number(body, "type") === 2;
    const tools = toolsOf(world, member).filter(
      (tool) => !tool.otherBrand && tool.ratings.length > 0 === wantsReviewed,
    );
    return contentPage(
      tools.map((tool) => reviewEntry(world, tool, member)),
      body,
    );
  },
  "GET /product-service/productRating/:id/productId": (call) => {
    const tool = myTool(call, call.path["id"]);
    return tool ? data(reviewEntry(call.world, tool, call.member)) : refused(404, "P10005");
  },
  "GET /product-service/productRating/:id/getCommentDetail": (call) => {
    const tool = myTool(call, call.path["id"]);
    return tool ? data(reviewEntry(call.world, tool, call.member)) : refused(404, "P10005");
  },
  "POST /product-service/productRating/saveRating": (call) => {
    const { world, member, body } = call;
    const tool = myTool(call, text(body, "productId"));
    if (!tool || tool.ratings.length > 0) return refused(409, "P10005");
    tool.ratings.push(rating(call, "firstRating", "overallComments"));
    const rewards = reward(world, member, "CONSUMER_COMMENTARY", {
      baretoolNum: tool.baretoolNum,
      productName: nameOf(world, tool),
    });
    return data({ list: rewards.map((given) => ({ pointReward: given.reward })) });
  },
  "POST /product-service/productRating/saveSupplementRating": (call) => {
    const first = number(call.body, "id");
    const tool = toolsOf(call.world, call.member).find(({ ratings }) => ratings[0]?.id === first);
    if (!tool || tool.ratings.length > 1) return refused(409, "P10005");
    tool.ratings.push(rating(call, "secondRating", "secondComments"));
    return done;
  },
  "PUT /product-service/productRating/addPraiseNumAndHistory": ({ world, member, body }) => {
    const id = number(body, "productRatingId");
    const first = world.ownedTools.find((tool) => tool.id === id)?.ratings[0];
    if (!first) return refused(404, "P10005");
    const me = member.consumer.openId;
    first.likedBy = first.likedBy.includes(me)
      ? first.likedBy.filter((openId) => openId !== me)
      : [...first.likedBy, me];
    return done;
  },

  "POST /product-service/repair/repair-request": ({ body }) =>
    data(`prefill-${list(body).join("-")}`),
  "POST /product-service/repair/repair-request-callback": (call) => {
    const { productIds, requestId } = (call.body ?? {}) as Record<string, unknown>;
    for (const id of list(productIds)) {
      const tool = myTool(call, id);
      const history = [{ StatusDate: Date.now(), StatusText: "SUBMITTED" }];
      if (tool) tool.repair = { id: Number(requestId) || newId(call.world), history };
    }
    return done;
  },
  "POST /product-service/repair/addERepairDropStatus": () => done,
  "PUT /product-service/repair/:requestId/complete": ({ world, member, path }) => {
    for (const tool of toolsOf(world, member))
      if (String(tool.repair?.id) === path["requestId"]) delete tool.repair;
    return done;
  },

  "POST /product-service/tools-for-you/recommendedTool": ({ world, body }) => {
    const country = text(body, "country");
    const models = soldIn(world, country).filter(({ kind }) => kind === "tool");
    return rows(models.map((model) => catalogueEntry(world, model, country)));
  },
  "GET /product-service/tools-for-you/info/:baretoolNum/:id": ({ world, path }) => {
    const model = world.tools.find(({ baretoolNum }) => baretoolNum === path["baretoolNum"]);
    if (!model) return refused(404, "P10000");
    return data({ text: productDetail(model), productInfos: vacuums(world) });
  },
  "POST /product-service/tools-for-you/buy-now": ({ world, member, body }) => {
    const promised = campaignsFor(
      world,
      member.consumer,
      "CONSUMER_REGISTER_PRODUCT",
      text(body, "baretoolNum"),
    );
    const coupon = promised
      .flatMap(({ rewards }) => rewards)
      .find(({ couponDtoList }) => couponDtoList);
    return data({ participatedDetails: coupon ? [coupon] : [] });
  },
};

function registerAll(call: Call): Reply {
  const { world, member, body } = call;
  return data(list(body).map((item) => register(world, member, item, flowOf(call))));
}

function rating({ world, body }: Call, stars: string, comments: string): Rating {
  const { imgs } = (body ?? {}) as Record<string, unknown>;
  return {
    id: newId(world),
    stars: number(body, stars, 5),
    comments: text(body, comments),
    imgs: list(imgs).map(String),
    date: Date.now(),
    likedBy: [],
  };
}

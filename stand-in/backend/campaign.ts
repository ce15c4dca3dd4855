import type { Campaign, Gift } from "./records";
import { balance, campaignsFor } from "./rewards";
import { giftTypes } from "./seed/gifts";
import {
  type Body,
  type Call,
  type Reply,
  type Service,
  data,
  number,
  page,
  rows,
  text,
} from "./service";
import { type World, newId } from "./world";

const inForce = (world: World, country: string): Campaign[] => {
  const now = Date.now();
  return world.campaigns.filter(
    (campaign) =>
      campaign.countries.includes(country) && campaign.startTime <= now && now < campaign.endTime,
  );
};

/** A campaign as its page shows it: one row for each tool that it rewards. */
function detailRows(world: World, campaign: Campaign) {
  const amount = (type: string) => campaign.rewards.find(({ rewardType }) => rewardType === type);
  const row = {
    campaignId: campaign.id,
    campaignName: campaign.campaignName,
    triggerEvent: campaign.triggerEvent,
    campaignStartTime: campaign.startTime,
    campaignEndTime: campaign.endTime,
    campaignCategory: campaign.campaignCategory,
    rewardType: campaign.rewards.map(({ rewardType }) => rewardType).join(","),
    fixedPoints: amount("POINTS_REWARD")?.reward,
    fixedAmbrilPoints: amount("AMBRIL_POINTS_REWARD")?.reward,
    fixedWarranty: amount("EXTENDED_WARRANTY")?.reward,
    fixedCash: amount("CASH_REWARD")?.reward,
    cashUnit: amount("CASH_REWARD")?.rewardUint,
    leastWords: 0,
    productName: "",
  };
  const products = world.tools.filter(({ baretoolNum }) => campaign.products.includes(baretoolNum));
  return products.length === 0
    ? [row]
    : products.map((model) => ({
        ...row,
        productName: model.name,
        segmentName: model.segment,
        productSku: model.sku,
        productImgUrl: model.picture,
      }));
}

const isHot = ({ hot }: Campaign): boolean => hot === 1;

function giftRecord({ picture, points, ...gift }: Gift) {
  return {
    ...gift,
    dimensionConsumer: 0,
    membershipDayFlag: 0,
    giftDetails: [
      { category: "CONSUMER", subcategory: "UNIFORM", valueInt1: points },
      { category: "IMAGE", subcategory: "URL", valueStr1: picture, remark: "Y" },
    ],
  };
}

/** What speaks against an order. */
function orderRefusal({ world, member }: Call, gift: Gift, quantity: number) {
  const refuse = (errorCode: string, more = {}) => ({
    failed: true,
    exception: { errorCode },
    ...more,
  });
  const left = gift.totalQuantity - gift.consumedTimes;
  const ordered = world.orders
    .filter(({ owner, giftId }) => owner === member.consumer.openId && giftId === gift.id)
    .reduce((sum, order) => sum + order.quantity, 0);
  if (gift.totalQuantity > 0 && left <= 0) return refuse("GOE0202");
  if (gift.totalQuantity > 0 && left < quantity) return refuse("GOE0203", { quantity: left });
  if (ordered + quantity > gift.singleLimit)
    return refuse("GOE0204", { singleLimit: gift.singleLimit });
  const purse = gift.giftTypeSubCategory === 1 ? "AMBRIL_POINTS_REWARD" : "POINTS_REWARD";
  if (balance(world, member, purse) < quantity * gift.points) return refuse("GOE0201");
  return undefined;
}

function order(call: Call): Reply {
  const { world, member, body } = call;
  const gift = world.gifts.find(({ id }) => id === number(body, "giftId"));
  const quantity = number(body, "quantity", 1);
  // A wrong number must not bring points in.
  if (!gift || !Number.isInteger(quantity) || quantity < 1)
    return data({ failed: true, exception: { errorCode: "GOE0202" } });
  const refusal = orderRefusal(call, gift, quantity);
  if (refusal) return data(refusal);
  gift.consumedTimes += quantity;
  world.movements.push({
    owner: member.consumer.openId,
    rewardType: gift.giftTypeSubCategory === 1 ? "AMBRIL_POINTS_REWARD" : "POINTS_REWARD",
    rewardSubtype: "REDEEM",
    rewardAmount: -quantity * gift.points,
    rewardTime: Date.now(),
    triggerEvent: "GIFT_REDEEM",
    giftName: gift.name,
  });
  world.orders.push({
    ...((body ?? {}) as Record<string, unknown>),
    owner: member.consumer.openId,
    name: `GO${newId(world)}`,
    createDatetime: Date.now(),
    status: 10,
    quantity,
    amount: gift.points,
    giftType: gift.giftType,
    atr5: "",
    snapshot: {
      imageUrl: gift.picture,
      name: gift.name,
      giftTypeCategory: gift.giftTypeCategory,
      giftTypeSubCategory: gift.giftTypeSubCategory,
    },
  });
  return data({ failed: false });
}

function withdrawnToday({ world, member }: Call): number {
  const midnight = new Date().setHours(0, 0, 0, 0);
  return world.movements
    .filter(
      ({ owner, triggerEvent, rewardTime }) =>
        owner === member.consumer.openId && triggerEvent === "REDEEM" && rewardTime >= midnight,
    )
    .reduce((sum, { rewardAmount }) => sum - rewardAmount, 0);
}

function withdraw(call: Call): Reply {
  const { world, member, body } = call;
  const amount = number(body, "amount");
  if (!(amount > 0) || balance(world, member, "CASH_REWARD") < amount)
    return data({ failed: true, exception: { errorCode: "GOE0201" } });
  world.movements.push({
    owner: member.consumer.openId,
    rewardType: "CASH_REWARD",
    rewardSubtype: "REDEEM",
    rewardAmount: -amount,
    rewardTime: Date.now(),
    triggerEvent: "REDEEM",
    payWay: text(body, "payWay"),
    status: 80,
  });
  return data({ failed: false });
}

const firms = ["明光电气", "五金工具", "建筑装饰", "木业", "钢结构工程", "机电安装"].flatMap(
  (trade, at) =>
    ["杭州", "上海", "广州"].map((city, place) => ({
      name: `${city}${trade}有限公司`,
      creditCode: `9133010${at}MA2K${place}X7Q${at}${place}`,
    })),
);

const country = (body: Body): string => text(body, "country");

export const campaignService: Service = {
  "GET /campaign-service/campaign/calculation/effectiveCampaign": ({ world, member, query }) =>
    data(
      campaignsFor(
        world,
        member.consumer,
        query["triggerEvent"] ?? "",
        query["productBareTool"] || undefined,
      ),
    ),
  "GET /campaign-service/banner/findEffectiveAds": ({ world, member }) =>
    data(world.banners.filter(({ countries }) => countries.includes(member.consumer.country))),
  "POST /campaign-service/campaign/hot/pageable": ({ world, body }) => {
    const category = text(body, "campaignCategory");
    const campaigns = inForce(world, country(body)).filter((campaign) =>
      category ? campaign.campaignCategory === category : isHot(campaign),
    );
    return rows(
      page(
        campaigns.flatMap((campaign) => detailRows(world, campaign)),
        body,
      ),
    );
  },
  "POST /campaign-service/campaign/hot/coupon": ({ world, body }) =>
    data(
      inForce(world, country(body))
        .filter(isHot)
        .map(({ id, rewards }) => ({
          id,
          coupon: rewards.flatMap((given) => given.couponDtoList ?? []),
        })),
    ),
  "POST /campaign-service/campaign/withDetail/pageable": ({ world, body }) =>
    rows(
      page(
        inForce(world, country(body))
          .filter(({ triggerEvent }) => triggerEvent === text(body, "triggerEvent"))
          .map((campaign) => ({
            ...campaign,
            cashUnit: world.countries.find(({ code }) => code === country(body))?.currency,
          })),
        body,
      ),
    ),
  "POST /campaign-service/campaign/query": ({ world, body }) =>
    data(
      world.campaigns.filter(
        (campaign) =>
          campaign.triggerEvent === text(body, "triggerEvent") &&
          campaign.countries.includes(country(body)),
      ),
    ),

  "POST /campaign-service/gift/operate/findWithDetail/pageable": ({ world, body }) => {
    const name = text(body, "giftName").toLowerCase();
    const type = number(body, "giftType");
    const gifts = world.gifts.filter(
      (gift) =>
        gift.countries.includes(country(body)) &&
        gift.name.toLowerCase().includes(name) &&
        (!type || gift.giftType === type),
    );
    if (text(body, "sortField") === "consumedTimes")
      gifts.sort((a, b) => b.consumedTimes - a.consumedTimes);
    return rows(page(gifts.map(giftRecord), body));
  },
  "GET /campaign-service/gift/operate/list/:userType/:typeId/giftType": () => data(giftTypes),
  "POST /campaign-service/gift/order/create": order,
  "POST /campaign-service/gift/order/listWithSnapshot": ({ world, member, body }) => {
    const from = number(body, "startTime");
    const until = number(body, "endTime") || Number.MAX_SAFE_INTEGER;
    const type = number(body, "giftType");
    return data(
      world.orders
        .filter(
          ({ owner, createDatetime, giftType }) =>
            owner === member.consumer.openId &&
            createDatetime >= from &&
            createDatetime <= until &&
            (!type || giftType === type),
        )
        .reverse(),
    );
  },

  "POST /campaign-service/cashback/order/create": withdraw,
  "GET /campaign-service/cashback/order/CONSUMER/consumed/today": (call) =>
    data(withdrawnToday(call)),
  "POST /campaign-service/pay/payment/status": ({ world, member }) => {
    // The bank is done with whatever was under way when the member last looked.
    for (const movement of world.movements)
      if (movement.owner === member.consumer.openId && movement.triggerEvent === "REDEEM")
        delete movement.status;
    return data(null);
  },

  "GET /campaign-service/tianyancha/:name/search/:page": ({ path }) => {
    const found = firms.filter(({ name }) => name.includes(path["name"] ?? ""));
    return data({
      result: { items: page(found, { page: Number(path["page"]) - 1, perPage: 10 }) },
    });
  },

  "POST /campaign-service/flows": ({ world }) => data(`flow-${newId(world)}`),
  "GET /campaign-service/flows/:flowId/rewards": ({ world, path }) =>
    data({
      responseList: world.ownedTools
        .filter(({ flowId }) => flowId === path["flowId"])
        .map(({ rewards }) => ({ participatedDetails: rewards })),
    }),
};

import type { Gift } from "./records";
import { balance } from "./rewards";
import { giftTypes } from "./seed/gifts";
import { type Call, data, number, page, type Reply, rows, type Service, text } from "./service";
import { newId } from "./world";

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

export const giftService: Service = {
  "POST /campaign-service/gift/operate/findWithDetail/pageable": ({ world, body }) => {
    const name = text(body, "giftName").toLowerCase();
    const type = number(body, "giftType");
    const gifts = world.gifts.filter(
      (gift) =>
        gift.countries.includes(text(body, "country")) &&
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
};

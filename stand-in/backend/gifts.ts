import type { Gift, Member } from "./records";
import { balance } from "./rewards";
import { giftTypes } from "./seed/gifts";
import { type Call, data, number, page, type Reply, rows, type Service, text } from "./service";
import { newId } from "./world";

function giftRecord({ picture, morePictures = [], points, typePrices, ...gift }: Gift) {
  const prices = typePrices
    ? Object.entries(typePrices).map(([valueStr1, valueInt1]) => ({
        category: "CONSUMER",
        subcategory: "TYPE",
        valueStr1,
        valueInt1,
      }))
    : points === undefined
      ? []
      : [{ category: "CONSUMER", subcategory: "UNIFORM", valueInt1: points }];
  const image = (valueStr1: string) => ({ category: "IMAGE", subcategory: "URL", valueStr1 });
  return {
    dimensionConsumer: typePrices ? 6 : 0,
    membershipDayFlag: gift.giftMembershipDayDetails ? 1 : 0,
    ...gift,
    giftDetails: [
      ...prices,
      ...(picture === undefined ? [] : [{ ...image(picture), remark: "Y" }]),
      ...morePictures.map(image),
    ],
  };
}

/** What one piece currently costs this member. */
function priceFor({ consumer, grade }: Member, gift: Gift): number | undefined {
  const price = gift.typePrices ? gift.typePrices[consumer.consumerTypeId] : gift.points;
  const { membershipDayStartTime = Infinity, membershipDayEndTime = 0 } = gift;
  const now = Date.now();
  if (now < membershipDayStartTime || now > membershipDayEndTime) return price;
  // Membership levels exist in China only.
  const level = consumer.country === "CN" ? (grade?.level ?? 1) : undefined;
  const special = gift.giftMembershipDayDetails?.find(
    ({ membershipLevel }) => membershipLevel === level,
  );
  return price === undefined || !special ? price : Math.min(price, special.requiredPoints);
}

/** Why an order is refused, if so. */
function orderRefusal({ world, member }: Call, gift: Gift, quantity: number, price?: number) {
  const refuse = (errorCode: string, more = {}) => ({
    failed: true,
    exception: { errorCode },
    ...more,
  });
  if (gift.refusal) return refuse(gift.refusal, { quantity: 3, singleLimit: gift.singleLimit });
  if (price === undefined) return refuse("GOE0202");
  const left = gift.totalQuantity - gift.consumedTimes;
  const ordered = world.orders
    .filter(({ owner, giftId }) => owner === member.consumer.openId && giftId === gift.id)
    .reduce((sum, order) => sum + order.quantity, 0);
  if (gift.totalQuantity > 0 && left <= 0) return refuse("GOE0202");
  if (gift.totalQuantity > 0 && left < quantity) return refuse("GOE0203", { quantity: left });
  if (ordered + quantity > gift.singleLimit)
    return refuse("GOE0204", { singleLimit: gift.singleLimit });
  const purse = gift.giftTypeSubCategory === 1 ? "AMBRIL_POINTS_REWARD" : "POINTS_REWARD";
  if (balance(world, member, purse) < quantity * price) return refuse("GOE0201");
  return undefined;
}

function order(call: Call): Reply {
  const { world, member, body } = call;
  const gift = world.gifts.find(({ id }) => id === number(body, "giftId"));
  const quantity = number(body, "quantity", 1);
  // A negative quantity must not add points.
  if (!gift || !Number.isInteger(quantity) || quantity < 1)
    return data({ failed: true, exception: { errorCode: "GOE0202" } });
  const amount = priceFor(member, gift);
  const refusal = orderRefusal(call, gift, quantity, amount);
  if (refusal || amount === undefined) return data(refusal);
  gift.consumedTimes += quantity;
  world.movements.push({
    owner: member.consumer.openId,
    rewardType: gift.giftTypeSubCategory === 1 ? "AMBRIL_POINTS_REWARD" : "POINTS_REWARD",
    rewardSubtype: "REDEEM",
    rewardAmount: -quantity * amount,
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
    amount,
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

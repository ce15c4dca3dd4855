import type { Consumer, Member } from "./records";
import { balance, reward } from "./rewards";
import { userTypes } from "./seed/members";
import { bare, type Call, data, page, type Reply, type Service } from "./service";
import type { World } from "./world";

const trades = [
  { trade: "Construction", subTrade: ["Bricklayer", "Plasterer", "Roofer"] },
  { trade: "Metal", subTrade: ["Welder", "Fitter"] },
  { trade: "Wood", subTrade: ["Carpenter", "Joiner", "Floor layer"] },
  { trade: "Electrical", subTrade: ["Electrician", "Solar installer"] },
  { trade: "Others", subTrade: [] },
].map(({ trade, subTrade }, at) => ({
  trade,
  subTrade: subTrade.map((name, place) => ({ id: 10 * (at + 1) + place, subTrade: name })),
}));

/** Why a profile can't be saved, if so. */
function profileRefusal(world: World, { consumer }: Member, sent: Partial<Consumer>) {
  const others = world.members
    .map((member) => member.consumer)
    .filter(({ id }) => id !== consumer.id);
  const birthday = typeof sent["birthday"] === "string" ? Date.parse(sent["birthday"]) : Number.NaN;
  const eighteenYears = 18 * 365.25 * 24 * 3600 * 1000;
  if (birthday > Date.now() - eighteenYears) return { errorCode: "COM00060" };
  if (!sent.cellphone || others.some(({ cellphone }) => cellphone === sent.cellphone))
    return { errorCode: "IND004" };
  if (sent.email && others.some(({ email }) => email === sent.email))
    return { errorCode: "IND005" };
  const sameFirm = others.find(({ gstNumber }) => gstNumber && gstNumber === sent["gstNumber"]);
  if (sameFirm && sent.consumerTypeId === 13)
    return { errorCode: "IND008", name: sameFirm.name, cellphone: sameFirm.cellphone };
  return undefined;
}

const genders = ["", "MALE", "FEMALE", "GENDER_NEUTRAL", "DO_NOT_DISCLOSURE"];

/** The app sends the ids of what was chosen, and shows the names in the reply. */
function named({ consumerTypeId, gender, tradeId, tradeOthers }: Partial<Consumer>) {
  const type = userTypes.find(({ id }) => id === consumerTypeId);
  const trade = trades.find(({ subTrade }) => subTrade.some(({ id }) => id === tradeId));
  const subTrade = trade?.subTrade.find(({ id }) => id === tradeId)?.subTrade;
  return {
    ...(type && { consumerTypeDes: type.description }),
    ...(typeof gender === "number" && { gender: genders[gender] }),
    ...(trade && { trade: { type: "NORMAL", id: tradeId, trade: trade.trade, subTrade } }),
    ...(typeof tradeOthers === "string" && { trade: { type: "OTHERS", others: tradeOthers } }),
  };
}

function updateProfile({ world, member, body }: Call): Reply {
  const { listParticipated: _answered, ...sent } = (body ?? {}) as Partial<Consumer>;
  const refusal = profileRefusal(world, member, { ...member.consumer, ...sent });
  if (refusal) return data(refusal);
  const before = member.consumer;
  const becomes = (field: string, value: string) =>
    before[field] !== value && sent[field] === value;
  const steps = [
    ...(becomes("tags", "Initialized") ? ["CONSUMER_REGISTERED"] : []),
    ...(becomes("isProfile", "Y") ? ["CONSUMER_COMPLETE_PROFILE"] : []),
  ];
  // The server decides who somebody is, whatever the record says.
  const { id, openId, country } = member.consumer;
  member.consumer = {
    ...member.consumer,
    ...sent,
    ...named(sent),
    id,
    openId,
    country,
  };
  const rewards = steps.flatMap((step) => reward(world, member, step));
  const pointReward = rewards
    .filter(({ rewardType }) => rewardType === "POINTS_REWARD")
    .reduce((sum, given) => sum + given.reward, 0);
  return data({
    ...member.consumer,
    listParticipated: rewards.length
      ? [{ pointReward, cashReward: 0, participatedDetails: rewards }]
      : [],
  });
}

const occupations = ["Craftsperson", "Foreman", "Buyer", "Owner", "Trainee"].map((name, at) => ({
  id: at + 1,
  name,
}));

const firms = ["明光电气", "五金工具", "建筑装饰", "木业", "钢结构工程", "机电安装"].flatMap(
  (trade, at) =>
    ["杭州", "上海", "广州"].map((city, place) => ({
      name: `${city}${trade}有限公司`,
      creditCode: `9133010${at}MA2K${place}X7Q${at}${place}`,
    })),
);

export const memberService: Service = {
  "GET /user-service/consumer/detail": ({ member }) => data(member.consumer),
  "PUT /user-service/consumer/:id/in/update": updateProfile,
  "GET /user-service/external/findConsumerType/:country/byCountry": ({ path }) =>
    bare(userTypes.map((type) => ({ ...type, country: path["country"] }))),
  "GET /user-service/consumer/tradeList": () => data(trades),
  "GET /user-service/consumer/:id/memberInfos": ({ world, member }) =>
    data({
      assetList: [
        { name: "GROWTH", score: balance(world, member, "GROWTH_VALUE") },
        { name: "POINTS", score: balance(world, member, "POINTS_REWARD") },
        { name: "AMBRIL_POINTS", score: balance(world, member, "AMBRIL_POINTS_REWARD") },
      ],
      grade: member.grade ?? { name: "Bronze", level: 1 },
    }),
  "GET /user-service/consumer/abnormal/report/analyze/result": ({ member }) =>
    data(member.accountStatus ?? "NORMAL"),
  "PUT /user-service//consumer/deletion-info": ({ member }) => {
    member.deletionRequested = true;
    return data(true);
  },
  // The app asks this right after leaving the account page, when the login may have ended.
  "GET /user-service/v2/consumers/:openId/deletion-status": ({ world, path }) =>
    data(
      world.members.find(({ consumer }) => consumer.openId === path["openId"])?.deletionRequested ??
        false,
    ),
  "GET /masterdata-service/gst/verify/:number/:flag": ({ world, path }) => {
    const sent = path["number"] ?? "";
    const firm = world.members.find(({ consumer }) => consumer["gstNumber"] === sent);
    const isValid = /^\d{2}[A-Z]{5}\d{4}[A-Z][0-9A-Z]{3}$/.test(sent);
    return data(isValid ? (firm?.consumer["firmName"] ?? "Lakshmi Traders Pvt Ltd") : "");
  },
  "GET /masterdata-service/occupation/:typeId/:country/filter": () => data(occupations),
  "GET /campaign-service/tianyancha/:name/search/:page": ({ path }) => {
    const found = firms.filter(({ name }) => name.includes(path["name"] ?? ""));
    return data({
      result: { items: page(found, { page: Number(path["page"]) - 1, perPage: 10 }) },
    });
  },
};

import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Consumer, Member, Message } from "./records";
import { balance, reward } from "./rewards";
import { userTypes } from "./seed/members";
import {
  type Body,
  type Call,
  type Reply,
  type Service,
  bare,
  data,
  done,
  refused,
  rows,
  text,
} from "./service";
import { movementsOf } from "./report";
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

/** The text that a filter wants of a field, as in "country=='MY'"; the two marks it escapes come back plain. */
function wanted(filter: string, name: string, operator = "=="): string {
  const value = new RegExp(`${name}${operator}'((?:\\\\.|[^'\\\\])*)'`).exec(filter)?.[1];
  return value?.replace(/\\(.)/g, "$1") ?? "";
}

function inboxOf({ world, member }: Call): Message[] {
  return world.messages
    .filter(({ userId }) => userId === member.consumer.id)
    .sort((a, b) => b.createDatetime - a.createDatetime);
}

function unread(messages: Message[]) {
  const of = (type?: Message["messageType"]) =>
    messages.filter(({ status, messageType }) => status === "N" && (!type || type === messageType))
      .length;
  return {
    totalNum: of(),
    systemNum: of("SYSTEM"),
    marketingNum: of("MARKETING"),
    serviceNum: of("SERVICE"),
  };
}

// The list filters by one name and the pages read the other.
const shown = (message: Message) => ({ ...message, msgType: message.messageType });

/** Why a profile cannot be stored. */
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

/** The app sends ids of what was chosen and shows the names that come back. */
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
  const isFirst = member.consumer.tags !== "Initialized" && sent.tags === "Initialized";
  // Who somebody is stays with the server, whatever the record says.
  const { id, openId, country } = member.consumer;
  member.consumer = {
    ...member.consumer,
    ...sent,
    ...named(sent),
    id,
    openId,
    country,
  };
  const rewards = isFirst ? reward(world, member, "CONSUMER_REGISTERED") : [];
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

function accept({ member }: Call, what: { terms: boolean; privacy: boolean }): Reply {
  if (what.terms) delete member.mustAcceptTerms;
  if (what.privacy) delete member.mustAcceptPrivacy;
  return done;
}

function sendCode({ world, body }: Call): Reply {
  const pending = world.pendingLogins.find(({ nonce }) => nonce === text(body, "nonce"));
  if (!pending) return refused(409, "MULTIPLE_ATTEMPTS");
  const to = `${text(body, "countryCode")}${text(body, "phoneNumber")}`;
  world.sms.push({ to, text: `Your Tradeloom code is ${pending.code}.` });
  return done;
}

const phone = (body: Body): string => text(body, "mobileNumber");

export const userService: Service = {
  "POST /user-service/v2/verification-code": sendCode,
  "GET /user-service/consumer/detail": ({ member }) => data(member.consumer),
  "PUT /user-service/consumer/:id/in/update": updateProfile,
  "GET /user-service/external/findConsumerType/:country/byCountry": ({ path }) =>
    bare(userTypes.map((type) => ({ ...type, country: path["country"] }))),
  "GET /user-service/consumer/tradeList": () => data(trades),
  "POST /user-service/verify/mobileDevice": ({ member }) => data(member.deviceRefusal ?? "A10000"),
  "GET /user-service/consumer/:openId/:pushToken/:device/update": ({ member, path }) => {
    member.pushToken = path["pushToken"] ?? "";
    return done;
  },

  "GET /user-service/v2/consumers/:id/policies": ({ member }) =>
    data({
      tcInfos: { reSigned: member.mustAcceptTerms ?? false },
      pnInfos: { reSigned: member.mustAcceptPrivacy ?? false },
      smsInfos: { acceptedFlag: member.consumer["smsSubscription"] === true },
    }),
  "GET /user-service/consumer/accept/tcAndPn": (call) =>
    accept(call, { terms: true, privacy: true }),
  "PUT /user-service/consumer/agreement/:type/accept": (call) =>
    accept(call, {
      terms: call.path["type"] === "TC",
      privacy: call.path["type"] === "PRIVACY_NOTICE",
    }),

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
  // Asked right after the account page is left, when the login may have ended.
  "GET /user-service/v2/consumers/:openId/deletion-status": ({ world, path }) =>
    data(
      world.members.find(({ consumer }) => consumer.openId === path["openId"])?.deletionRequested ??
        false,
    ),

  "GET /user-service/v2/serviceMessages": (call) => {
    const all = inboxOf(call);
    const type = wanted(call.query["q"] ?? "", "msgType");
    const size = Number(call.query["pageSize"] ?? 20);
    const first = Number(call.query["pageNumber"] ?? 0) * size;
    const chosen = all.filter(({ messageType }) => !type || messageType === type);
    return rows(chosen.slice(first, first + size).map(shown), { summaryInfo: unread(all) });
  },
  "GET /user-service/v2/serviceMessages/:id": (call) => {
    const message = inboxOf(call).find(({ id }) => String(id) === call.path["id"]);
    return message ? data(shown(message)) : refused(404, "GET_SERVICE_MESSAGE_FAILED");
  },
  "PATCH /user-service/v2/serviceMessages/:id": (call) => {
    const message = inboxOf(call).find(({ id }) => String(id) === call.path["id"]);
    if (!message) return refused(404, "GET_SERVICE_MESSAGE_FAILED");
    message.status = text(call.body, "status") === "Y" ? "Y" : "N";
    return done;
  },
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

  "POST /user-service/referral/shortUrl/generate": ({ member, identityOrigin }) =>
    data(`${identityOrigin}/site/invitation?from=${member.consumer.id}`),
  "POST /user-service/referral/sms": ({ world, member, body }) => {
    if (!/^\d{6,15}$/.test(phone(body))) return refused(400, "COM0023");
    world.sms.push({
      to: phone(body),
      text: `${member.consumer.name} invites you to Tradeloom: ${text(body, "url")}`,
    });
    return done;
  },
  "POST /user-service/referral/miniProgram/referralCode": () => ({
    status: 200,
    body: readFileSync(join(__dirname, "pictures/mini-program.png")),
  }),

  "GET /user-service/consumer/cash/reward/summary": ({ world, member }) =>
    data(balance(world, member, "CASH_REWARD")),
  "POST /user-service/consumer/cash/reward/transactions": (call) =>
    rows(
      movementsOf(call, ["CASH_REWARD"]).map((movement) => ({
        ...movement,
        redPackStatus: "RECEIVED",
        redPackStatusValue: 2,
        rewardChannel: "WECHAT",
        userName: call.member.consumer.name,
      })),
    ),
};

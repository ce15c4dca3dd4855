import { colors } from "#/common/looks/colors";
import { statusColors } from "#/common/looks/palettes";
import { dash } from "#/common/text/dash";
import type { RewardQuery, RewardRecord } from "#/foundation/api/points";
import { usNumberFormat } from "#/foundation/format/numbers";
import type { Coloured, HistoryEntry } from "#/foundation/rewards/historyRow";
import { eventOf, isReferralWithTools } from "#/foundation/rewards/rewardEvent";
import { minuteFormat } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";

interface PointsEntry extends HistoryEntry {
  /** In milliseconds since 1970, or a date as text. */
  date: number | string;
}

type TypeNames = Readonly<Record<string, string>>;

/** What the types of changes are called, in the history and in its filter. */
export function typeNames(hasLuckyDraw: boolean): TypeNames {
  const names = I18n.t("pointDetail.types");
  if (!hasLuckyDraw) {
    delete names["LUCKY_DRAW_POINTS_REWARD"];
    delete names["LUCKY_DRAW_POINTS_CONSUMPTION"];
  }
  return names;
}

/** The query for each type. Any other type is the name of a trigger event. */
const filters: Readonly<Record<string, Partial<RewardQuery>>> = {
  "": {},
  ALL: {},
  SPECIAL_POINTS: { rewardSubtype: "SPECIAL" },
  GIFT_REDEEM: { rewardSubtype: "REDEEM" },
  TOOL_REGISTRATION_REQUIRE: {
    dependCondition: 1,
    triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER",
  },
  POINT_EXPIRE: { rewardSubtype: "EXPIRE", rewardType: "POINTS_REWARD" },
  AMBRIL_POINT_EXPIRE: { rewardSubtype: "EXPIRE", rewardType: "AMBRIL_POINTS_REWARD" },
};

export const filterOf = (type: string) => ({
  rewardType: "POINTS_REWARD,AMBRIL_POINTS_REWARD",
  triggerEvent: "",
  ...(filters[type] ?? { triggerEvent: type }),
});

/** Nothing for a record that members do not see. */
export function entryOf(record: RewardRecord, names: TypeNames): PointsEntry | undefined {
  const { rewardAmount, rewardTime, traceabilityId, triggerEvent } = record;
  if (traceabilityId || (rewardAmount === 0 && triggerEvent === "LUCKY_DRAW_GIFT_REWARD"))
    return undefined;
  const type = typeOf(record);
  const product = record.productName || record.giftName;
  const seller = record.sourceUserCompany || record.sourceUserName;
  const kind = I18n.t(type === "GIFT_REDEEM" ? "pointDetail.gift" : "pointDetail.product");
  return {
    date: rewardTime ?? "",
    title: names[type] || I18n.t("pointDetail.types.SPECIAL_POINTS"),
    facts: [
      `${I18n.t("pointDetail.time")}${minuteFormat(rewardTime) ?? dash}`,
      ...(seller ? [`${I18n.t("pointDetail.seller_name")} ${seller}`] : []),
      ...(product ? [`${kind}: ${product}`] : []),
    ],
    status: withoutStatus.has(type) ? undefined : statusOf(record),
    amount: amountOf(record, type),
  };
}

function typeOf(record: RewardRecord): string {
  const { rewardType, rewardSubtype, triggerEvent } = record;
  if (rewardSubtype === "REDEEM" && triggerEvent !== "LUCKY_DRAW_POINTS_CONSUMPTION")
    return "GIFT_REDEEM";
  if (rewardSubtype === "EXPIRE")
    return rewardType === "POINTS_REWARD" ? "POINT_EXPIRE" : "AMBRIL_POINT_EXPIRE";
  return isReferralWithTools(record) ? "TOOL_REGISTRATION_REQUIRE" : eventOf(record);
}

/** Nobody has to approve these. */
const withoutStatus = new Set([
  "GIFT_REDEEM",
  "POINT_EXPIRE",
  "AMBRIL_POINT_EXPIRE",
  "LUCKY_DRAW_POINTS_CONSUMPTION",
  "LUCKY_DRAW_POINTS_REWARD",
]);

const isRefused = ({ status }: RewardRecord) => Number(status) === 99;

function statusOf(record: RewardRecord): Coloured {
  if (isRefused(record))
    return { text: I18n.t("giftAndRedeemStatus")[16] ?? "", color: statusColors.failed };
  return Number(record.status) === 80
    ? { text: I18n.t("ambrilApprove.pending"), color: statusColors.processing }
    : { text: I18n.t("ambrilApprove.approved"), color: statusColors.newStatus };
}

function amountOf(record: RewardRecord, type: string): PointsEntry["amount"] {
  const { rewardType, rewardSubtype } = record;
  const amount = record.rewardAmount ?? NaN;
  const isEarned =
    amount > 0 &&
    (type === "LUCKY_DRAW_POINTS_REWARD" ||
      rewardSubtype === "CAMPAIGN" ||
      rewardSubtype === "SPECIAL");
  const number = Math.abs(amount);
  if (Number.isNaN(number)) return { text: dash, color: colors.text };
  const [one, many] =
    rewardType === "POINTS_REWARD"
      ? (["pointDetail.pt", "pointDetail.pts"] as const)
      : (["ambril.ambrilPoint", "ambril.ambrilPoints"] as const);
  return {
    text: `${isEarned ? "+" : "-"} ${usNumberFormat(number)} ${I18n.t(number > 1 ? many : one)}`,
    color: isEarned ? colors.primary : colors.danger,
    isStruck: isRefused(record),
  };
}

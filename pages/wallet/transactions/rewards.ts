import { colors } from "#/common/looks/colors";
import { COLOR, statusColors } from "#/common/looks/palettes";
import type { RewardRecord } from "#/foundation/api/points";
import { walletApi } from "#/foundation/api/wallet";
import { moneyOf, usNumberFormat } from "#/foundation/format/numbers";
import { isReferralWithTools } from "#/foundation/rewards/rewardEvent";
import { I18n, type TextKey } from "#/foundation/text/I18n";

import { type CashSource, labelOf } from "./cashEntry";

/** Cash in the history of all rewards. */
export const cashRewards: CashSource = {
  types: "withdraw.types",
  load: async (query, type, memberId) => {
    const { data } = await walletApi.getRewardsPageable({
      userId: memberId,
      rewardType: "CASH_REWARD",
      country: "IN",
      userCategory: "CONSUMER",
      ...query,
      ...filters[type],
    });
    return data.dataList;
  },
  read: (record) => {
    const status = statusOf(record);
    if (!status) return undefined;
    const isEarned = earningEvents.has(record.triggerEvent ?? "");
    const number = usNumberFormat(Math.abs(moneyOf(record.rewardAmount)));
    return {
      title: isReferralWithTools(record)
        ? I18n.t("pointDetail.types.TOOL_REGISTRATION_REQUIRE")
        : (labelOf(record, "withdraw.types") ?? I18n.t("withdraw.adjust")),
      amount: {
        text: `${isEarned ? "+" : "-"} ${I18n.t("wallet.amount", { number })}`,
        color: isEarned ? colors.primary : colors.danger,
      },
      status: { text: I18n.t(status.text), color: status.color },
    };
  },
};

/** The other types show all cash: the back end has no filter for them. */
const filters: Readonly<Record<string, { triggerEvent?: string; rewardSubtype?: string }>> = {
  CONSUMER_REGISTER_PRODUCT: { triggerEvent: "CONSUMER_REGISTER_PRODUCT" },
  REDEEM: { rewardSubtype: "REDEEM" },
  CONSUMER_UPLOAD_INVOICE: { triggerEvent: "CONSUMER_UPLOAD_INVOICE" },
  CONSUMER_REFERRAL_BY_CONSUMER: { triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER" },
};

/** These bring cash. All others take it: withdrawals, and corrections by the back office. */
const earningEvents = new Set([
  "CONSUMER_REGISTER_PRODUCT",
  "CONSUMER_UPLOAD_INVOICE",
  "CONSUMER_REGISTERED",
  "CONSUMER_REFERRAL_BY_CONSUMER",
  "CONSUMER_SELLER_UPLOAD_INVOICE",
  "CONSUMER_SELLER_REGISTER_PRODUCT",
  "SELLER_REGISTER_PRODUCT_FOR_CONSUMER",
  "SELLER_UPLOAD_INVOICE_FOR_CONSUMER",
]);

interface Status {
  text: TextKey;
  color: string;
}

const successful: Status = { text: "withdraw.successful", color: COLOR.tavikLightGreen };
const adjusted: Status = { text: "withdraw.invalid_adjust", color: colors.danger };
const withoutTool: Status = { text: "withdraw.invalid_register", color: colors.danger };
const withoutInvoice: Status = { text: "withdraw.invalid_invoice", color: colors.danger };

const statuses = new Map<string, Status>([
  ["0", successful],
  ["100", successful],
  ["90", { text: "wallet.processing", color: statusColors.processing }],
  ["80", { text: "withdraw.frozen", color: statusColors.processing }],
  ["91", { text: "withdraw.failed", color: colors.danger }],
]);

/** Why a reward was taken back. */
const rejections = new Map<string, Status>([
  ["CONSUMER_REGISTER_PRODUCT", withoutTool],
  ["CONSUMER_SELLER_REGISTER_PRODUCT", withoutTool],
  ["CONSUMER_UPLOAD_INVOICE", withoutInvoice],
  ["CONSUMER_SELLER_UPLOAD_INVOICE", withoutInvoice],
]);

function statusOf(record: RewardRecord): Status | undefined {
  const { status, remark, triggerEvent } = record;
  if (String(status) === "99")
    return isReferralWithTools(record) ? withoutTool : rejections.get(triggerEvent ?? "");
  const known = statuses.get(String(status));
  return known === successful && remark === "Invalid After Redeemed" ? adjusted : known;
}

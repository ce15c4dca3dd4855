import { colors } from "#/common/looks/colors";
import { statusColors } from "#/common/looks/palettes";
import { walletApi } from "#/foundation/api/wallet";
import { isReferralWithTools } from "#/foundation/rewards/rewardEvent";
import { I18n } from "#/foundation/text/I18n";

import { cashAmount } from "../cashAmount";
import { type CashSource, labelOf } from "./cashEntry";

/** Cash that is paid out in red packets. */
export const redPackets: CashSource = {
  types: "chinaWallet.types",
  load: async (query, type) => {
    const { data } = await walletApi.cashTransactions({
      ...query,
      ...(type !== "ALL" && { triggerEvent: type }),
      ...(type === "CONSUMER_REFERRAL_BY_CONSUMER" && { dependCondition: 1 }),
    });
    return data.dataList;
  },
  read: (record, country) => {
    const { rewardAmount, redPackStatus, redPackStatusValue, rewardChannel } = record;
    const state = redPackStatusValue ?? NaN;
    const isLost = lost.has(state);
    return {
      title: isReferralWithTools(record)
        ? I18n.t("chinaWallet.types.TOOL_REGISTRATION_REQUIRE")
        : (labelOf(record, "chinaWallet.types") ?? ""),
      amount: {
        text: `${isLost ? "-" : "+"}${cashAmount(rewardAmount, country)}`,
        color: isLost ? colors.danger : colors.primary,
      },
      status: {
        text: I18n.find(`chinaWallet.statusDict.${redPackStatus}`) ?? "",
        color: isLost
          ? colors.danger
          : underWay.has(state)
            ? statusColors.processing
            : colors.primary,
      },
      ...(rewardChannel && {
        channel: I18n.find(`chinaWallet.rewardChannel.${rewardChannel}`) ?? rewardChannel,
      }),
    };
  },
};

/** States by their numbers: failed, refunded or rejected, and below it those yet to be sent or approved. */
const lost = new Set([2, 4, 5, 8]);
const underWay = new Set([0, 1, 7]);

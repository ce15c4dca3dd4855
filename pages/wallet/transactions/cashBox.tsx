import { memo } from "react";

import { looks } from "#/common/looks/text";
import { HistoryRow } from "#/foundation/rewards/historyRow";
import { I18n } from "#/foundation/text/I18n";

import type { CashEntry } from "./cashEntry";

/** Long lists draw it again only when it changes. */
export const CashBox = memo(function CashBox({ entry }: { entry: CashEntry }) {
  const { title, time, product, payment, userName, channel, status, amount } = entry;
  const facts = [
    `${I18n.t("pointDetail.time")}${time}`,
    product && `${I18n.t("pointDetail.product")}:${product}`,
    payment && `${I18n.t("withdraw.payment")}${payment}`,
    `${I18n.t("userRegistration.user_name")}: ${userName}`,
    channel,
  ].flatMap((fact) => fact || []);
  return <HistoryRow {...{ title, facts, status, amount }} amountLook={looks.heading} />;
});

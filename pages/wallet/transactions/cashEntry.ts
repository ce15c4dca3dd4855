import { dash } from "#/common/text/dash";
import type { RewardRecord } from "#/foundation/api/points";
import type { CashTransactionQuery, RedPacket } from "#/foundation/api/wallet";
import type { Coloured } from "#/foundation/rewards/historyRow";
import { eventOf } from "#/foundation/rewards/rewardEvent";
import { timeFormat } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";

/** A change of the member's cash, as it is shown. */
export interface CashEntry {
  /** In milliseconds since 1970, or a date as text. */
  date: number | string;
  title: string;
  time: string;
  product: string;
  userName: string;
  /** Where a withdrawal went. */
  payment?: string;
  amount: Coloured;
  status: Coloured;
  /** Where a red packet was given. */
  channel?: string;
}

/** Where the cash transactions of a country come from, and how they are read. */
export interface CashSource {
  /** Names the texts of the types that the member can choose. */
  types: "withdraw.types" | "chinaWallet.types";
  load: (
    query: CashTransactionQuery,
    type: string,
    memberId: number,
  ) => Promise<RedPacket[] | null | undefined>;
  /** Nothing for a record that members do not see. */
  read: (
    record: RedPacket,
    country: string,
  ) => Pick<CashEntry, "title" | "amount" | "status" | "channel"> | undefined;
}

export function entryOf(
  record: RedPacket,
  source: CashSource,
  country: string,
): CashEntry | undefined {
  const { rewardAmount, traceabilityId, rewardTime, rewardSubtype, userName } = record;
  const read = rewardAmount && !traceabilityId ? source.read(record, country) : undefined;
  return (
    read && {
      ...read,
      date: rewardTime ?? "",
      time: timeFormat(rewardTime) ?? dash,
      product: record.productName || record.giftName || "",
      userName: userName ?? "",
      ...(rewardSubtype === "REDEEM" && { payment: paymentOf(record) }),
    }
  );
}

const paymentOf = ({ payWay, payChannel }: RewardRecord) =>
  I18n.t(payWay === "CELLPHONE" ? "withdraw.payment_paytm" : "withdraw.payment_upi", {
    number: payChannel ?? "",
  });

/** The name of a record's type, if the table of types has one. */
export function labelOf(record: RewardRecord, types: CashSource["types"]): string | undefined {
  // The whole table, since a single text would fall back to English.
  const labels = I18n.t(types);
  const type = eventOf(record);
  return Object.hasOwn(labels, type) ? labels[type] : undefined;
}

import { dash } from "#/common/text/dash";
import type { CashStatistics } from "#/foundation/api/wallet";
import { moneyOf, usNumberFormat } from "#/foundation/format/numbers";
import { I18n } from "#/foundation/text/I18n";

const sum = (...amounts: number[]) => moneyOf(amounts.reduce((total, amount) => total + amount, 0));

/** What is left after a withdrawal. */
export const balanceAfter = (balance: number, paid: number) => sum(balance, -paid);

/** The figures of the wallet. The frozen amount shows in the total only. */
export function figuresOf(cash: CashStatistics) {
  const available = moneyOf(cash.balanceAmount ?? 0);
  const processing = moneyOf(cash.processingAmount ?? 0);
  const withdrawn = moneyOf(cash.consumedAmount ?? 0);
  const total = sum(available, processing, withdrawn, moneyOf(cash.frozenAmount ?? 0));
  return { available, processing, withdrawn, total };
}

/** With a dash for an amount that is unknown. */
export const rupees = (amount: number | undefined) =>
  I18n.t("wallet.amount", { number: usNumberFormat(amount) ?? dash });

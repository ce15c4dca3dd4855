import { dash } from "#/common/text/dash";
import type { CashStatistics } from "#/foundation/api/wallet";
import { toDecimal2, usNumberFormat } from "#/foundation/format/numbers";
import { I18n } from "#/foundation/text/I18n";

/** Rounded to paise, since 0.1 + 0.2 isn't exactly 0.3. */
const sum = (...amounts: number[]) =>
  Number(toDecimal2(amounts.reduce((total, amount) => total + amount, 0)));

/** What is left after a withdrawal. */
export const balanceAfter = (balance: number, paid: number) => sum(balance, -paid);

/** The figures of the wallet. The frozen amount shows in the total only. */
export function figuresOf(cash: CashStatistics) {
  const available = cash.balanceAmount ?? 0;
  const processing = cash.processingAmount ?? 0;
  const withdrawn = cash.consumedAmount ?? 0;
  const total = sum(available, processing, withdrawn, cash.frozenAmount ?? 0);
  return { available, processing, withdrawn, total };
}

/** With a dash for an amount that is unknown. */
export const rupees = (amount: number | undefined) =>
  I18n.t("wallet.amount", { number: usNumberFormat(amount) ?? dash });

import { dash } from "#/common/text/dash";
import { moneyOf } from "#/foundation/format/numbers";
import { I18n } from "#/foundation/text/I18n";

/**
 * Cash as it is written outside India: without separators, and with a dash for an unknown amount. If no text names the
 * country's currency, only the amount.
 */
export function cashAmount(amount: number | null | undefined, country: string): string {
  const money = moneyOf(amount);
  // As a string: the text would leave out the number 0.
  const text = Number.isNaN(money) ? dash : String(money);
  return I18n.find(`chinaWallet.profitAmount.${country}`, { amount: text }) ?? text;
}

import { dash } from "#/common/text/dash";
import { I18n } from "#/foundation/text/I18n";

/**
 * Cash as it is written outside India, ungrouped, with a dash for what is unknown; the plain amount where no text names
 * the country's currency.
 */
export function cashAmount(amount: number | null | undefined, country: string): string {
  // Not as a number: a text would leave out a 0.
  const text = String(amount ?? dash);
  return I18n.find(`chinaWallet.profitAmount.${country}`, { amount: text }) ?? text;
}

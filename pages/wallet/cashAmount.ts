import { I18n } from "../../foundation/text/I18n";

/** Cash as it is written outside India, ungrouped; the plain amount where no text names the country's currency. */
export function cashAmount(amount: number | null | undefined, country: string): string {
  // Not as a number: a text would leave out a 0.
  const text = String(amount ?? 0);
  return I18n.find(`chinaWallet.profitAmount.${country}`, { amount: text }) ?? text;
}

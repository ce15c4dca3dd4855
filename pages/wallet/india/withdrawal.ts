import { walletApi } from "../../../foundation/api/wallet";
import type { TextKey } from "../../../foundation/text/I18n";

/** What the member has chosen, as it was checked. */
export interface Withdrawal {
  /** In whole rupees. */
  amount: number;
  /** The UPI address. */
  address: string;
}

/** For one transfer, and for all of one day. */
const limit = 1000;

/** Why an amount cannot be withdrawn at all. */
export function amountFault(amount: number, balance: number): TextKey | undefined {
  if (!amount) return "wallet.withdrawEmpty";
  if (amount > limit) return "wallet.max";
  if (amount > Math.trunc(balance)) return "wallet.insufficient";
  return undefined;
}

/** Whether it is too much after what was withdrawn today. */
export function exceedsDay(withdrawn: number | string | null | undefined, amount: number): boolean {
  if (!withdrawn) return false;
  // What is no number must not open the way to more.
  return !(Math.trunc(Number(withdrawn)) + amount <= limit);
}

/** Resolves with the code of a refusal, or with nothing once the order is placed. */
export async function placeOrder(
  { amount, address }: Withdrawal,
  code: string,
): Promise<string | undefined> {
  const reply = await walletApi.createCashbackOrder({
    amount,
    orderUserType: "CONSUMER",
    otp: code,
    payWay: "UPI",
    virtualAddress: address,
  });
  const result = reply.data.data;
  if (!result || (result.failed && !result.exception))
    throw new Error("The reply does not tell what became of the order.");
  return result.failed ? (result.exception?.errorCode ?? "") : undefined;
}

/** What is said about a refused order; about all others, that something went wrong. */
const refusals: Readonly<Record<string, TextKey>> = {
  COE0204: "withdraw.incorrect_otp",
  COE0106: "wallet.error",
};

export const refusalKey = (code: string): TextKey =>
  (Object.hasOwn(refusals, code) && refusals[code]) || "errorCode.unExceptionError";

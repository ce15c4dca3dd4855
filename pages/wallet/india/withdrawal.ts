import { hasAnswered, replyOf } from "#/foundation/api/http";
import { walletApi } from "#/foundation/api/wallet";
import { LoginEndedFailure } from "#/foundation/session/memberSession";
import type { TextKey } from "#/foundation/text/I18n";

/** What the member has chosen, as it was checked. */
export interface Withdrawal {
  /** In whole rupees. */
  amount: number;
  /** The UPI address. */
  address: string;
  /** What was withdrawn today before, if it is known. */
  withdrawnBefore?: number;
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

/** What was withdrawn today, in rupees. */
export const withdrawnToday = async (): Promise<number> =>
  Number((await walletApi.consumedToday()).data.data ?? 0);

/** Whether it is too much after what was withdrawn today. What is no number must not open the way to more. */
export const exceedsDay = (withdrawn: number, amount: number): boolean =>
  !(Math.trunc(withdrawn) + amount <= limit);

/** Nobody knows whether the order stands. */
export class UnknownOutcome extends Error {
  override name = "UnknownOutcome";
}

/** Nothing was ordered, and the member has been led away to log in. */
export const hasEndedLogin = (failure: unknown): boolean =>
  failure instanceof LoginEndedFailure || replyOf(failure)?.status === 401;

/**
 * Resolves with the code of a refusal, or with nothing once the order is placed. One whose reply was lost may stand all
 * the same: what was withdrawn today has grown by it then.
 */
export async function placeOrder(
  { amount, address, withdrawnBefore }: Withdrawal,
  code: string,
): Promise<string | undefined> {
  const ifKnown = () => withdrawnToday().catch(() => NaN);
  const before = withdrawnBefore ?? (await ifKnown());
  try {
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
  } catch (failure) {
    if (hasEndedLogin(failure)) throw failure;
    const grownBy = Math.round((await ifKnown()) - before);
    if (grownBy >= amount) return undefined;
    // Any other change, such as that of midnight, tells nothing, and an order without an answer may be on its way.
    throw grownBy === 0 && hasAnswered(failure) ? failure : new UnknownOutcome();
  }
}

/** What is said about a refused order; about all others, that something went wrong. */
const refusals: Readonly<Record<string, TextKey>> = {
  COE0204: "withdraw.incorrect_otp",
  COE0106: "wallet.error",
};

export const refusalKey = (code: string): TextKey =>
  (Object.hasOwn(refusals, code) && refusals[code]) || "errorCode.unExceptionError";

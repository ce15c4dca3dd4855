import { hasAnswered, replyOf } from "#/foundation/api/http";
import { walletApi } from "#/foundation/api/wallet";
import { withLatinDigits } from "#/foundation/format/numbers";
import { LoginEndedFailure } from "#/foundation/session/memberSession";
import type { TextKey } from "#/foundation/text/I18n";

/** What the member has chosen, as it was checked. */
export interface Withdrawal {
  /** In whole rupees. */
  amount: number;
  /** The UPI address. */
  address: string;
}

/** In rupees, for one transfer and for all of one day. */
const limit = 1000;

/** The digits of a typed amount, without any paise: 9.50 is not 950. */
export const wholeRupees = (typed: string): string =>
  withLatinDigits(typed).replace(/\..*|\D/g, "");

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

/** Whether an amount is too much after what was withdrawn today. If that is no number, any amount is. */
export const exceedsDay = (withdrawn: number, amount: number): boolean =>
  !(Math.trunc(withdrawn) + amount <= limit);

/** It is unknown whether the order was placed. */
export class UnknownOutcome extends Error {
  override name = "UnknownOutcome";
}

/** The login has ended: nothing was ordered, and the login page is open. */
export const hasEndedLogin = (failure: unknown): boolean =>
  failure instanceof LoginEndedFailure || replyOf(failure)?.status === 401;

/** Resolves with the code of a refusal, or with nothing once the order is placed. */
export async function placeOrder(
  { amount, address }: Withdrawal,
  code: string,
): Promise<string | undefined> {
  const reply = await walletApi
    .createCashbackOrder({
      amount,
      orderUserType: "CONSUMER",
      otp: code,
      payWay: "UPI",
      virtualAddress: address,
    })
    .catch((failure: unknown) => {
      throw hasEndedLogin(failure) || hasAnswered(failure) ? failure : new UnknownOutcome();
    });
  const result = reply.data.data;
  if (!result) throw new UnknownOutcome();
  if (result.failed && !result.exception)
    throw new Error("The order was refused without a reason.");
  return result.failed ? (result.exception?.errorCode ?? "") : undefined;
}

/** Texts for refused orders. All other codes get a general one. */
const refusals: Readonly<Record<string, TextKey>> = {
  COE0204: "withdraw.incorrect_otp",
  COE0106: "wallet.error",
};

export const refusalKey = (code: string): TextKey =>
  (Object.hasOwn(refusals, code) && refusals[code]) || "errorCode.unExceptionError";

import { randomInt } from "node:crypto";

import { movementsOf } from "./points";
import type { Movement, PaymentAccount } from "./records";
import { balance, total } from "./rewards";
import {
  type Call,
  data,
  done,
  number,
  refused,
  type Reply,
  rows,
  type Service,
  text,
} from "./service";

const cashOf = ({ world, member }: Call): Movement[] =>
  world.movements.filter(
    ({ owner, rewardType }) => owner === member.consumer.openId && rewardType === "CASH_REWARD",
  );

const isWithdrawal = ({ rewardSubtype }: Movement) => rewardSubtype === "REDEEM";

/** The withdrawn amount, as a positive number. */
const paid = (movements: Movement[]) => 0 - total(movements);

function withdrawnToday(call: Call): number {
  const midnight = new Date().setHours(0, 0, 0, 0);
  return paid(
    cashOf(call).filter(
      (movement) =>
        isWithdrawal(movement) &&
        movement.rewardTime >= midnight &&
        movement.status !== 91 &&
        movement.status !== 99,
    ),
  );
}

const dailyLimit = 1000;

function refusalOf(call: Call, amount: number): string | undefined {
  const { world, member, body } = call;
  const code = world.withdrawalCodes[member.consumer.openId];
  if (!code || text(body, "otp") !== code) return "COE0204";
  if (withdrawnToday(call) + amount > dailyLimit) return "COE0106";
  const isPayable = Number.isInteger(amount) && amount > 0;
  return isPayable && amount <= balance(world, member, "CASH_REWARD") ? undefined : "GOE0201";
}

function withdraw(call: Call): Reply {
  const { world, member, body } = call;
  const { openId } = member.consumer;
  const amount = number(body, "amount");
  const errorCode = refusalOf(call, amount);
  if (errorCode) return data({ failed: true, exception: { errorCode } });
  delete world.withdrawalCodes[openId];
  world.movements.push({
    owner: openId,
    rewardType: "CASH_REWARD",
    rewardSubtype: "REDEEM",
    rewardAmount: -amount,
    rewardTime: Date.now(),
    payWay: text(body, "payWay"),
    payChannel: text(body, "virtualAddress"),
    status: 90,
  });
  return data({ failed: false });
}

function statistics(call: Call): Reply {
  const cash = cashOf(call);
  if (cash.length === 0) return data({});
  const withStatus = (...wanted: unknown[]) => cash.filter(({ status }) => wanted.includes(status));
  return data({
    balanceAmount: balance(call.world, call.member, "CASH_REWARD"),
    processingAmount: paid(withStatus(90).filter(isWithdrawal)),
    consumedAmount: paid(withStatus(undefined, 100).filter(isWithdrawal)),
    frozenAmount: total(withStatus(80)),
  });
}

/** The codes for the states of a red packet. */
const redPackStatuses: Readonly<Record<string, number>> = {
  WAIT_FOR_SENDING: 0,
  SENDING: 1,
  FAILED: 2,
  SENT: 3,
  RFUND_ING: 4,
  REFUND: 5,
  RECEIVED: 6,
  WAITING_FOR_APPROVAL: 7,
  REJECTED: 8,
};
const lost = ["FAILED", "RFUND_ING", "REFUND", "REJECTED"];

function accountsOf({ world }: Call, phoneNumber: string): PaymentAccount[] {
  return world.paymentAccounts.filter((account) => account.phoneNumber === phoneNumber);
}

function link(call: Call): Reply {
  const accounts = accountsOf(call, call.query["phoneNumber"] ?? "");
  if (accounts.some(({ isLinked }) => isLinked)) return refused(409, "P010");
  for (const account of accounts) account.isLinked = true;
  return data({
    vpaDetails: accounts
      .filter(({ paymentLinkType }) => paymentLinkType === "UPI")
      .map(({ paymentLinkId }) => ({ virtualAddress: paymentLinkId })),
  });
}

function sendCode({ world, member }: Call): Reply {
  const { openId, cellphone } = member.consumer;
  const code = String(randomInt(100_000, 1_000_000));
  world.withdrawalCodes[openId] = code;
  world.sms.push({ to: cellphone, text: `Your code for the withdrawal is ${code}.` });
  return done;
}

export const walletService: Service = {
  "GET /user-service/consumer/cash/reward/summary": (call) => {
    const cash = cashOf(call);
    const kept = cash.filter(({ redPackStatus = "" }) => !lost.includes(redPackStatus));
    return data(cash.length > 0 ? total(kept) : null);
  },
  "POST /user-service/consumer/cash/reward/transactions": (call) =>
    rows(
      movementsOf(call, ["CASH_REWARD"]).map(({ redPackStatus = "RECEIVED", ...movement }) => ({
        rewardChannel: "WECHAT",
        ...movement,
        redPackStatus,
        redPackStatusValue: redPackStatuses[redPackStatus],
        userName: call.member.consumer.name,
      })),
    ),
  "POST /report-service/campaignReport/participated/cashes/byUser": statistics,

  "GET /campaign-service/pay/paytm/getLinkInfo/": (call) =>
    data(
      accountsOf(call, call.member.consumer.cellphone)
        .filter(({ isLinked }) => isLinked)
        .map(({ paymentLinkId, paymentLinkType }) => ({ paymentLinkId, paymentLinkType })),
    ),
  "GET /campaign-service/pay/UPIAccount": link,
  "DELETE /campaign-service/pay/paytm/unlink/:type/": (call) => {
    // A Paytm number was stored together with the UPI addresses, and is deleted with them.
    for (const account of accountsOf(call, call.member.consumer.cellphone))
      if (call.path["type"] === "UPI" || account.paymentLinkType === "CELLPHONE")
        account.isLinked = false;
    return done;
  },

  "POST /campaign-service/pay/paytm/sendOTP/UPI": sendCode,
  "POST /campaign-service/cashback/order/create": withdraw,
  "GET /campaign-service/cashback/order/CONSUMER/consumed/today": (call) =>
    data(withdrawnToday(call)),
  "POST /campaign-service/pay/payment/status": (call) => {
    // By the next look the bank has processed every pending withdrawal.
    for (const movement of cashOf(call)) if (movement.status === 90) movement.status = 100;
    return done;
  },
};

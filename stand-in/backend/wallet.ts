import { movementsOf } from "./points";
import { balance } from "./rewards";
import { type Call, data, number, type Reply, rows, type Service, text } from "./service";

function withdrawnToday({ world, member }: Call): number {
  const midnight = new Date().setHours(0, 0, 0, 0);
  return world.movements
    .filter(
      ({ owner, triggerEvent, rewardTime }) =>
        owner === member.consumer.openId && triggerEvent === "REDEEM" && rewardTime >= midnight,
    )
    .reduce((sum, { rewardAmount }) => sum - rewardAmount, 0);
}

function withdraw(call: Call): Reply {
  const { world, member, body } = call;
  const amount = number(body, "amount");
  if (!(amount > 0) || balance(world, member, "CASH_REWARD") < amount)
    return data({ failed: true, exception: { errorCode: "GOE0201" } });
  world.movements.push({
    owner: member.consumer.openId,
    rewardType: "CASH_REWARD",
    rewardSubtype: "REDEEM",
    rewardAmount: -amount,
    rewardTime: Date.now(),
    triggerEvent: "REDEEM",
    payWay: text(body, "payWay"),
    status: 80,
  });
  return data({ failed: false });
}

export const walletService: Service = {
  "GET /user-service/consumer/cash/reward/summary": ({ world, member }) =>
    data(balance(world, member, "CASH_REWARD")),
  "POST /user-service/consumer/cash/reward/transactions": (call) =>
    rows(
      movementsOf(call, ["CASH_REWARD"]).map((movement) => ({
        ...movement,
        redPackStatus: "RECEIVED",
        redPackStatusValue: 2,
        rewardChannel: "WECHAT",
        userName: call.member.consumer.name,
      })),
    ),
  "POST /report-service/campaignReport/participated/cashes/byUser": ({ world, member }) => {
    const withdrawn = world.movements.filter(
      ({ owner, rewardType, rewardAmount }) =>
        owner === member.consumer.openId && rewardType === "CASH_REWARD" && rewardAmount < 0,
    );
    const sum = (isPending: boolean) =>
      withdrawn
        .filter(({ status }) => (status === 80) === isPending && status !== 99)
        .reduce((total, { rewardAmount }) => total - rewardAmount, 0);
    return data({
      balanceAmount: balance(world, member, "CASH_REWARD"),
      processingAmount: sum(true),
      consumedAmount: sum(false),
      frozenAmount: 0,
    });
  },
  "POST /campaign-service/cashback/order/create": withdraw,
  "GET /campaign-service/cashback/order/CONSUMER/consumed/today": (call) =>
    data(withdrawnToday(call)),
  "POST /campaign-service/pay/payment/status": ({ world, member }) => {
    // The bank is done with whatever was under way when the member last looked.
    for (const movement of world.movements)
      if (movement.owner === member.consumer.openId && movement.triggerEvent === "REDEEM")
        delete movement.status;
    return data(null);
  },
};

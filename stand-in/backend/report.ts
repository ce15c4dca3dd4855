import type { Movement } from "./records";
import { balance } from "./rewards";
import { type Call, type Service, data, number, page, rows, text } from "./service";

/** The member's movements that the caller's filter asks for, newest first. */
export function movementsOf({ world, member, body }: Call, rewardTypes: string[]): Movement[] {
  const until = number(body, "dateTo", Number.MAX_SAFE_INTEGER);
  const event = text(body, "triggerEvent");
  const subtype = text(body, "rewardSubtype");
  const chosen = world.movements.filter(
    (movement) =>
      movement.owner === member.consumer.openId &&
      rewardTypes.includes(movement.rewardType) &&
      movement.rewardTime <= until &&
      (!event || movement.triggerEvent === event) &&
      (!subtype || movement.rewardSubtype === subtype),
  );
  return page(
    chosen.sort((a, b) => b.rewardTime - a.rewardTime),
    body,
  );
}

const below = "/report-service/campaignReport/participated";

export const reportService: Service = {
  [`POST ${below}/pageable`]: (call) =>
    rows(movementsOf(call, text(call.body, "rewardType").split(","))),
  [`POST ${below}/points/byUser`]: ({ world, member }) =>
    data({ balanceAmount: balance(world, member, "POINTS_REWARD") }),
  [`POST ${below}/ambrilpoints/byUser`]: ({ world, member }) =>
    data({ balanceAmount: balance(world, member, "AMBRIL_POINTS_REWARD") }),
  [`POST ${below}/expire/point/byuser`]: ({ world, member }) => {
    const points = balance(world, member, "POINTS_REWARD");
    return data(
      points > 1000
        ? [{ rewardType: "POINTS_REWARD", expireAmount: 200, serverTime: Date.now() }]
        : [],
    );
  },
  [`POST ${below}/cashes/byUser`]: ({ world, member }) => {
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
};

import type { Movement } from "./records";
import { balance } from "./rewards";
import { type Call, data, number, page, rows, type Service, text } from "./service";

/** The member's transactions that match the caller's filter, newest first. */
export function movementsOf({ world, member, body }: Call, rewardTypes: string[]): Movement[] {
  const until = number(body, "dateTo", Number.MAX_SAFE_INTEGER);
  const event = text(body, "triggerEvent");
  const subtype = text(body, "rewardSubtype");
  const condition = number(body, "dependCondition");
  const chosen = world.movements.filter(
    (movement) =>
      movement.owner === member.consumer.openId &&
      rewardTypes.includes(movement.rewardType) &&
      movement.rewardTime <= until &&
      (!event || movement.triggerEvent === event) &&
      (!subtype || movement.rewardSubtype === subtype) &&
      (!condition || movement.dependCondition === condition),
  );
  return page(
    chosen.sort((a, b) => b.rewardTime - a.rewardTime),
    body,
  );
}

const below = "/report-service/campaignReport/participated";

export const pointsService: Service = {
  [`POST ${below}/pageable`]: (call) =>
    rows(
      movementsOf(call, text(call.body, "rewardType").split(",")).map((movement) => ({
        // The app hides cash without a status.
        ...(movement.rewardType === "CASH_REWARD" && { status: 100 }),
        ...movement,
        userName: call.member.consumer.name,
      })),
    ),
  [`POST ${below}/points/byUser`]: ({ world, member }) =>
    data({ balanceAmount: balance(world, member, "POINTS_REWARD") }),
  [`POST ${below}/ambrilpoints/byUser`]: ({ world, member }) =>
    data({ balanceAmount: balance(world, member, "AMBRIL_POINTS_REWARD") }),
  [`POST ${below}/expire/point/byuser`]: ({ world, member }) => {
    const expiring = (rewardType: string, kept: number, expireAmount: number) =>
      balance(world, member, rewardType) > kept
        ? [{ rewardType, expireAmount, serverTime: Date.now() }]
        : [];
    return data([
      ...expiring("POINTS_REWARD", 1000, 200),
      ...expiring("AMBRIL_POINTS_REWARD", 300, 20),
    ]);
  },
};

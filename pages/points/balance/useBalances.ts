import { pointsApi } from "#/foundation/api/points";
import { allOf, useReply } from "#/foundation/api/useReply";

/** What the member can spend of both kinds of points; absent while it is unknown. */
export interface Balances {
  points?: number;
  ambrilPoints?: number;
}

export function useBalances() {
  const points = useBalance("pointsByUser");
  const ambrilPoints = useBalance("ambrilPointsByUser");
  return {
    ...allOf(points, ambrilPoints),
    points: points.reply,
    ambrilPoints: ambrilPoints.reply,
    /** For a press that needs both. */
    whenKnown: (goOn: () => void) => points.whenKnown(() => ambrilPoints.whenKnown(goOn)),
  };
}

const useBalance = (call: "pointsByUser" | "ambrilPointsByUser") =>
  useReply({
    about: call,
    ask: async () => {
      const { data } = (await pointsApi[call]({ userCategory: "CONSUMER" })).data;
      // Members who never had any points have no record, or an empty one.
      return Math.max(0, Number(data?.balanceAmount ?? 0));
    },
    isSilent: true,
  });

import { pointsApi } from "../../../foundation/api/points";
import { useReply } from "../../../foundation/api/useReply";

interface BalanceHearers {
  onPoints?: (amount: number) => void;
  onAmbrilPoints?: (amount: number) => void;
}

/** What the member can spend of both kinds of points; 0 until it is known. What failed is asked for again on return. */
export function useBalances({ onPoints, onAmbrilPoints }: BalanceHearers = {}) {
  return {
    points: useBalance("pointsByUser", onPoints),
    ambrilPoints: useBalance("ambrilPointsByUser", onAmbrilPoints),
  };
}

function useBalance(
  call: "pointsByUser" | "ambrilPointsByUser",
  onAmount?: (amount: number) => void,
): number {
  const { reply = 0 } = useReply({
    about: call,
    ask: async () => {
      const { data } = (await pointsApi[call]({ userCategory: "CONSUMER" })).data;
      return data?.balanceAmount;
    },
    isSilent: true,
    // An empty balance is not passed on: the hearer keeps the last one.
    onReply: (amount) => {
      if (amount) onAmount?.(Math.max(0, Number(amount)));
    },
  });
  return Math.max(0, Number(reply));
}

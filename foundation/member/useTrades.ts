import { memberApi } from "../api/member";
import { useReply } from "../api/useReply";
import type { Trade } from "./trades";

async function loadTrades(): Promise<Trade[]> {
  const { data } = await memberApi.getTradeList();
  return data.data.map(({ trade, subTrade }) => ({
    description: trade,
    child: subTrade.map((branch) => ({ id: branch.id, description: branch.subTrade })),
  }));
}

/** The industries to choose from. The row that opens the list says so when there are none. */
export const useTrades = (): readonly Trade[] =>
  useReply({ about: "trades", ask: loadTrades, isSilent: true }).reply ?? [];

import { memberApi } from "../api/member";
import type { Trade } from "./trades";
import { useChoices } from "./useChoices";

async function loadTrades(): Promise<Trade[]> {
  const { data } = await memberApi.getTradeList();
  return data.data.map(({ trade, subTrade }) => ({
    description: trade,
    child: subTrade.map((branch) => ({ id: branch.id, description: branch.subTrade })),
  }));
}

/** The industries to choose from. */
export const useTrades = () => useChoices("trades", loadTrades);

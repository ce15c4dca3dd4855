import { eloNumbers, stBusFamilies } from "../../connectivity-module/catalogue/products";
import { labels } from "./toolsAtRest";
import type { ToolPlan } from "./virtualTool";

type Plan = Omit<ToolPlan, "id" | "name" | "identity"> & {
  id: keyof typeof labels;
  elo: keyof typeof eloNumbers;
  serialNumber: string;
  /** A repaired tool has lost the number of the bare tool, and is known by its electronics alone. */
  isRepaired?: boolean;
};

const plans: Plan[] = [
  { id: "quorlen", elo: "quorlen", serialNumber: "325000412", batteryLevel: 82 },
  { id: "dalmet", elo: "dalmet", serialNumber: "211003178", batteryLevel: 64, isCoinCellLow: true },
  { id: "halvek4", elo: "halvek4", serialNumber: "408000951", batteryLevel: 47 },
  { id: "numbra4", elo: "numbra4", serialNumber: "522001204", batteryLevel: 91 },
  {
    id: "selvane",
    elo: "selvane",
    serialNumber: "309000077",
    batteryLevel: 100,
    isMainsPowered: true,
  },
  { id: "yendra", elo: "yendra", serialNumber: "527002236", batteryLevel: 38 },
  { id: "kolbit", elo: "kolbit_RTH_C", serialNumber: "402000688", batteryLevel: 73 },
  {
    id: "talura",
    elo: "talura_RTH",
    serialNumber: "631000019",
    batteryLevel: 100,
    isMainsPowered: true,
  },
  {
    id: "fennic",
    elo: "fennic_RTH_18V34_CF",
    serialNumber: "526001830",
    batteryLevel: 55,
    isFastAsleep: true,
  },
  { id: "gravloSC", elo: "gravlo_ANX_SC_RAP", serialNumber: "424005512", batteryLevel: 29 },
  { id: "gravloC", elo: "gravlo_ANX_C", serialNumber: "426000333", batteryLevel: 88 },
  { id: "ANX187", elo: "ANX187_LI", serialNumber: "105007845", batteryLevel: 61 },
  { id: "RTH18V40C", elo: "RTH_18V40_C", serialNumber: "530000264", batteryLevel: 76 },
  {
    id: "selvaneRepaired",
    elo: "selvane_REE",
    serialNumber: "FFF000451",
    batteryLevel: 100,
    isMainsPowered: true,
    isRepaired: true,
  },
];

/** What the tools on the desk are, and how they begin. */
export const toolPlans: Array<ToolPlan & { picture: string }> = plans.map(
  ({ elo, serialNumber, isRepaired, ...rest }) => {
    const eloPartNumber = eloNumbers[elo];
    const family = stBusFamilies.find((each) =>
      each.eloNumbers.some(({ number }) => number === eloPartNumber),
    );
    const product = family?.products[0];
    if (!product)
      throw new Error(`The catalogue has no tool with the electronics ${eloPartNumber}.`);
    const identity = isRepaired
      ? { eloPartNumber, serialNumber }
      : { bareToolNumber: product.bareToolNumbers[0], serialNumber };
    return { ...rest, ...labels[rest.id], identity };
  },
);

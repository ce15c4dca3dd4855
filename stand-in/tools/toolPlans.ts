import { eloNumbers } from "#/connectivity-module/catalogue/products";
import { stBusToolCatalogue } from "#/connectivity-module/catalogue/stBusTools";
import type { ToolIdentity } from "#/connectivity-module/vocabulary/toolIdentity";

import { bluetoothLabels } from "./toolsAtRest";

export interface ToolPlan {
  id: string;
  /** Its name in the catalogue. */
  name: string;
  identity: ToolIdentity;
  batteryLevel: number;
  /** The signal strength at the phone, in dBm. */
  rssi: number;
  isMainsPowered?: boolean;
  isCoinCellLow?: boolean;
  /** It wakes only when somebody presses its trigger; other tools wake when the phone connects. */
  isFastAsleep?: boolean;
  /** The connectivity module sleeps while the tool has no battery. */
  isInFlightMode?: boolean;
  /** The running time of its motor; 62 hours by default. */
  hoursRun?: number;
  /** It counts rivets instead of minutes. */
  countsRivets?: boolean;
  /** The speed of a grinder's lowest level. */
  slowestRpm?: number;
}

type Plan = Omit<ToolPlan, "id" | "name" | "identity"> & {
  id: keyof typeof bluetoothLabels;
  elo: keyof typeof eloNumbers;
  /** A repaired tool has lost its bare-tool number, and is identified by its electronics alone. */
  isRepaired?: boolean;
};

const plans: Plan[] = [
  {
    id: "quorlen",
    elo: "quorlen",
    isInFlightMode: true,
    countsRivets: true,
    batteryLevel: 82,
    rssi: -48,
  },
  { id: "dalmet", elo: "dalmet", batteryLevel: 64, rssi: -57, isCoinCellLow: true },
  { id: "halvek4", elo: "halvek4", batteryLevel: 47, rssi: -62 },
  { id: "numbra4", elo: "numbra4", batteryLevel: 91, rssi: -51 },
  {
    id: "selvane",
    elo: "selvane",
    hoursRun: 114,
    batteryLevel: 100,
    rssi: -66,
    isMainsPowered: true,
  },
  { id: "yendra", elo: "yendra", batteryLevel: 38, rssi: -59 },
  { id: "kolbit", elo: "kolbit_RTH_C", batteryLevel: 73, rssi: -70 },
  {
    id: "talura",
    elo: "talura_RTH",
    batteryLevel: 100,
    rssi: -54,
    isMainsPowered: true,
  },
  {
    id: "fennic",
    elo: "fennic_RTH_18V34_CF",
    batteryLevel: 55,
    rssi: -64,
    isFastAsleep: true,
  },
  { id: "gravloSC", elo: "gravlo_ANX_SC_RAP", slowestRpm: 3400, batteryLevel: 29, rssi: -45 },
  { id: "gravloC", elo: "gravlo_ANX_C", batteryLevel: 88, rssi: -61 },
  { id: "ANX187", elo: "ANX187_LI", batteryLevel: 61, rssi: -84 },
  { id: "RTH18V40C", elo: "RTH_18V40_C", batteryLevel: 76, rssi: -68 },
  {
    id: "selvaneRepaired",
    elo: "selvane_REE",
    batteryLevel: 100,
    rssi: -73,
    isMainsPowered: true,
    isRepaired: true,
  },
  { id: "numbra4Repaired", elo: "numbra4", batteryLevel: 44, rssi: -60, isRepaired: true },
];

/** The tools on the desk, and their initial states. */
export const toolPlans: readonly ToolPlan[] = plans.map(({ elo, isRepaired, ...rest }) => {
  const { name, serialNumber } = bluetoothLabels[rest.id];
  const eloPartNumber = eloNumbers[elo];
  const family = stBusToolCatalogue.find((each) =>
    each.eloNumbers.some(({ number }) => number === eloPartNumber),
  );
  const product = family?.products[0];
  if (!product) throw new Error(`The catalogue has no tool with the electronics ${eloPartNumber}.`);
  const identity = isRepaired
    ? { eloPartNumber, serialNumber }
    : { bareToolNumber: product.bareToolNumbers[0], serialNumber };
  return { ...rest, name, identity };
});

/** Further tools to crowd the air around the phone, all awake. */
export const crowdPlans = (count: number): ToolPlan[] =>
  Array.from({ length: count }, (_none, at) => {
    const plan = toolPlans[at % toolPlans.length]!;
    const serialNumber = `${plan.identity.serialNumber?.slice(0, 3)}${String(900_000 + at)}`;
    return { ...plan, id: `crowd${at + 1}`, identity: { ...plan.identity, serialNumber } };
  });

import { eloNumbers } from "#/connectivity-module/catalogue/products";
import type { FeatureValues } from "#/connectivity-module/nfc/fields/features";
import { ModeOfOperation } from "#/connectivity-module/nfc/fields/featureValues";
import {
  featureDefaultsByElo,
  protocolVersionDefaults,
} from "#/connectivity-module/nfc/tags/featureDefaults";
import {
  getToolEloNumberByBaretoolNumber,
  getToolMasterDataByEloAndBaretool,
} from "#/connectivity-module/nfc/tags/toolMasterData";
import {
  CapabilityAreaMapping,
  type CapabilityName,
} from "#/connectivity-module/vocabulary/nfcCapabilities";

import { nfcLabels } from "./toolsAtRest";

interface Made {
  id: keyof typeof nfcLabels;
  /** The bare tool's number or, after a repair, that of the electronics. */
  number: string;
  /** The version of its software, by which the app tells a real tool from a simulation. */
  software?: string;
  /** The running time of its motor; 80 hours by default. */
  hoursRun?: number;
  /** The running time in minutes at each of its services. */
  services?: readonly number[];
  /** Replaces the factory settings. */
  set?: { lock: 0 | 1; level: number; mode: ModeOfOperation };
}

const made: readonly Made[] = [
  { id: "wistelP", number: "3601NF0110" },
  { id: "wistelPHX", number: "3601NF0150" },
  {
    id: "zandorPlus",
    number: "3601NF0210",
    set: { lock: 0, level: 3, mode: ModeOfOperation.SOFT },
  },
  { id: "ombrelQTB", number: "3601NF0310" },
  {
    id: "ombrelQTA",
    number: "3601NF0410",
    services: [1780, 3590],
    set: { lock: 1, level: 5, mode: ModeOfOperation.AUTO },
  },
  { id: "lurit", number: "3601NF0510", hoursRun: 39 },
  {
    id: "noctarin",
    number: "3601NF0610",
    set: { lock: 1, level: 12, mode: ModeOfOperation.MANUAL },
  },
  { id: "wistelRepaired", number: eloNumbers.wistel },
  { id: "emulated", number: "3601NF0520", software: "mivol.v1.0.0" },
];

export interface NfcToolPlan extends Made {
  serialNumber: string;
  hoursRun: number;
  services: readonly number[];
  protocolVersion: string;
  settings: FeatureValues;
  logs: readonly CapabilityName[];
}

const torqueSettings = ({ lock, level, mode }: NonNullable<Made["set"]>, held: FeatureValues) => ({
  HMI_LOCK: { ...held.HMI_LOCK, isHmiLocked: lock },
  IMPACT_CONTROL_SETTINGS: { ...held.IMPACT_CONTROL_SETTINGS, impactControlModeId: level },
  POWERTRAIN_MODE_OF_OPERATION: { ...held.POWERTRAIN_MODE_OF_OPERATION, modeOfOperation: mode },
});

/** A tool stores exactly what it lets the phone read. */
function planOf(tool: Made): NfcToolPlan {
  const elo = getToolEloNumberByBaretoolNumber(tool.number) ?? tool.number;
  const names = [...getToolMasterDataByEloAndBaretool(elo).capabilities.keys()];
  const namesIn = (area: number) =>
    names.filter((name) => CapabilityAreaMapping.get(name) === area);
  const factory: FeatureValues = Object.fromEntries(
    namesIn(4).map((name) => [name, featureDefaultsByElo(elo, name)]),
  );
  return {
    hoursRun: 80,
    services: [],
    ...tool,
    serialNumber: nfcLabels[tool.id].serialNumber,
    protocolVersion: protocolVersionDefaults(elo),
    settings: { ...factory, ...(tool.set && torqueSettings(tool.set, factory)) },
    logs: namesIn(3),
  };
}

/** The NFC tools on the desk. */
export const nfcToolPlans = made.map(planOf);

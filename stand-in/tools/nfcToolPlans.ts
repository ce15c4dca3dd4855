import type { ToolPicture } from "../../assets/images/tools";
import { eloNumbers } from "../../connectivity-module/catalogue/products";
import { ModeOfOperation } from "../../connectivity-module/nfc/fields/featureValues";
import type { FeatureValues } from "../../connectivity-module/nfc/fields/features";
import {
  featureDefaultsByElo,
  protocolVersionDefaults,
} from "../../connectivity-module/nfc/tags/featureDefaults";
import {
  getToolEloNumberByBaretoolNumber,
  getToolMasterDataByEloAndBaretool,
} from "../../connectivity-module/nfc/tags/toolMasterData";
import {
  CapabilityAreaMapping,
  type CapabilityName,
} from "../../connectivity-module/vocabulary/nfcCapabilities";

interface Made {
  id: string;
  name: string;
  picture: ToolPicture;
  /** The bare tool's number, or after a repair that of the electronics. */
  number: string;
  serialNumber: string;
  /** The version of its software that tells a tool from a program that plays one. */
  software?: string;
  /** How long its motor has run; 80 hours where it is left out. */
  hoursRun?: number;
  /** The minutes that it had run at each of its services. */
  services?: readonly number[];
  /** In place of what it is set to in the factory. */
  set?: { lock: 0 | 1; level: number; mode: ModeOfOperation };
}

const made: readonly Made[] = [
  {
    id: "wistelP",
    name: "QTC 18V-30 P Pro",
    picture: "wistel/qtc18v30p",
    number: "3601NF0110",
    serialNumber: "325000101",
  },
  {
    id: "wistelPHX",
    name: "QTC 18V-30 P-HX Pro",
    picture: "wistel/qtc18v30phx",
    number: "3601NF0150",
    serialNumber: "326000102",
  },
  {
    id: "zandorPlus",
    name: "QTA 18V-200 T Pro",
    picture: "zandorPlus/qta18v200t",
    number: "3601NF0210",
    serialNumber: "421000103",
    set: { lock: 0, level: 3, mode: ModeOfOperation.SOFT },
  },
  {
    id: "ombrelQTB",
    name: "QTB 18V-125 T Pro",
    picture: "ombrel/qtb18v125t",
    number: "3601NF0310",
    serialNumber: "422000104",
  },
  {
    id: "ombrelQTA",
    name: "QTA 18V-125 T Pro",
    picture: "ombrel/qta18v125t",
    number: "3601NF0410",
    serialNumber: "423000105",
    services: [1780, 3590],
    set: { lock: 1, level: 5, mode: ModeOfOperation.AUTO },
  },
  {
    id: "lurit",
    name: "QTA 18V-650 T Pro",
    picture: "lurit/qta18v650t",
    number: "3601NF0510",
    serialNumber: "524000106",
    hoursRun: 39,
  },
  {
    id: "noctarin",
    name: "QTC 18V-50 E Pro",
    picture: "noctarin/qtc18v50e",
    number: "3601NF0610",
    serialNumber: "525000107",
    set: { lock: 1, level: 12, mode: ModeOfOperation.MANUAL },
  },
  {
    id: "wistelRepaired",
    name: "QTC 18V-30 P Pro, repaired",
    picture: "wistel/qtc18v30p",
    number: eloNumbers.wistel,
    serialNumber: "FFF000108",
  },
  {
    id: "emulated",
    name: "QTA 18V-650 T Pro, emulated",
    picture: "lurit/qta18v650t",
    number: "3601NF0520",
    serialNumber: "526000109",
    software: "mivol.v1.0.0",
  },
];

export interface NfcToolPlan extends Made {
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

/** A tool holds what it lets the phone read. */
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
    protocolVersion: protocolVersionDefaults(elo),
    settings: { ...factory, ...(tool.set && torqueSettings(tool.set, factory)) },
    logs: namesIn(3),
  };
}

/** The NFC tools on the desk. */
export const nfcToolPlans = made.map(planOf);

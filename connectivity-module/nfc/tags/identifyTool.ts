import type { CapabilityRights } from "../capabilities";
import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import type { GeneralDataValues } from "../fields/generalDataArea";
import { type BasicInfo, Brand } from "./basicInfo";
import {
  getToolEloNumberByBaretoolNumber,
  getToolMasterDataByEloAndBaretool,
  isToolSupported,
} from "./toolMasterData";

/** The software version of an emulated tool begins with this. */
const emulatorPrefix = "mivol.v";

const { InvalidConfiguration, UnsupportedTool } = NFCSDKErrorMsg;

/** Who the tool is and what it allows, from its general data. Fails for tools that the app does not know. */
export function identifyTool(
  { PTID, EXTENDED_MCU_SOFTWARE_VERSION: software }: GeneralDataValues,
  supportEmulator: boolean,
): {
  elo: string;
  basicInfo: Partial<BasicInfo>;
  capabilities: CapabilityRights;
} {
  if (!supportEmulator && software?.startsWith(emulatorPrefix))
    throw new PTNfcSDKError(UnsupportedTool, "this is an emulated tool");
  if (!PTID?.baretool) throw new PTNfcSDKError(InvalidConfiguration, "PTID not exists");
  const { baretool: number, isElo, serial } = PTID;
  // Repaired tools know the number of their electronics only.
  const baretool = isElo ? undefined : number;
  const elo = isElo ? number : getToolEloNumberByBaretoolNumber(number);
  if (!elo || !isToolSupported(elo, baretool))
    throw new PTNfcSDKError(UnsupportedTool, `tool (${number}) not supported`);
  const { toolName, capabilities } = getToolMasterDataByEloAndBaretool(elo, baretool);
  return {
    elo,
    basicInfo: {
      brand: Brand.TAVIK,
      productNumber: number,
      productName: toolName,
      serialNumber: serial,
    },
    capabilities,
  };
}

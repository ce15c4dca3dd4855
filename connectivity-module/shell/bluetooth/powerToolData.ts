import { toBleModuleVariant } from "../../state/tool/bleModule";
import type { Capabilities } from "../../state/tool/capabilities";
import type { PowerToolData } from "../../state/tool/record";
import { fromCapabilities } from "../../state/tool/settingNumbers";
import type { CapabilityName } from "../../vocabulary/capabilities";
import { CapabilityMap, CoinCellStatus, type ToolRecord } from "../../vocabulary/tools";

/** The named capabilities, converted for the store. Those that the tool lacks are left out. */
export function capabilitiesOf(
  { capabilities }: Pick<ToolRecord, "capabilities">,
  names: readonly CapabilityName[],
): Capabilities {
  const found = new CapabilityMap();
  for (const name of names) {
    const capability = capabilities.get(name);
    if (capability) found.set(name, capability);
  }
  return fromCapabilities(found);
}

export function toPowerToolData(tool: ToolRecord): PowerToolData {
  // First-generation tools have no `ptId`. The app does not support them.
  const { ptId = "", bleModuleName, coinCellStatus, ...told } = tool.additionalInfo;
  return {
    id: ptId,
    toolName: tool.productName,
    rssi: tool.rssi,
    ptId,
    eloNumber: tool.eloPartNumber ?? "",
    baretoolNumber: tool.bareToolNumber,
    category: tool.category,
    serialNumber: told.serialNumber,
    batteryLevel: told.batteryLevel,
    bleModuleName,
    coinLow: coinCellStatus === CoinCellStatus.Low,
    busProtocol: told.busProtocol,
    powerSource: told.powerSource,
    moduleVariant: toBleModuleVariant.get(bleModuleName ?? ""),
    isEloAwake: told.isEloAwake,
    isWakeUpAllowed: told.isWakeUpAllowed,
    isLocked: told.isLocked,
    isConnectedToMobileClient: told.isAppConnected,
    capabilities: fromCapabilities(tool.capabilities),
  };
}

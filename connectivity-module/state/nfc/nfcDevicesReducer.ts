import {
  getToolMasterDataByEloAndBareTool,
  isRepairedPowerTool,
} from "../../catalogue/toolMasterData";
import { isSupportedPowerTool } from "../../host/supportedTools";
import { reducerOf } from "../reducers";
import type { ConnectivityState } from "../rootState";
import { endAlerts } from "../tool/alerts";
import { withCapabilities } from "../tool/changes";
import type { NfcToolData } from "../tool/record";
import { mergeServiceRecords } from "../tool/serviceRecords";

type Tools = ConnectivityState["devices"];

/** Adds a tapped tool to the member's tools, or updates it if it is one of them. */
function withTapped(tools: Tools, { device }: { device: NfcToolData }): Tools {
  const { id, eloNumber, baretoolNumber } = device;
  if (!isSupportedPowerTool(eloNumber, baretoolNumber)) return tools;
  const now = Date.now();
  const seen = { lastSeenDate: now, updatedDate: now };

  if (!tools.some((tool) => tool.id === id)) {
    const masterData =
      baretoolNumber && getToolMasterDataByEloAndBareTool(eloNumber, baretoolNumber);
    const isRepaired = isRepairedPowerTool(baretoolNumber);
    return [...tools, { ...device, ...masterData, ...seen, isNfc: true, isRepaired, _status: {} }];
  }
  // Keep the stored name: it is that of the model, which the member may have chosen.
  const { toolName: _name, capabilities, ...told } = device;
  return tools.map((tool) =>
    tool.id === id
      ? {
          ...withCapabilities(tool, capabilities),
          ...told,
          ...seen,
          toolAlerts: endAlerts(tool.toolAlerts),
          isRefreshBubbleShow: false,
          serviceRecords: mergeServiceRecords(tool.serviceRecords, device.serviceRecords),
        }
      : tool,
  );
}

export const nfcDevicesReducer = reducerOf<Tools>({
  "nfc/TOOL_READ_SUCCESSFUL": withTapped,
  "nfc/TOOL_WRITE_SUCCESSFUL": withTapped,
});

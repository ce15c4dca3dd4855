import {
  getToolMasterDataByEloAndBareTool,
  getToolSelections,
  isRepairedPowerTool,
  type ToolMasterData,
} from "../../catalogue/toolMasterData";
import { isSupportedPowerTool } from "../../host/supportedTools";
import { nfcDevicesReducer } from "../nfc/nfcDevicesReducer";
import { sliceReducer } from "../reducers";
import type { ConnectivityState, ModuleAction } from "../rootState";
import { withoutLink, withReported, withStatus } from "../tool/changes";
import { deviceReducer } from "../tool/deviceReducer";
import type { DeviceRecord, PowerToolData } from "../tool/record";
import { reduceEachTool } from "./eachTool";

type Tools = ConnectivityState["devices"];

/** The catalogue's data for the model of a new tool, which keeps the name that it advertises. */
function masterDataOf({ eloNumber, baretoolNumber }: PowerToolData): Partial<DeviceRecord> {
  const withoutName = ({ toolName: _name, ...data }: Partial<ToolMasterData> = {}) => data;
  if (baretoolNumber)
    return withoutName(getToolMasterDataByEloAndBareTool(eloNumber, baretoolNumber));
  const toolSelections = getToolSelections(eloNumber);
  const [first, ...others] = toolSelections;
  return {
    ...(others.length === 0
      ? withoutName(first)
      : { image: first?.image, thumbImage: first?.thumbImage }),
    _status: { toolSelections },
  };
}

function withReport(tools: Tools, report: PowerToolData): Tools {
  if (!isSupportedPowerTool(report.eloNumber, report.baretoolNumber)) return tools;
  const lastScannedDate = Date.now();
  const at = tools.findIndex(({ id }) => id === report.id);
  const known = tools[at];
  if (!known) {
    const isRepaired = isRepairedPowerTool(report.baretoolNumber);
    return [...tools, { ...report, ...masterDataOf(report), isRepaired, lastScannedDate }];
  }
  // A scan report has few capabilities, and must not replace those that were read over a connection.
  const { capabilities: _few, ...seen } = report;
  const seenAgain = [...tools];
  seenAgain[at] = { ...withReported(known, seen), lastScannedDate };
  return seenAgain;
}

/** Removes new tools that are no longer seen, and marks the member's own as out of range. */
function sweep(tools: Tools, timeout: number): Tools {
  const now = Date.now();
  // Either way, since the clock can be set back.
  const isGone = ({ lastScannedDate }: DeviceRecord) =>
    Math.abs(now - (lastScannedDate ?? 0)) > timeout;
  return tools
    .filter(
      (tool) =>
        !isGone(tool) ||
        tool.lastSeenDate ||
        tool._status?.connecting ||
        tool._status?.resolvingRepaired,
    )
    .map((tool) =>
      isGone(tool) && tool.lastScannedDate && !tool.connected
        ? { ...tool, lastScannedDate: null }
        : tool,
    );
}

const reduceEach = reduceEachTool(deviceReducer);

const reduceList = sliceReducer<Tools>([], {
  INIT_CONNECTIVITY: (tools) => tools.map(withoutLink),
  SCAN_DEVICES_FOUND_DEVICE: (tools, { device }) => withReport(tools, device),
  SCAN_DEVICES_CLEAR_NO_SEE_DEVICE_PERFORM: (tools, { timeout }) => sweep(tools, timeout),
  REMOVE_DEVICE: (tools, { device }) => tools.filter(({ id }) => id !== device.id),
  LOST_TOOLS_SEEN: (tools) =>
    tools.map((tool) => (tool._status?.isLost ? withStatus(tool, { isLost: undefined }) : tool)),
  DEVICE_GEOLOCATION_UPDATE: (tools, { geolocation }) =>
    tools.map((tool) => (tool.connected ? { ...tool, geolocation } : tool)),
});

export const devicesReducer = (tools: Tools = [], action: ModuleAction): Tools =>
  reduceList(nfcDevicesReducer(reduceEach(tools, action), action), action);

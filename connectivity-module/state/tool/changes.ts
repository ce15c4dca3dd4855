import type { Capabilities } from "./capabilities";
import type { DeviceRecord, DeviceStatus, PowerToolData } from "./record";

/** Changes to a tool's record that several reducers share. */
export const withStatus = (tool: DeviceRecord, status: DeviceStatus): DeviceRecord => ({
  ...tool,
  _status: { ...tool._status, ...status },
});

/**
 * Takes over what a tool reports. A repaired tool only reports the name of its family, which must not replace the model
 * that the member has chosen.
 */
export const withReported = (
  tool: DeviceRecord,
  reported: Omit<PowerToolData, "capabilities">,
): DeviceRecord => ({
  ...tool,
  ...reported,
  toolName: reported.baretoolNumber ? reported.toolName : tool.toolName,
});

export const withCapabilities = (tool: DeviceRecord, capabilities: Capabilities): DeviceRecord => ({
  ...tool,
  capabilities: { ...tool.capabilities, ...capabilities },
});

export const withoutLink = (tool: DeviceRecord): DeviceRecord => ({
  ...tool,
  connected: false,
  isConnectedToMobileClient: false,
  // Keep the models that a repaired tool can be: they are only looked up when a scan first finds the tool.
  _status: tool._status?.toolSelections ? { toolSelections: tool._status.toolSelections } : {},
});

/** The status after a read or a write, whether it succeeded or failed. */
export const afterTransfer: DeviceStatus = {
  readingCapabilities: false,
  writingCapabilities: false,
  writingCountdown: 0,
};

export const countDown = (seconds = 0): number => Math.max(0, seconds - 1);

import type { Capabilities } from "./capabilities";
import type { DeviceRecord, DeviceStatus, PowerToolData } from "./record";

/** Changes that several subjects make to the record of a tool. */
export const withStatus = (tool: DeviceRecord, status: DeviceStatus): DeviceRecord => ({
  ...tool,
  _status: { ...tool._status, ...status },
});

/** What a tool tells of itself. After a repair its name is that of the family alone, and must not hide the chosen model. */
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

/** A read or a write has ended, well or not. */
export const afterTransfer: DeviceStatus = {
  readingCapabilities: false,
  writingCapabilities: false,
  writingCountdown: 0,
};

/** One second less. */
export const countDown = (seconds = 0): number => Math.max(0, seconds - 1);

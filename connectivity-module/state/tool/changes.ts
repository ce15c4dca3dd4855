import type { Capabilities } from "./capabilities";
import type { DeviceRecord, DeviceStatus } from "./record";

/** Changes that several subjects make to the record of a tool. */
export const withStatus = (tool: DeviceRecord, status: DeviceStatus): DeviceRecord => ({
  ...tool,
  _status: { ...tool._status, ...status },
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

import type { CapabilityName } from "./capabilities";
import type { BleState, ToolRecord } from "./tools";

/** A tool seen nearby. `toTool` returns a plain record of it. */
export interface DiscoveredTool extends ToolRecord {
  toTool(): ToolRecord;
}

/** Events of the Bluetooth library with what each carries. */
export interface SDKEvents {
  TOOL_DISCOVERED: [tool: DiscoveredTool];
  DISCOVERY_ERROR: [error: unknown];
  CAPABILITIES_UPDATED: [tool: ToolRecord, changed: CapabilityName[]];
  TOOL_DISCONNECTED: [tool: ToolRecord];
  BLE_STATE_CHANGED: [state: BleState];
  DEVICE_DISCOVERED: [];
  FOTA_FAILURE: [error: unknown];
}

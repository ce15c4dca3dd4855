import { onTestFinished, vi } from "vitest";

import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { makePtBleManager } from "#/connectivity-module/sdk/bluetoothTools";
import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import { BluetoothTools } from "#/stand-in/tools";

import { during } from "../during";

/** A phone with the library in it, and the tools of the desk around it. */
export function desk() {
  vi.useFakeTimers();
  // Most of what is tried here goes wrong on purpose.
  setLogLevel(LogLevel.Off);
  onTestFinished(() => void vi.useRealTimers());
  const tools = new BluetoothTools();
  const manager = makePtBleManager(() => tools.central);
  const told: Array<[event: string, tool: string, names?: CapabilityName[]]> = [];
  manager.eventEmitter.on("CAPABILITIES_UPDATED", (tool, names) =>
    told.push(["updated", tool.id, names]),
  );
  manager.eventEmitter.on("TOOL_DISCONNECTED", (tool) => told.push(["disconnected", tool.id]));
  return { tools, manager, told, during };
}

import { onTestFinished, vi } from "vitest";

import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { makePtBleManager } from "#/connectivity-module/sdk/bluetoothTools";
import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import { BluetoothTools } from "#/stand-in/tools";

import { during } from "../during";

/** A phone that runs the library, surrounded by the tools of the desk. */
export function desk() {
  vi.useFakeTimers();
  // Most of these tests provoke failures, which would flood the log.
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

import type { SDKEventEmitter } from "../link/sdkEventEmitter";
import type { PowerTool } from "./powerTool";

/** The connected tools. A tool is removed when its link is lost. */
export class ToolStore {
  private readonly tools = new Map<string, PowerTool>();

  constructor(eventEmitter: SDKEventEmitter) {
    eventEmitter.on("TOOL_DISCONNECTED", (tool) => this.remove(tool));
  }

  get(tool: { id: string }): PowerTool | undefined {
    return this.tools.get(tool.id);
  }

  set(tool: PowerTool): void {
    this.tools.set(tool.id, tool);
  }

  remove(tool: { id: string }): void {
    this.tools.delete(tool.id);
  }
}

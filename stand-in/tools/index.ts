import { toolPlans } from "./toolPlans";
import type { DeskTool } from "./toolsAtRest";
import { VirtualRadio } from "./virtualRadio";
import { VirtualTool, type Fault, type ToolEvent, type ToolState } from "./virtualTool";
import { WireLog } from "./wireLog";

export type { Fault, ToolEvent, ToolState };
export { NfcTools } from "./nfcTools";
export { ptBleManager } from "../../connectivity-module/sdk/bluetoothTools";

/** The Bluetooth tools on the desk, and what a person or a fault does to them. */
export class BluetoothTools {
  /** To be plugged in where the phone's own Bluetooth would be. */
  readonly central = new VirtualRadio();
  /** Every frame in hex, with its meaning. */
  readonly wire = new WireLog();
  private isOn = true;
  private isAllowed = true;
  private readonly byId = new Map(
    toolPlans.map((plan) => [plan.id, new VirtualTool(plan, this.wire)]),
  );

  constructor() {
    for (const tool of this.byId.values()) this.central.add(tool);
  }

  tools(): DeskTool[] {
    return toolPlans.map(({ id, name, picture }) => {
      const { state, records } = this.get(id);
      return { id, name, picture, link: "bluetooth", state, settings: records.list() };
    });
  }

  wake(id: string): void {
    this.get(id).wake();
  }

  press(id: string): void {
    this.get(id).press();
  }

  drop(id: string): void {
    this.get(id).drop();
  }

  send(id: string, event: ToolEvent): void {
    this.get(id).send(event);
  }

  fail(id: string, how: Fault): void {
    this.get(id).fail(how);
  }

  /** What the tool's module has received of new firmware. */
  firmwareOf(id: string): readonly number[] {
    return this.get(id).firmware.received;
  }

  /** The phone's own Bluetooth switch. */
  radio(isOn: boolean): void {
    this.isOn = isOn;
    this.tellRadio();
  }

  /** Whether the phone's owner lets the app use Bluetooth. */
  allow(isAllowed: boolean): void {
    this.isAllowed = isAllowed;
    this.tellRadio();
  }

  private tellRadio(): void {
    if (!this.isAllowed) this.central.switch("Unauthorized");
    else this.central.switch(this.isOn ? "PoweredOn" : "PoweredOff");
  }

  private get(id: string): VirtualTool {
    const tool = this.byId.get(id);
    if (!tool) throw new Error(`There is no tool "${id}" on the desk.`);
    return tool;
  }
}

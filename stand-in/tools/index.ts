import type { RecordName } from "./factoryRecords";
import { crowdPlans, toolPlans } from "./toolPlans";
import { type DeskTool, toolsAtRest } from "./toolsAtRest";
import { VirtualRadio } from "./virtualRadio";
import {
  VirtualTool,
  type Fault,
  type ToolEvent,
  type ToolMemory,
  type ToolState,
} from "./virtualTool";
import { WireLog } from "./wireLog";

export type { Fault, ToolEvent, ToolState };
export { NfcTools, type NfcToolMemories } from "./nfcTools";
export { ptBleManager } from "#/connectivity-module/sdk/bluetoothTools";

export type ToolMemories = Readonly<Record<string, ToolMemory>>;

/** The Bluetooth tools on the desk, and what a person or a fault does to them. */
export class BluetoothTools {
  /** To be plugged in where the phone's own Bluetooth would be. */
  readonly central = new VirtualRadio();
  /** Every frame in hex, with its meaning. */
  readonly wire = new WireLog();
  private isOn = true;
  private isAllowed = true;
  private readonly byId: ReadonlyMap<string, VirtualTool>;

  /** `memories`: what `memories()` has told of tools that were here before. */
  constructor(memories: ToolMemories = {}) {
    this.byId = new Map(
      toolPlans.map((plan) => [plan.id, new VirtualTool(plan, this.wire, memories[plan.id])]),
    );
    for (const tool of this.byId.values()) this.central.add(tool);
  }

  tools(): DeskTool[] {
    return toolsAtRest.map((atRest) => {
      const { state, settings } = this.get(atRest.id);
      return { ...atRest, state, settings };
    });
  }

  memories(): ToolMemories {
    return Object.fromEntries([...this.byId].map(([id, { memory }]) => [id, memory]));
  }

  /** Many more tools around the phone, each of which calls ten times a second. */
  crowd(count: number): void {
    this.central.advertisingIntervalMs = 100;
    for (const plan of crowdPlans(count)) {
      const tool = new VirtualTool(plan, this.wire);
      tool.wake();
      this.central.add(tool);
    }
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

  /** `message`: the request whose answer fails, by its name in `wire`. In the absence of one it is the next. */
  fail(id: string, how: Fault, message?: RecordName): void {
    this.get(id).fail(how, message);
  }

  /** The running scan fails, else the next one does. */
  failScan(): void {
    this.central.failScan();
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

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

/** The Bluetooth tools on the desk, and everything that a person or a fault can do to them. */
export class BluetoothTools {
  /** Replaces the phone's own Bluetooth. */
  readonly central = new VirtualRadio();
  /** Every frame in hex, with an explanation. */
  readonly wire = new WireLog();
  private isOn = true;
  private isAllowed = true;
  private readonly byId: ReadonlyMap<string, VirtualTool>;

  /** `memories`: the result of an earlier `memories()`, to continue with the same tools. */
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

  /** Adds many tools around the phone, each of which advertises ten times a second. */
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

  /**
   * `message`: the request whose answer fails, by its name in `wire`; by default the next one. `times`: how many answers to
   * it, one by default; 0 ends the fault.
   */
  fail(id: string, how: Fault, message?: RecordName, times?: number): void {
    this.get(id).fail(how, message, times);
  }

  /** Makes the current scan fail, or else the next one. */
  failScan(): void {
    this.central.failScan();
  }

  /** The part of a firmware update that the tool's module has received. */
  firmwareOf(id: string): readonly number[] {
    return this.get(id).firmware.received;
  }

  /** Turns the phone's Bluetooth on or off. */
  radio(isOn: boolean): void {
    this.isOn = isOn;
    this.tellRadio();
  }

  /** Grants or denies the app the permission for Bluetooth. */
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

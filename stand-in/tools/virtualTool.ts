import { CoMoModule } from "#/connectivity-module/link/coMoModule";
import { AdvertisedModuleVariant } from "#/connectivity-module/sdk/discovery/manufacturerData";
import {
  fotaCharacteristics,
  fotaService,
} from "#/connectivity-module/sdk/firmware/moduleFirmware";
import { PTID } from "#/connectivity-module/vocabulary/toolIdentity";
import type { BleCharacteristic } from "#/platform/bluetooth/contract";

import type { RecordName } from "./factoryRecords";
import {
  type AnswerFault,
  type ElectronicsMemory,
  ToolElectronics,
  type ToolNews,
} from "./toolElectronics";
import type { ToolPlan } from "./toolPlans";
import { VirtualFirmware } from "./virtualFirmware";
import type { VirtualDevice, VirtualLink } from "./virtualRadio";
import type { WireLog } from "./wireLog";

/** "off": out of reach. "taken": connected to another phone. */
export type ToolState = "asleep" | "awake" | "connected" | "off" | "taken";

/** "off": the tool is out of reach until it is woken. All others affect its next answer. */
export type Fault = AnswerFault | "off";

export type ToolEvent = ToolNews | { heldByOther: boolean };

/** What a tool remembers between connections. */
export interface ToolMemory extends ElectronicsMemory {
  power: "asleep" | "awake" | "off";
  isTaken: boolean;
}

/** The signal strength varies all the time. */
const wavering = [0, -2, 1, 3, -1, -3, 2];
const channel = CoMoModule.COMO2.characteristicId.as128bit();

/** A second-generation tool as a phone sees it: advertisements first, then frames. */
export class VirtualTool implements VirtualDevice {
  readonly id: string;
  readonly name: string;
  readonly services: Record<string, BleCharacteristic[]> = {
    [CoMoModule.COMO2.serviceId.as128bit()]: [
      { uuid: channel, isWritableWithResponse: true, isWritableWithoutResponse: false },
    ],
    [fotaService.as128bit()]: Object.values(fotaCharacteristics).map((characteristic) => ({
      uuid: characteristic.as128bit(),
      isWritableWithResponse: true,
      isWritableWithoutResponse: false,
    })),
  };
  readonly firmware = new VirtualFirmware((characteristic, packet) =>
    this.link?.notify(characteristic, packet),
  );
  private readonly electronics: ToolElectronics;
  private power: ToolMemory["power"];
  private isTaken: boolean;
  private link: VirtualLink | undefined;
  private reports = 0;

  constructor(
    private readonly plan: ToolPlan,
    wire: WireLog,
    memory?: ToolMemory,
  ) {
    this.id = plan.id;
    this.name = plan.name;
    this.electronics = new ToolElectronics(plan, wire, memory);
    this.power = memory?.power ?? "asleep";
    this.isTaken = memory?.isTaken ?? false;
  }

  /** To create the same tool again later. */
  get memory(): ToolMemory {
    return { power: this.power, isTaken: this.isTaken, ...this.electronics.memory };
  }

  get settings() {
    return this.electronics.records.list();
  }

  // What a person does with the tool

  get state(): ToolState {
    if (this.link) return "connected";
    return this.power !== "off" && this.isTaken ? "taken" : this.power;
  }

  wake(): void {
    this.power = "awake";
    this.electronics.wake();
  }

  press(): void {
    this.wake();
    this.electronics.press();
  }

  drop(): void {
    this.link?.drop();
  }

  /** `message`: the request that the fault waits for, by its name in the wire log. */
  fail(how: Fault, message?: RecordName, times?: number): void {
    if (how === "off") {
      this.power = "off";
      this.drop();
    } else this.electronics.fail(how, message, times);
  }

  send(event: ToolEvent): void {
    if (typeof event === "object" && "heldByOther" in event) {
      this.isTaken = event.heldByOther;
      if (this.isTaken) this.drop();
    } else this.electronics.send(event);
  }

  // Radio

  get rssi(): number {
    return this.plan.rssi + (wavering[this.reports % wavering.length] ?? 0);
  }

  advertise() {
    if (this.power === "off") return undefined;
    this.reports++;
    const { identity, isMainsPowered, isCoinCellLow, isFastAsleep } = this.plan;
    const isAwake = this.power === "awake";
    const state =
      (isMainsPowered ? 0 : 0x01) |
      (isAwake ? 0x02 : 0) |
      (isFastAsleep && !isAwake ? 0 : 0x04) |
      (this.link || this.isTaken ? 0x10 : 0);
    return {
      serviceUUIDs: [CoMoModule.COMO2.serviceId.as128bit()],
      manufacturerData: Uint8Array.from([
        0xa6,
        0x02,
        AdvertisedModuleVariant.Umbrin,
        this.electronics.batteryLevel | (isCoinCellLow ? 0x80 : 0),
        state,
        ...PTID.encode(identity),
      ]),
    };
  }

  answersConnection(): boolean {
    if (this.isTaken || this.power === "off") return false;
    return this.power === "awake" || !this.plan.isFastAsleep;
  }

  connected(link: VirtualLink): void {
    this.link = link;
    this.electronics.connected({
      packetLength: link.packetLength,
      send: (packet) => link.notify(channel, packet),
      drop: () => link.drop(),
    });
  }

  subscribed(characteristic: string): void {
    if (characteristic !== channel) return;
    if (this.power === "awake") this.electronics.greet();
    else {
      // The connection has woken the module, which now starts the tool. That drops the connection once.
      this.wake();
      this.drop();
    }
  }

  disconnected(): void {
    this.link = undefined;
    this.electronics.disconnected();
  }

  written(characteristic: string, packet: Uint8Array): void {
    if (characteristic === channel) this.electronics.take(packet);
    else this.firmware.written(characteristic, packet);
  }
}

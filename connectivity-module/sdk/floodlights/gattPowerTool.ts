import { BleUUID } from "../../link/bleUUID";
import type { DataProcessQueue } from "../../link/dataProcessQueue";
import { Logger } from "../../link/logger";
import type { Peripheral } from "../../link/peripheral";
import { HandlerType, ResponseDataHandler } from "../../link/responseDataHandler";
import type { CapabilityName } from "../../vocabulary/capabilities";
import { NotConnected, PTBleSdkError, UnsupportedCapabilityError } from "../../vocabulary/errors";
import {
  BusProtocol,
  CapabilityMap,
  type CapabilityValue,
  type ToolDescriptor,
} from "../../vocabulary/tools";
import { CoMoPowerTool } from "../coMoPowerTool";
import type { ManufacturerData } from "../discovery/manufacturerData";

export const floodlightCharacteristic = new BleUUID("30304c0d-511c-4e43-b7ff-09da37455430");

/**
 * A frame: kind · index of the capability in this list · its value as JSON text, at most 18 characters. New
 * capabilities go to the end, so that the others keep their index.
 */
const places: CapabilityName[] = [
  "BATTERY_LEVEL",
  "TOOL_ACCESS_TOKEN_ADD",
  "TOOL_ACCESS_TOKEN_VALIDATE",
  "TOOL_ACCESS_TOKEN_VALIDATION_STATUS",
  "TOOL_RESTORE_FACTORY_SETTING",
  "TOOL_PIN",
  "TOOL_PIN_CHANGE",
  "TOOL_WORKLIGHT_ON",
  "TOOL_WORKLIGHT_BRIGHTNESS",
  "TOOL_WORKLIGHT_TIMER_DELAY",
  "TOOL_WORKLIGHT_TIMER_DURATION",
  "TOOL_WORKLIGHT_TIMER_MODE",
];

enum Kind {
  Read = 0,
  Write = 1,
  Value = 2,
  Refusal = 3,
}

const reading = new HandlerType("Read", true, true, true);
const writing = new HandlerType("Write", true, true);

/** A floodlight. It has no bus behind its module: each frame carries the value of one capability. */
export class GattPowerTool extends CoMoPowerTool {
  constructor(
    device: Peripheral,
    advertised: ManufacturerData,
    descriptor: ToolDescriptor,
    service: BleUUID,
  ) {
    const {
      toolId,
      batteryLevel,
      coinCellStatus,
      isEloAwake,
      toolLockInfo,
      isAppConnected,
      bleModuleName,
    } = advertised;
    super(
      device,
      {
        eloPartNumber: descriptor.eloPartNumber,
        bareToolNumber: toolId,
        productName: descriptor.productName,
        category: descriptor.category,
        additionalInfo: {
          batteryLevel,
          busProtocol: BusProtocol.GATT,
          coinCellStatus,
          isEloAwake,
          isLocked: toolLockInfo,
          isAppConnected,
          bleModuleName,
          // Floodlights advertise no identity, so the app knows them by their address.
          ptId: advertised.macAddress,
        },
      },
      new CapabilityMap(descriptor.capabilities.map((capability) => [capability.name, capability])),
      {
        serviceId: service,
        characteristicId: floodlightCharacteristic,
        protocol: BusProtocol.GATT,
      },
    );
  }

  async readCapability(name: CapabilityName): Promise<void> {
    await this.exchange(Kind.Read, name, "readable");
  }

  async writeCapability(name: CapabilityName, value: CapabilityValue): Promise<void> {
    await this.exchange(Kind.Write, name, "writeable", value);
  }

  /** Stores every value that the light sends: answers, and changes made at the light, such as a new PIN. */
  protected registerEvents(queue: DataProcessQueue): void {
    queue.byteMessageDevice.rx((frame) => {
      const name = places[frame[1] ?? -1];
      if (frame[0] !== Kind.Value || !name || !this.capabilities.has(name)) return;
      try {
        this.updateValues([[name, valueOf(frame)]]);
      } catch (error) {
        Logger.warn(`${this.id} told an unreadable value of ${name}`, error);
        return;
      }
      this.eventEmitter?.emit("CAPABILITIES_UPDATED", this.toTool(), [name]);
    });
  }

  /** Sends a request and waits for the answer. The listener of `registerEvents` stores the value in it. */
  private async exchange(
    kind: Kind,
    name: CapabilityName,
    needed: "readable" | "writeable",
    value?: CapabilityValue,
  ): Promise<void> {
    if (!this.capabilities.get(name)?.[needed]) throw new UnsupportedCapabilityError(name, this.id);
    const queue = this.dataProcessQueue;
    if (!queue) throw new NotConnected();
    const text = value === undefined ? "" : JSON.stringify(value);
    const request = Uint8Array.of(
      kind,
      places.indexOf(name),
      ...Array.from(text, (letter) => letter.charCodeAt(0)),
    );
    await new Promise<void>((resolve, reject) => {
      const answered = (frame: Uint8Array) => {
        if (frame[0] === Kind.Refusal) reject(new PTBleSdkError(`The light refused ${name}`));
        else resolve();
      };
      const accepts = (frame: Uint8Array) =>
        frame[1] === request[1] && (frame[0] ?? 0) >= Kind.Value;
      const type = kind === Kind.Read ? reading : writing;
      queue
        .register(new ResponseDataHandler(type, accepts, answered, reject, request))
        .catch(reject);
    });
  }
}

function valueOf(frame: Uint8Array): CapabilityValue {
  const value: unknown = JSON.parse(String.fromCharCode(...frame.subarray(2)));
  if (typeof value === "number" || typeof value === "boolean" || typeof value === "string")
    return value;
  throw new PTBleSdkError("A light tells numbers, texts and switches only");
}

import type { CoMoModuleEntry } from "../../link/coMoModule";
import type { DataProcessQueue } from "../../link/dataProcessQueue";
import { Logger } from "../../link/logger";
import type { Peripheral } from "../../link/peripheral";
import { HandlerType, ResponseDataHandler } from "../../link/responseDataHandler";
import type { SDKEventEmitter } from "../../link/sdkEventEmitter";
import type { CapabilityName } from "../../vocabulary/capabilities";
import { NotConnected, UnsupportedCapabilityError } from "../../vocabulary/errors";
import { CapabilityMap, type CapabilityValue, type ToolDescriptor } from "../../vocabulary/tools";
import { CoMoPowerTool } from "../coMoPowerTool";
import type { ManufacturerData } from "../discovery/manufacturerData";
import type { Values } from "./ptBusCommands";
import { decode, encodeRead, encodeWrite, isSameObject } from "./ptBusFrame";

const reading = new HandlerType("Read", true, true, true);
const writing = new HandlerType("Write", true, true);

/** A tool with one value, or a few, in each data object on its bus. */
export class CoMo1PowerTool extends CoMoPowerTool {
  constructor(
    device: Peripheral,
    advertised: ManufacturerData,
    descriptor: ToolDescriptor,
    module: CoMoModuleEntry,
  ) {
    const {
      batteryLevel,
      busProtocol,
      coinCellStatus,
      isEloAwake,
      toolLockInfo,
      isAppConnected,
      bleModuleName,
    } = advertised;
    super(
      device,
      {
        eloPartNumber: advertised.eloPartNumber ?? descriptor.eloPartNumber,
        bareToolNumber: advertised.bareToolNumber,
        productName: descriptor.productName,
        category: descriptor.category,
        additionalInfo: {
          batteryLevel,
          busProtocol,
          coinCellStatus,
          isEloAwake,
          isLocked: toolLockInfo,
          isAppConnected,
          bleModuleName,
        },
      },
      new CapabilityMap(descriptor.capabilities.map((capability) => [capability.name, capability])),
      module,
    );
  }

  /** Ignores the caller's timeout. These tools are awake when they advertise, so the default is enough. */
  override async connect(eventEmitter: SDKEventEmitter): Promise<void> {
    await super.connect(eventEmitter);
    try {
      const read = await this.fetchCapability("TOOL_SERIAL_NUMBER");
      this.additionalInfo = {
        ...this.additionalInfo,
        serialNumber: read.get("TOOL_SERIAL_NUMBER") as string,
        manufacturingDate: read.get("TOOL_MANUFACTURING_DATE") as Date | undefined,
      };
    } catch (error) {
      // What was advertised is enough to work with the tool.
      Logger.error(`Error: ${this.id} - no serial number`, error);
    }
    this.fetchCapability("TOOL_STATUS").catch((error: Error) =>
      Logger.debug(`No status yet: ${error.message}`),
    );
  }

  async readCapability(name: CapabilityName): Promise<void> {
    this.refuseMissing(name);
    this.updateValues(await this.fetchCapability(name));
  }

  async writeCapability(name: CapabilityName, value: CapabilityValue): Promise<void> {
    this.refuseMissing(name);
    this.updateValues(await this.fetchCapability(name, value));
  }

  protected registerEvents(queue: DataProcessQueue): void {
    queue.byteMessageDevice.rx((frame) => {
      let values: Values;
      try {
        values = decode(frame);
      } catch {
        // The bus also carries frames that the app does not know.
        return;
      }
      const names = [...values.keys()].filter((name) => this.capabilities.has(name));
      if (names.length > 0) void this.tell(values, names);
    });
  }

  private async tell(values: Values, names: CapabilityName[]): Promise<void> {
    this.updateValues(values);
    await this.refreshRssi().catch((error: Error) =>
      Logger.debug(`No signal strength: ${error.message}`),
    );
    this.eventEmitter?.emit("CAPABILITIES_UPDATED", this.toTool(), names);
    Logger.debug(`Broadcast from Device: ${names.join()}`);
  }

  private refuseMissing(name: CapabilityName): void {
    if (!this.capabilities.has(name)) throw new UnsupportedCapabilityError(name, this.id);
  }

  /** Sends one frame and waits for the answer, which may hold more values than the one asked for. */
  private async fetchCapability(name: CapabilityName, value?: CapabilityValue): Promise<Values> {
    const queue = this.dataProcessQueue;
    if (!queue) throw new NotConnected();
    const isDrillLight = name === "TOOL_WORKLIGHT_AFTERGLOW_DURATION" && this.category === "DRILL";
    const asked = isDrillLight ? "TOOL_WORKLIGHT_DRILL_DRIVER_AFTERGLOW_DURATION" : name;
    const [type, request] =
      value === undefined
        ? [reading, encodeRead(asked)]
        : [writing, encodeWrite(asked, value, this.capabilities)];
    return new Promise((resolve, reject) => {
      const accepts = (frame: Uint8Array) => {
        try {
          return decode(frame).has(name);
        } catch {
          // An unreadable answer still ends its request. Other unreadable frames are ignored.
          return isSameObject(request, frame);
        }
      };
      const answered = (frame: Uint8Array) => resolve(decode(frame));
      queue
        .register(new ResponseDataHandler(type, accepts, answered, reject, request))
        .catch(reject);
    });
  }
}

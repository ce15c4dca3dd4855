import { radioErrorCodes, type Subscription } from "#/platform/bluetooth/contract";

import { ByteMessageDevice } from "../link/byteMessageDevice";
import type { CoMoModuleEntry } from "../link/coMoModule";
import { DataProcessQueue } from "../link/dataProcessQueue";
import type { FrameLength } from "../link/frameAssembler";
import { Logger } from "../link/logger";
import type { Characteristic, Peripheral } from "../link/peripheral";
import type { SDKEventEmitter } from "../link/sdkEventEmitter";
import type { CapabilityName } from "../vocabulary/capabilities";
import {
  ConnectionFailed,
  NotAuthorized,
  PTBleSdkError,
  PTBleSdkTimeout,
} from "../vocabulary/errors";
import type { ConnectionOptions, ToolCapability } from "../vocabulary/tools";
import { PowerTool, type ToolFacts } from "./powerTool";

const connectTimeoutMs = 5000;

/** A tool that exchanges frames with the phone through a connectivity module. */
export abstract class CoMoPowerTool extends PowerTool {
  /** Set only while the byte channel is open. */
  protected dataProcessQueue: DataProcessQueue | undefined;
  protected eventEmitter: SDKEventEmitter | undefined;
  private lossWatch: Subscription | undefined;

  constructor(
    device: Peripheral,
    facts: ToolFacts,
    capabilities: ReadonlyMap<CapabilityName, ToolCapability>,
    protected readonly comoVersion: CoMoModuleEntry,
    /** Not needed if every packet is a whole frame. */
    private readonly frameLength?: FrameLength,
  ) {
    super(device, facts, capabilities);
  }

  protected abstract registerEvents(queue: DataProcessQueue): void;

  async connect(eventEmitter: SDKEventEmitter, options: ConnectionOptions = {}): Promise<void> {
    Logger.debug(`Connecting to: ${this.id}`);
    this.lossWatch?.remove();
    try {
      const queue = await this.doConnect(options);
      this.eventEmitter = eventEmitter;
      this.toolDidConnect(queue);
      queue.dropUnclaimed();
    } catch (error) {
      await this.releaseLink();
      throw connectFailure(this.id, error);
    }
  }

  async disconnect(): Promise<void> {
    await this.device.closeLink();
    this.closeByteMessageDevice();
  }

  async isConnected(): Promise<boolean> {
    return (await this.device.isConnected()) && this.dataProcessQueue !== undefined;
  }

  /** Opens link, channel and queue. */
  protected async doConnect(options: ConnectionOptions): Promise<DataProcessQueue> {
    const timeout = options.timeout ?? connectTimeoutMs;
    await this.device.connect({ ...options, timeout });
    await this.refreshRssi();
    Logger.debug(`Discover services of: ${this.id}`);
    await this.device.discoverAllServicesAndCharacteristics();
    const channel = ByteMessageDevice.create(await this.getDataCharacteristic(), this.frameLength);
    this.dataProcessQueue = DataProcessQueue.create(channel);
    return this.dataProcessQueue;
  }

  private async getDataCharacteristic(): Promise<Characteristic> {
    Logger.info(`Creating ByteMessageDevice for: ${this.id}`);
    const { serviceId, characteristicId } = this.comoVersion;
    const found = (await this.device.characteristicsOf(serviceId.as128bit())).find(
      ({ uuid, isWriteable }) => uuid === characteristicId.as128bit() && isWriteable,
    );
    if (!found) throw new PTBleSdkError("Characteristic of CoMoModule not found.");
    return found;
  }

  protected toolDidConnect(queue: DataProcessQueue): void {
    this.registerEvents(queue);
    this.lossWatch = this.device.onDisconnected((error) => {
      // Remove this listener, or it would report the next loss a second time.
      this.lossWatch?.remove();
      Logger.info(`Tool "${this.id}" has been disconnected, cause: ${error?.message}`);
      this.eventEmitter?.emit("TOOL_DISCONNECTED", this.toTool());
      this.closeByteMessageDevice();
    });
  }

  protected closeByteMessageDevice(): void {
    const queue = this.dataProcessQueue;
    this.dataProcessQueue = undefined;
    queue?.byteMessageDevice.close();
    queue?.reset();
  }

  /** Closes the link after a failed try. Otherwise the tool would seem to be in use by another phone. */
  protected async releaseLink(): Promise<void> {
    this.closeByteMessageDevice();
    await this.device
      .closeLink()
      // The failure that led here is the one to report.
      .catch((error: Error) => Logger.warn(`The link to ${this.id} is not closed`, error));
  }
}

function connectFailure(toolId: string, error: unknown): PTBleSdkError {
  const { errorCode } = error as { errorCode?: number };
  if (error instanceof PTBleSdkTimeout || errorCode === radioErrorCodes.operationTimedOut) {
    return new PTBleSdkTimeout("Timeout for connect operation", error);
  }
  if (error instanceof NotAuthorized || errorCode === radioErrorCodes.unauthorized) {
    return new NotAuthorized("Connect operation not authorized", error);
  }
  return new ConnectionFailed(toolId, error);
}

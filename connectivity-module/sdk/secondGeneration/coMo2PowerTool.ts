import { locale } from "#/platform/locale";

import { CoMoModule } from "../../link/coMoModule";
import type { DataProcessQueue } from "../../link/dataProcessQueue";
import { toHex } from "../../link/hex";
import { getLogLevel, Logger, LogLevel } from "../../link/logger";
import type { Peripheral } from "../../link/peripheral";
import type { HandlerType, RequestOptions } from "../../link/responseDataHandler";
import { SerialQueue } from "../../link/serialQueue";
import { CapabilityProxy } from "../../messages/capabilityProxy";
import { CommandMaintenanceResetReminder, CommandReset } from "../../messages/commands";
import type { CoMo2DataCoder } from "../../messages/como2DataCoder";
import { FeatureNodeMcuDataLog } from "../../messages/dataLogs/featureNodeMcuDataLog";
import {
  ApplicationErrorCode,
  MissingRequiredCapabilityError,
  STSApplicationError,
  UnsupportedFeatureOperationError,
} from "../../messages/errors";
import {
  EventToolAlerts,
  EventToolComoFotaReady,
  EventToolInfo,
  EventToolSessionPermission,
} from "../../messages/events";
import { FeatureFactory, featureFromCapability } from "../../messages/featureFactory";
import {
  CommandFotaCheck,
  CommandFotaDownload,
  CommandFotaInstall,
  CommandFotaUpdateStart,
} from "../../messages/firmware";
import { frameLength } from "../../messages/frame";
import {
  CoMo2EventsResponseDataHandler,
  CoMo2HandlerType,
  CoMo2ResponseDataHandler,
} from "../../messages/handlers";
import { FeatureOstrel } from "../../messages/ostrel";
import { createCapability, type ToolMessage } from "../../messages/toolMessage";
import type { CapabilityName } from "../../vocabulary/capabilities";
import {
  FotaFailure,
  NotConnected,
  PTBleSdkError,
  PTBleSdkTimeout,
  UnsupportedCapabilityError,
  UnsupportedValueError,
} from "../../vocabulary/errors";
import { CommandType, MessageType } from "../../vocabulary/messageKinds";
import { sameValue } from "../../vocabulary/sameValue";
import {
  CapabilityMap,
  OperationPriority,
  type AdditionalInfo,
  type CapabilityValue,
  type ConnectionOptions,
  type OperationOptions,
  type ToolDescriptor,
} from "../../vocabulary/tools";
import { CoMoPowerTool } from "../coMoPowerTool";
import type { CoMo2ManufacturerData } from "../discovery/manufacturerData";
import { alpha3 } from "../firmware/countryCodes";
import type { FetchFirmwareFile, FetchFirmwareUpdate } from "../firmware/firmwareBackend";
import { ModuleFirmware } from "../firmware/moduleFirmware";
import { givenValues, type CapabilityValues } from "../powerTool";
import { settle } from "../settle";

const wakeUpTries = 4;
const shortestTryMs = 9000;
const usualMTU = 258;
const moduleIdentifier = "f2582a47-9ac0-4701-acfc-bf3294bb6cef";

/** The values that one message carries, at least one. */
type Values = [Value, ...Value[]];
type Value = [CapabilityName, CapabilityValue];

/** A tool whose messages carry several capabilities each. */
export class CoMo2PowerTool extends CoMoPowerTool {
  /** The last message with each capability. A message is stored under every capability that it includes. */
  private readonly dataCache: Map<CapabilityName, ToolMessage>;
  private readonly firmware: ModuleFirmware;
  private readonly writes = new Map<ToolMessage["messageId"], SerialQueue>();

  constructor(
    device: Peripheral,
    advertised: CoMo2ManufacturerData,
    descriptor: ToolDescriptor,
    private readonly coder: CoMo2DataCoder,
  ) {
    const definitions = new CapabilityMap(
      descriptor.capabilities.map((capability) => [capability.name, capability]),
    );
    const dataCache = new Map<CapabilityName, ToolMessage>();
    super(
      device,
      {
        eloPartNumber: advertised.ptId.eloPartNumber ?? descriptor.eloPartNumber,
        bareToolNumber: advertised.ptId.bareToolNumber,
        productName: descriptor.productName,
        category: descriptor.category,
        additionalInfo: getAdditionalInfo(advertised),
      },
      new CapabilityProxy(dataCache, definitions),
      CoMoModule.COMO2,
      frameLength,
    );
    this.dataCache = dataCache;
    this.firmware = new ModuleFirmware(device);
  }

  // Connecting

  /** Connecting wakes the tool's electronics, which may take several tries. */
  protected override async doConnect(options: ConnectionOptions): Promise<DataProcessQueue> {
    const timeout = Math.max(
      shortestTryMs,
      (options.timeout ?? wakeUpTries * shortestTryMs) / wakeUpTries,
    );
    const requestMTU = options.requestMTU ?? usualMTU;
    for (let tries = 0; tries < wakeUpTries; tries++) {
      try {
        const queue = await super.doConnect({ ...options, requestMTU, timeout });
        await this.unlessLost(this.handshake(queue));
        return queue;
      } catch (error) {
        Logger.warn(`${this.id} did not wake up`, error);
        await this.releaseLink();
      }
    }
    throw new PTBleSdkTimeout("Failed to wakeup the PowerTool, reached maximum number of tries.");
  }

  /** The tool asks who has connected. It goes back to sleep unless the phone answers that it is the app. */
  private handshake(queue: DataProcessQueue): Promise<void> {
    const introduction = new FeatureOstrel();
    return new Promise((resolve, reject) => {
      const handler = new CoMo2ResponseDataHandler(
        CoMo2HandlerType.allTypes[CommandType.Read],
        () => new FeatureOstrel(),
        (_asked, requestNumber) => {
          const answer = this.frame(
            CommandType.Read,
            MessageType.Response,
            introduction,
            requestNumber,
          );
          // Not through the queue, where the answer would have to wait its turn.
          queue.byteMessageDevice.tx(answer).then(resolve, reject);
        },
        (error) =>
          reject(
            new PTBleSdkTimeout("Failed to send handshake back to PowerTool, timeout.", error),
          ),
      );
      queue.register(handler).catch(reject);
    });
  }

  private async unlessLost<Result>(work: Promise<Result>): Promise<Result> {
    let lose: (reason: Error) => void;
    const lost = new Promise<never>((_resolve, reject) => (lose = reject));
    const subscription = this.device.onDisconnected(() => lose(new PTBleSdkError("disconnected")));
    try {
      return await Promise.race([work, lost]);
    } finally {
      subscription.remove();
    }
  }

  protected override toolDidConnect(queue: DataProcessQueue): void {
    super.toolDidConnect(queue);
    this.firmware
      .open(() => this.dataProcessQueue === queue)
      // The connection works without these channels. Only firmware updates need them.
      .catch((error: Error) =>
        Logger.error("Error: Failed to create byte message device for FOTA", error),
      );
  }

  protected override closeByteMessageDevice(): void {
    super.closeByteMessageDevice();
    this.firmware.close();
  }

  // Reading

  readCapability(name: CapabilityName, options?: OperationOptions): Promise<void> {
    return this.readCapabilities([name], options);
  }

  override async readCapabilities(
    names: CapabilityName[],
    options: OperationOptions = {},
  ): Promise<void> {
    this.refuseMissing(names, "readable");
    const messages = withoutRepeats(
      names.map((name) => featureFromCapability(this.dataCache, name)),
    );
    const reads = messages.map((message) =>
      message instanceof FeatureNodeMcuDataLog
        ? this.readDataLog(message, options)
        : this.readFeature(message, options),
    );
    await settle(reads, options);
  }

  private async readFeature(message: ToolMessage, options: OperationOptions): Promise<void> {
    await this.updateCache(await this.request(CommandType.Read, message, options));
  }

  /** The tool answers at most two words of a log at a time. */
  private async readDataLog(log: FeatureNodeMcuDataLog, options: OperationOptions): Promise<void> {
    const parts = log.distributeForReading().map(async (part) => {
      try {
        await this.request(CommandType.Read, part, options);
      } catch (error) {
        const isRefused =
          error instanceof PTBleSdkError && error.cause instanceof STSApplicationError;
        if (!isRefused || log.isSingleValue) throw error;
        // The rest of the log is useful without this part.
        Logger.error("Error: Failed to read partial datalog", error);
      }
      return part;
    });
    log.patchValues(await Promise.all(parts));
    await this.updateCache(log);
  }

  // Writing

  writeCapability(
    name: CapabilityName,
    value: CapabilityValue,
    options?: OperationOptions,
  ): Promise<void> {
    return this.writeCapabilities({ [name]: value }, options);
  }

  override async writeCapabilities(
    values: CapabilityValues,
    options: OperationOptions = {},
  ): Promise<void> {
    const given = givenValues(values);
    const names = given.map(([name]) => name);
    this.refuseMissing(names, "writeable");
    this.refuseIncomplete(names);
    // Build all messages before the first is sent, so that an invalid value stops the whole write.
    const messages = this.byMessage(given);
    await settle(
      messages.map((carried) => this.writeInTurn(carried, options)),
      options,
    );
  }

  /**
   * Queues writes of the same message. Each write repeats some settings as they were last known, so two at the same
   * time would undo each other.
   */
  private writeInTurn(values: Values, options: OperationOptions): Promise<void> {
    const { messageId } = this.messageFor(values);
    const queue = this.writes.get(messageId) ?? new SerialQueue();
    this.writes.set(messageId, queue);
    return queue.run(() => this.write(this.messageFor(values), options));
  }

  private refuseMissing(names: CapabilityName[], needed: "readable" | "writeable"): void {
    const missing = names.find((name) => !this.capabilities.get(name)?.[needed]);
    if (missing) throw new UnsupportedCapabilityError(missing, this.id);
  }

  /**
   * The tool needs some settings together. If their message was never read, the app can't fill in the missing ones, so
   * the write itself must include them all.
   */
  private refuseIncomplete(names: CapabilityName[]): void {
    for (const name of names.filter((each) => !this.dataCache.has(each))) {
      const message = FeatureFactory.create(name);
      if (!message) throw new UnsupportedCapabilityError(name, this.id);
      const missing = message.requiredCapabilities.find(
        (required) => this.capabilities.has(required) && !names.includes(required),
      );
      if (missing) throw new MissingRequiredCapabilityError(name, missing);
    }
  }

  /** Groups values by the message that carries them. */
  private byMessage(values: Value[]): Values[] {
    const kinds = new Map<unknown, Values>();
    for (const value of values) {
      const kind = this.messageFor([value]).constructor;
      const begun = kinds.get(kind);
      if (begun) begun.push(value);
      else kinds.set(kind, [value]);
    }
    return [...kinds.values()];
  }

  private messageFor([[name, value], ...others]: Values): ToolMessage {
    const message = featureFromCapability(this.dataCache, name, value);
    for (const other of others) message.setCapability(createCapability(...other));
    return message;
  }

  private async write(message: ToolMessage, options: OperationOptions): Promise<void> {
    if (message instanceof CommandFotaUpdateStart) {
      this.firmware.startTransfer(message.value, this.eventEmitter);
    } else if (message instanceof CommandFotaInstall) {
      await this.request(CommandType.Notify, message, {}, MessageType.Event);
    } else {
      const commandType = message.allowedCommandTypes.find(
        (allowed) => allowed === CommandType.Write || allowed === CommandType.Execute,
      );
      await this.updateCache(
        await this.request(commandType ?? CommandType.Write, message, options),
      );
    }
  }

  // Requests and events

  /** Decodes the answer into `message` itself. */
  private async request(
    commandType: CommandType,
    message: ToolMessage,
    options: RequestOptions,
    messageType = MessageType.Request,
  ): Promise<ToolMessage> {
    if (!message.isAllowedFor(commandType)) {
      throw new UnsupportedFeatureOperationError(message.messageName, commandType);
    }
    const queue = this.dataProcessQueue;
    if (!queue) throw new NotConnected();
    return new Promise((resolve, reject) => {
      const handler = new CoMo2ResponseDataHandler(
        CoMo2HandlerType.allTypes[commandType],
        () => message,
        resolve,
        (error) => reject(requestFailure(commandType, message, error)),
        this.frame(commandType, messageType, message),
        options,
      );
      queue.register(handler).catch(reject);
    });
  }

  private frame(
    commandType: CommandType,
    messageType: MessageType,
    message: ToolMessage,
    requestNumber?: number,
  ): Uint8Array {
    const frame = this.coder.encode(messageType, commandType, message, requestNumber);
    if (getLogLevel() === LogLevel.Debug) {
      // Logs leave the phone, so the access token must not be in them.
      const content =
        message.messageName === "TOOL_ACCESS_TOKEN" ? "" : ` content: ${toHex(frame)}`;
      Logger.debug(
        ` <<< Sent msg: ${CommandType[commandType]} msg: ${message.key} ${message.messageId}${content}`,
      );
    }
    return frame;
  }

  protected registerEvents(queue: DataProcessQueue): void {
    const observe = (
      EventMessage: new () => ToolMessage,
      {
        onlyChanged = false,
        type = CoMo2HandlerType.Notify,
      }: { onlyChanged?: boolean; type?: HandlerType } = {},
    ) => {
      const handler = new CoMo2EventsResponseDataHandler(
        type,
        () => new EventMessage(),
        (message) => {
          void this.updateCache(message, onlyChanged);
          if (message.includedCapabilities.includes("TOOL_COMO_FOTA_READY")) {
            this.eventEmitter?.removeListener("FOTA_FAILURE");
          }
        },
        (error) => {
          throw new PTBleSdkError(`Failed to process tool event - ${type.name}`, error);
        },
        { priority: OperationPriority.Low },
      );
      // Not awaited: the handler listens until the queue is reset, which does not count as a failure.
      void queue.register(handler);
    };
    const type = CoMo2HandlerType.ExecuteEvent;
    observe(EventToolInfo, { onlyChanged: true });
    observe(EventToolAlerts, { onlyChanged: true });
    observe(EventToolSessionPermission);
    observe(CommandReset, { type });
    observe(CommandMaintenanceResetReminder, { type });
    observe(EventToolComoFotaReady, { onlyChanged: true, type });
  }

  private async updateCache(message: ToolMessage, onlyChanged = false): Promise<void> {
    const affected = message.includedCapabilities.filter(
      (name) =>
        !onlyChanged || !sameValue(valueIn(message, name), valueIn(this.dataCache.get(name), name)),
    );
    for (const name of affected) this.dataCache.set(name, message);
    if (affected.length === 0) return;
    // Report the value even if the signal strength can't be read.
    await this.refreshRssi().catch((error: Error) =>
      Logger.debug(`No signal strength: ${error.message}`),
    );
    this.eventEmitter?.emit("CAPABILITIES_UPDATED", this.toTool(), affected);
  }

  // Firmware

  override async checkFota(fetch: FetchFirmwareUpdate): Promise<ToolMessage> {
    await this.readCapability("TOOL_BOOTLOADER_VERSION");
    const version = this.dataCache.get("TOOL_BOOTLOADER_VERSION");
    const [blv, hwv, swv] = (
      ["TOOL_BOOTLOADER_VERSION", "TOOL_HW_VERSION", "TOOL_SW_VERSION"] as const
    ).map((name) => version?.getCapabilityValue(name));
    if (typeof blv !== "string" || typeof hwv !== "string" || typeof swv !== "string") {
      throw new PTBleSdkError("Fota backend not initialized");
    }
    const reg = alpha3(locale.region ?? "") ?? "PRT";
    const response = await fetch({ blv, hwv, mod: moduleIdentifier, reg, swv });
    if (!response) throw new FotaFailure("Received invalid data from server");

    const { updateAvailable, files } = response;
    if (updateAvailable && !files) throw new FotaFailure("Received invalid data from server");
    const check = new CommandFotaCheck({
      bootLoaderVersion: blv,
      hardwareVersion: hwv,
      region: reg,
      softwareVersion: swv,
      downloadAvailable: updateAvailable,
      firmwareURL: updateAvailable
        ? Object.values(files ?? {}).findLast((url) => url.includes(".ota"))
        : undefined,
    });
    await this.updateCache(check);
    return check;
  }

  override async downloadFota(fetch: FetchFirmwareFile): Promise<ToolMessage> {
    const url = this.dataCache.get("TOOL_COMO_FW_URL")?.getCapabilityValue("TOOL_COMO_FW_URL");
    if (typeof url !== "string") throw new PTBleSdkError("Fota check must be executed first");
    const image = await fetch(url);
    if (!image) throw new FotaFailure("Received invalid data from server");
    const download = new CommandFotaDownload(image);
    await this.updateCache(download);
    return download;
  }
}

/**
 * Drops repeated requests. Two messages are the same request only if both key and class match: several settings may
 * share a key, and one class reads several data logs.
 */
function withoutRepeats(messages: ToolMessage[]): ToolMessage[] {
  return messages.filter(
    (message, index) =>
      index ===
      messages.findIndex(
        (other) => other.key === message.key && other.constructor === message.constructor,
      ),
  );
}

/** An unknown value counts as missing, so that one odd field does not spoil the rest of the message. */
function valueIn(
  message: ToolMessage | undefined,
  name: CapabilityName,
): CapabilityValue | undefined {
  try {
    return message?.getCapabilityValue(name);
  } catch (error) {
    if (error instanceof UnsupportedValueError) return undefined;
    throw error;
  }
}

function requestFailure(
  commandType: CommandType,
  message: ToolMessage,
  error: Error,
): PTBleSdkError {
  const code = error instanceof STSApplicationError ? error.errorCode : undefined;
  return new PTBleSdkError(
    `Error: Failed to ${CommandType[commandType]} capabilities [${message.includedCapabilities.join()}] ` +
      `for message ${message.messageName}. ErrorCode: ${code === undefined ? "none" : ApplicationErrorCode[code]}`,
    error,
  );
}

function getAdditionalInfo(advertised: CoMo2ManufacturerData): AdditionalInfo {
  const {
    batteryLevel,
    bleModuleName,
    busProtocol,
    coinCellStatus,
    powerSource,
    deviceState,
    ptId,
  } = advertised;
  return {
    batteryLevel,
    bleModuleName,
    busProtocol,
    coinCellStatus,
    powerSource,
    ...deviceState,
    manufacturingDate: ptId.manufacturingDate,
    serialNumber: ptId.serialNumber,
    ptId: ptId.text,
  };
}

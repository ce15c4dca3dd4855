import { Logger } from "../link/logger";
import type { SDKEventEmitter } from "../link/sdkEventEmitter";
import { SerialQueue } from "../link/serialQueue";
import type { ToolFactoryManager } from "../link/toolFactoryManager";
import type { CapabilityName } from "../vocabulary/capabilities";
import { FotaFailure, NotConnected } from "../vocabulary/errors";
import type {
  CapabilityValue,
  ConnectionOptions,
  OperationOptions,
  ToolRecord,
} from "../vocabulary/tools";
import { FotaBackendService, type PtStage } from "./firmware/firmwareBackend";
import { givenValues, type CapabilityValues, type PowerTool } from "./powerTool";
import type { ToolStore } from "./toolStore";

/** A record or a discovered tool. Only the id that the phone has given the tool matters. */
type ToolId = Pick<ToolRecord, "id">;

/** Connects, reads and sets all Bluetooth tools. What tools report by themselves arrives at `eventEmitter`. */
export class PtBleManager {
  private backendService: FotaBackendService | undefined;
  /** The connections that are being made. */
  private readonly attempts = new Map<string, Promise<ToolRecord>>();
  /** One queue per tool for connecting and disconnecting, see `inTurn`. */
  private readonly queues = new Map<string, SerialQueue>();

  constructor(
    private readonly toolFactoryManager: ToolFactoryManager<PowerTool>,
    readonly eventEmitter: SDKEventEmitter,
    private readonly toolStore: ToolStore,
    token?: string,
    stage?: PtStage,
  ) {
    if (token !== undefined) this.configure(token, stage);
  }

  /** Sets the token for the firmware server. Without a token there are no firmware updates. */
  configure(token: string, stage: PtStage = "PROD"): void {
    this.backendService = new FotaBackendService(stage, token);
  }

  /** Reports only tools that are in the catalogues. */
  startDiscoverTools(): void {
    this.toolFactoryManager.scanForDevices(false);
  }

  stopDiscoverTools(): void {
    this.toolFactoryManager.stopScanForDevices();
  }

  /** Callers that ask for the same tool at the same time share one attempt. */
  connect(tool: ToolId, options?: ConnectionOptions): Promise<ToolRecord> {
    const running = this.attempts.get(tool.id);
    if (running) return running;

    const attempt = this.inTurn(tool, () => this.openConnection(tool, options)).finally(() => {
      if (this.attempts.get(tool.id) === attempt) this.attempts.delete(tool.id);
    });
    this.attempts.set(tool.id, attempt);
    return attempt;
  }

  /** A connection that is still being made is closed as soon as it is there. */
  disconnect(tool: ToolId): Promise<void> {
    this.attempts.delete(tool.id);
    return this.inTurn(tool, async () => {
      await (await this.connectedTool(tool)).disconnect();
      this.toolStore.remove(tool);
    });
  }

  /**
   * Queues connecting and disconnecting of one tool. A link that is still being closed counts as open, so a new
   * connection would be skipped.
   */
  private inTurn<Result>(tool: ToolId, work: () => Promise<Result>): Promise<Result> {
    const queue = this.queues.get(tool.id) ?? new SerialQueue();
    this.queues.set(tool.id, queue);
    return queue.run(work);
  }

  async isConnected(tool: ToolId): Promise<boolean> {
    return (await this.toolStore.get(tool)?.isConnected()) ?? false;
  }

  async readCapability(
    tool: ToolId,
    name: CapabilityName,
    options?: OperationOptions,
  ): Promise<ToolRecord> {
    const powerTool = await this.connectedTool(tool);
    Logger.info(`UPDATE capability: ${name} for tool: ${tool.id}`);
    await powerTool.readCapability(name, options);
    return powerTool.toTool();
  }

  async readCapabilities(
    tool: ToolId,
    names: CapabilityName[],
    options?: OperationOptions,
  ): Promise<ToolRecord> {
    const powerTool = await this.connectedTool(tool);
    Logger.info(`UPDATE capability: ${names.join()} for tool: ${tool.id}`);
    await powerTool.readCapabilities(names, options);
    return powerTool.toTool();
  }

  /** Without a value nothing is written. */
  async writeCapability(
    tool: ToolId,
    name: CapabilityName,
    value: CapabilityValue | undefined,
    options?: OperationOptions,
  ): Promise<ToolRecord> {
    const powerTool = await this.connectedTool(tool);
    const values: CapabilityValues = { [name]: value };
    const shown = isSecret(powerTool, name) ? "" : ` to value: ${JSON.stringify(value)}`;
    Logger.info(`SET capability: ${name} for tool: ${powerTool.productName}${shown}`);
    await this.doFotaProcess(values, powerTool);
    const left = values[name];
    if (left !== undefined) await powerTool.writeCapability(name, left, options);
    return powerTool.toTool();
  }

  /** Removes the firmware check and download from `values`, since the phone does them and not the tool. */
  async writeCapabilities(
    tool: ToolId,
    values: CapabilityValues,
    options?: OperationOptions,
  ): Promise<ToolRecord> {
    const powerTool = await this.connectedTool(tool);
    const shown = givenValues(values).map(([name, value]) =>
      isSecret(powerTool, name) ? name : `${name} ${JSON.stringify(value)}`,
    );
    Logger.info(`SET capabilities: ${shown.join(", ")} for tool: ${tool.id}`);
    await this.doFotaProcess(values, powerTool);
    await powerTool.writeCapabilities(values, options);
    return powerTool.toTool();
  }

  async doFotaProcess(values: CapabilityValues, powerTool: PowerTool): Promise<void> {
    if (take(values, "TOOL_COMO_FOTA_CHECK")) {
      const backend = this.firmwareBackend();
      await powerTool.checkFota((query) => backend.getFirmwareUpdate(query));
    }
    if (take(values, "TOOL_COMO_FOTA_DOWNLOAD")) {
      const backend = this.firmwareBackend();
      await powerTool.downloadFota((url) => backend.getFirmwareFile(url));
    }
  }

  private async openConnection(tool: ToolId, options?: ConnectionOptions): Promise<ToolRecord> {
    const powerTool = this.toolStore.get(tool) ?? (await this.scanFor(tool));
    if (!(await powerTool.isConnected())) {
      await powerTool.connect(this.eventEmitter, options);
      this.toolStore.set(powerTool);
    }
    return powerTool.toTool();
  }

  private scanFor({ id }: ToolId): Promise<PowerTool> {
    Logger.info(`SCAN for tool: ${id}`);
    return this.toolFactoryManager.scanForDevice(id);
  }

  private async connectedTool(tool: ToolId): Promise<PowerTool> {
    const powerTool = this.toolStore.get(tool);
    if (!powerTool || !(await powerTool.isConnected())) throw new NotConnected();
    return powerTool;
  }

  private firmwareBackend(): FotaBackendService {
    if (!this.backendService) throw new FotaFailure("Backend service not available");
    return this.backendService;
  }
}

function take(values: CapabilityValues, name: CapabilityName): boolean {
  const isThere = values[name] !== undefined;
  if (isThere) delete values[name];
  return isThere;
}

/**
 * Values that can be written but not read stay out of the log. One of them is the access token, and logs leave the
 * phone.
 */
function isSecret(tool: PowerTool, name: CapabilityName): boolean {
  return !tool.capabilities.get(name)?.readable;
}

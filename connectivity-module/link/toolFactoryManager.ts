import { PTBleSdkTimeout } from "../vocabulary/errors";
import type { DiscoveredTool } from "../vocabulary/sdkEvents";
import type { PTDeviceManager } from "./deviceManager";
import type { Peripheral } from "./peripheral";
import type { SDKEventEmitter } from "./sdkEventEmitter";

/** Knows one family of tools by its advertisement. */
export interface ToolFactory<Tool extends DiscoveredTool> {
  canSupport(device: Peripheral, discoverUnknown?: boolean): boolean;
  create(device: Peripheral): Tool;
}

const scanForOneMs = 10_000;
/** Tools say the same up to ten times a second, and each report is work for the whole app. */
const repeatedWithinMs = 2000;

/** The last report of a tool. */
interface Report<Tool> {
  tool: Tool;
  manufacturerData: string | null;
  at: number;
}

interface Search<Tool> {
  found(tool: Tool): void;
  failed(error: Error): void;
}

interface ContinuousScan<Tool> {
  discoverUnknown: boolean;
  reports: Map<string, Report<Tool>>;
}

/** The scanner. The continuous scan and searches for single tools share one scan of the phone. */
export class ToolFactoryManager<Tool extends DiscoveredTool> {
  private factories: Array<ToolFactory<Tool>> = [];
  private readonly searches = new Map<string, Set<Search<Tool>>>();
  private continuous: ContinuousScan<Tool> | undefined;
  private scanning = false;

  constructor(
    private readonly deviceManager: PTDeviceManager,
    private readonly eventEmitter: SDKEventEmitter,
  ) {}

  clearToolFactories(): void {
    this.factories = [];
  }

  register(factory: ToolFactory<Tool>): void {
    this.factories.push(factory);
  }

  scanForDevices(discoverUnknown: boolean): void {
    this.continuous = { discoverUnknown, reports: new Map() };
    this.scan();
  }

  stopScanForDevices(): void {
    this.continuous = undefined;
    this.rest();
  }

  /** A new tool object each time: the cache of an old one would swallow the first status after a reconnection. */
  scanForDevice(id: string): Promise<Tool> {
    return new Promise<Tool>((resolve, reject) => {
      const searches = this.searches.get(id) ?? new Set();
      this.searches.set(id, searches);
      const end = () => {
        clearTimeout(timer);
        searches.delete(search);
        if (searches.size === 0 && this.searches.get(id) === searches) this.searches.delete(id);
        this.rest();
      };
      const search: Search<Tool> = {
        found(tool) {
          end();
          resolve(tool);
        },
        failed(error) {
          end();
          reject(error);
        },
      };
      const timer = setTimeout(
        () =>
          search.failed(new PTBleSdkTimeout(`${id} did not advertise within ${scanForOneMs} ms`)),
        scanForOneMs,
      );
      searches.add(search);
      this.scan();
    });
  }

  private scan(): void {
    if (this.scanning) return;
    this.scanning = true;
    this.deviceManager.startScan(
      (device) => this.seen(device),
      (error) => this.failed(error),
    );
  }

  private rest(): void {
    if (!this.scanning || this.continuous || this.searches.size > 0) return;
    this.scanning = false;
    this.deviceManager.stopScan();
  }

  private seen(device: Peripheral): void {
    const { manufacturerData } = device.advertisement;
    const { continuous } = this;
    const searches = this.searches.get(device.id);
    if (!continuous && !searches) return;
    const last = continuous?.reports.get(device.id);
    if (last && last.manufacturerData === manufacturerData && !searches) {
      this.repeat(last, device.rssi);
      return;
    }
    const discoverUnknown = continuous?.discoverUnknown ?? false;
    const factory = this.factories.find((each) => each.canSupport(device, discoverUnknown));
    if (!factory) return;
    for (const search of new Set(searches)) search.found(factory.create(device));
    if (!continuous) return;
    const tool = factory.create(device);
    continuous.reports.set(device.id, { tool, manufacturerData, at: performance.now() });
    this.eventEmitter.emit("TOOL_DISCOVERED", tool);
  }

  /** Reports an unchanged tool again from time to time, as it is still nearby and its signal strength changes. */
  private repeat(last: Report<Tool>, rssi: number | undefined): void {
    // Unlike the time of day, this clock never goes back.
    const now = performance.now();
    if (now - last.at < repeatedWithinMs) return;
    last.at = now;
    last.tool.rssi = rssi;
    this.eventEmitter.emit("TOOL_DISCOVERED", last.tool);
  }

  /** The phone has ended the scan, for all who shared it. */
  private failed(error: Error): void {
    const { continuous } = this;
    this.scanning = false;
    this.continuous = undefined;
    const searches = [...this.searches.values()].flatMap((each) => [...each]);
    for (const search of searches) search.failed(error);
    if (continuous) this.eventEmitter.emit("DISCOVERY_ERROR", error);
  }
}

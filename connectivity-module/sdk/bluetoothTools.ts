import type { Central } from "#/platform/bluetooth/contract";

import { PTDeviceManager } from "../link/deviceManager";
import { SDKEventEmitter } from "../link/sdkEventEmitter";
import { ToolFactoryManager } from "../link/toolFactoryManager";
import { AdvertisedToolFactory } from "./discovery/advertisedToolFactory";
import { coMo11Family, coMo1Family } from "./firstGeneration/coMo1Families";
import {
  karvashFamily,
  naxuFamily,
  soltrin2Family,
  soltrinFamily,
} from "./floodlights/floodlightFamilies";
import type { PowerTool } from "./powerTool";
import { PtBleManager } from "./ptBleManager";
import { coMo2Family } from "./secondGeneration/coMo2Family";
import { ToolStore } from "./toolStore";

/** Assembles the library for one Bluetooth adapter. Factories are asked in the order of their registration. */
export function makePtBleManager(central?: () => Central): PtBleManager {
  const eventEmitter = new SDKEventEmitter();
  const scanner = new ToolFactoryManager<PowerTool>(
    new PTDeviceManager(eventEmitter, central),
    eventEmitter,
  );
  scanner.register(new AdvertisedToolFactory(coMo1Family));
  scanner.register(new AdvertisedToolFactory(coMo11Family));
  scanner.register(new AdvertisedToolFactory(coMo2Family));
  scanner.register(new AdvertisedToolFactory(soltrinFamily));
  scanner.register(new AdvertisedToolFactory(naxuFamily));
  scanner.register(new AdvertisedToolFactory(soltrin2Family));
  scanner.register(new AdvertisedToolFactory(karvashFamily));
  return new PtBleManager(scanner, eventEmitter, new ToolStore(eventEmitter));
}

let manager: PtBleManager | undefined;

/** The app's only manager, for the phone's own Bluetooth adapter. */
export function ptBleManager(): PtBleManager {
  return (manager ??= makePtBleManager());
}

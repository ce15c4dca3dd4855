import { commonCapabilities, defaultCapabilities } from "../../catalogue/ptBusCapabilities";
import { isToolSupported, supportedTool, unknownTool } from "../../catalogue/selection";
import { ptBusToolCatalogue } from "../../catalogue/tools/firstGeneration";
import { CoMoModule, type CoMoModuleEntry } from "../../link/coMoModule";
import { Logger } from "../../link/logger";
import type { ToolFamily } from "../discovery/advertisedToolFactory";
import { decodePTManufacturerData, type ManufacturerData } from "../discovery/manufacturerData";
import { orUnknown } from "../discovery/orUnknown";
import { CoMo1PowerTool } from "./coMo1PowerTool";

const family = (module: CoMoModuleEntry): ToolFamily<ManufacturerData> => ({
  service: module.serviceId,
  busProtocol: module.protocol,
  decode: decodePTManufacturerData,
  isKnown: (toolId = "") => isToolSupported(ptBusToolCatalogue, toolId),
  create(device, data) {
    const descriptor = orUnknown(
      () => supportedTool(ptBusToolCatalogue, data.toolId),
      () =>
        unknownTool(
          [...commonCapabilities, ...Object.values(defaultCapabilities)],
          data.busProtocol,
        ),
    );
    // A tool may advertise both services. In that case use the older one.
    const isCoMo1 = device.advertisement.serviceUUIDs?.includes(
      CoMoModule.COMO1.serviceId.as128bit(),
    );
    Logger.debug(isCoMo1 ? "Detected CoMo 1" : "Detected CoMo 1.1");
    return new CoMo1PowerTool(
      device,
      data,
      descriptor,
      isCoMo1 ? CoMoModule.COMO1 : CoMoModule.COMO11,
    );
  },
});

export const coMo1Family = family(CoMoModule.COMO1);
export const coMo11Family = family(CoMoModule.COMO11);

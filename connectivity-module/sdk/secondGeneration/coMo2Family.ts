import { isToolSupported, supportedTool, unknownTool } from "../../catalogue/selection";
import { commonCapabilities, defaultCapabilities } from "../../catalogue/stBusCapabilities";
import { stBusToolCatalogue } from "../../catalogue/stBusTools";
import { CoMoModule } from "../../link/coMoModule";
import { CoMo2DataCoder } from "../../messages/como2DataCoder";
import type { ToolFamily } from "../discovery/advertisedToolFactory";
import {
  decodeCoMo2ManufacturerData,
  type CoMo2ManufacturerData,
} from "../discovery/manufacturerData";
import { orUnknown } from "../discovery/orUnknown";
import { CoMo2PowerTool } from "./coMo2PowerTool";

export const coMo2Family: ToolFamily<CoMo2ManufacturerData> = {
  service: CoMoModule.COMO2.serviceId,
  busProtocol: CoMoModule.COMO2.protocol,
  decode: decodeCoMo2ManufacturerData,
  isKnown: (toolId = "") => isToolSupported(stBusToolCatalogue, toolId),
  create(device, data) {
    const descriptor = orUnknown(
      () => supportedTool(stBusToolCatalogue, data.toolId ?? "", data.ptId.manufacturingDate),
      () =>
        unknownTool(
          [...commonCapabilities, ...Object.values(defaultCapabilities)],
          data.busProtocol,
        ),
    );
    return new CoMo2PowerTool(device, data, descriptor, CoMo2DataCoder.shared);
  },
};

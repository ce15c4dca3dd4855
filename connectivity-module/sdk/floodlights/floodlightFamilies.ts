import { commonCapabilities, defaultCapabilities } from "../../catalogue/gattCapabilities";
import { isToolSupported, supportedTool, unknownTool } from "../../catalogue/selection";
import { gattToolCatalogue } from "../../catalogue/tools/floodlights";
import { floodlightNumbers } from "../../catalogue/tools/floodlights";
import { BleUUID } from "../../link/bleUUID";
import { BusProtocol } from "../../vocabulary/tools";
import type { ToolFamily } from "../discovery/advertisedToolFactory";
import {
  decodeKarvashManufacturerData,
  pellorManufacturerDataDecoder,
  type ManufacturerData,
} from "../discovery/manufacturerData";
import { orUnknown } from "../discovery/orUnknown";
import { GattPowerTool } from "./gattPowerTool";

const isKnown = (toolId = "") => isToolSupported(gattToolCatalogue, toolId);

/** Floodlights that do not advertise their part number. Each model has a Bluetooth service of its own instead. */
function pellorFamily(serviceId: string, bareToolNumber: string): ToolFamily<ManufacturerData> {
  const service = new BleUUID(serviceId);
  return {
    service,
    busProtocol: BusProtocol.GATT,
    decode: pellorManufacturerDataDecoder(bareToolNumber),
    isKnown,
    create: (device, data) =>
      new GattPowerTool(device, data, supportedTool(gattToolCatalogue, data.toolId), service),
  };
}

export const soltrinFamily = pellorFamily(
  "30304c0d-511c-4e43-b701-09da37455430",
  floodlightNumbers.soltrin,
);
export const naxuFamily = pellorFamily(
  "30304c0d-511c-4e43-b702-09da37455430",
  floodlightNumbers.naxu,
);
export const soltrin2Family = pellorFamily(
  "30304c0d-511c-4e43-b703-09da37455430",
  floodlightNumbers.soltrin2,
);

const karvashService = new BleUUID("0000FDE8-0000-1000-8000-00805F9B34FB");

export const karvashFamily: ToolFamily<ManufacturerData> = {
  service: karvashService,
  busProtocol: BusProtocol.GATT,
  decode: decodeKarvashManufacturerData,
  isKnown,
  create(device, data) {
    const descriptor = orUnknown(
      () => supportedTool(gattToolCatalogue, data.toolId),
      () =>
        unknownTool(
          [...commonCapabilities, ...Object.values(defaultCapabilities)],
          data.busProtocol,
        ),
    );
    return new GattPowerTool(device, data, descriptor, karvashService);
  },
};

import { fromBase64 } from "#/platform/base64";

import type { BleUUID } from "../../link/bleUUID";
import { Logger } from "../../link/logger";
import type { Peripheral } from "../../link/peripheral";
import type { ToolFactory } from "../../link/toolFactoryManager";
import { PTBleSdkError } from "../../vocabulary/errors";
import type { BusProtocol } from "../../vocabulary/tools";
import type { PowerTool } from "../powerTool";
import type { Advertised, ManufacturerDataDecoder } from "./manufacturerData";

/** What sets one family of tools apart from the others. */
export interface ToolFamily<Data extends Advertised> {
  /** The Bluetooth service that every tool of the family advertises. */
  service: BleUUID;
  busProtocol: BusProtocol;
  decode: ManufacturerDataDecoder<Data>;
  /** Whether the family's catalogue lists the number. */
  isKnown: (toolId: string | undefined) => boolean;
  create: (device: Peripheral, data: Data) => PowerTool;
}

export class AdvertisedToolFactory<Data extends Advertised> implements ToolFactory<PowerTool> {
  constructor(private readonly family: ToolFamily<Data>) {}

  /** Never throws, since most devices that advertise nearby are not tools. */
  canSupport(device: Peripheral, discoverUnknown = false): boolean {
    const { service, busProtocol, isKnown } = this.family;
    if (!device.advertisement.serviceUUIDs?.includes(service.as128bit())) return false;
    try {
      const data = this.decode(device);
      return (
        data?.busProtocol === busProtocol &&
        data.toolId !== "" &&
        (discoverUnknown || isKnown(data.toolId))
      );
    } catch (error) {
      if (error instanceof PTBleSdkError) {
        Logger.error(
          `${device.id} Manufacture data not supported!`,
          error.message,
          device.advertisement.manufacturerData,
        );
      }
      return false;
    }
  }

  create(device: Peripheral): PowerTool {
    const data = this.decode(device);
    if (!data)
      throw new PTBleSdkError("System internal error, missing configuration for ToolFactory.");
    return this.family.create(device, data);
  }

  private decode(device: Peripheral): Data | undefined {
    const { manufacturerData } = device.advertisement;
    if (!manufacturerData) {
      Logger.error("Manufacture data is missing!");
      return undefined;
    }
    return this.family.decode(fromBase64(manufacturerData), device.id);
  }
}

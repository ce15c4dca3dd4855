import { BleUUID } from "../../link/bleUUID";
import { ByteMessageDevice } from "../../link/byteMessageDevice";
import { Logger } from "../../link/logger";
import type { Peripheral } from "../../link/peripheral";
import type { SDKEventEmitter } from "../../link/sdkEventEmitter";
import { NotConnected, PTBleSdkError } from "../../vocabulary/errors";
import { FotaUpdateProcessError } from "./fotaErrors";
import { FotaUpdateProcess } from "./fotaUpdateProcess";

export const fotaService = new BleUUID("02a6c0a3-0451-4000-b000-fb3210111989");
export const fotaCharacteristics = {
  Metadata: new BleUUID("02a6c0a4-0451-4000-b000-fb3210111989"),
  Image: new BleUUID("02a6c0a5-0451-4000-b000-fb3210111989"),
};

/** The part of a module that takes new firmware, while its tool is connected. */
export class ModuleFirmware {
  private channels: { metadata: ByteMessageDevice; image: ByteMessageDevice } | undefined;
  private transfer: FotaUpdateProcess | undefined;

  constructor(private readonly device: Peripheral) {}

  /** `isWanted` is called after the module has answered, since the tool may be disconnected by then. */
  async open(isWanted: () => boolean): Promise<void> {
    const characteristics = await this.device.characteristicsOf(fotaService.as128bit());
    const [metadata, image] = (["Metadata", "Image"] as const).map((name) => {
      const found = characteristics.find(
        ({ uuid }) => uuid === fotaCharacteristics[name].as128bit(),
      );
      if (!found) throw new PTBleSdkError(`Fota${name}Characteristic not found`);
      return found;
    });
    if (this.channels || !isWanted()) return;
    this.channels = {
      metadata: ByteMessageDevice.create(metadata!),
      image: ByteMessageDevice.create(image!),
    };
  }

  close(): void {
    this.transfer?.cancel();
    this.channels?.metadata.close();
    this.channels?.image.close();
    // `open` creates new channels only if there are none.
    this.channels = undefined;
  }

  /** Returns once the transfer has begun. The tool's ready event reports its success, "FOTA_FAILURE" its failure. */
  startTransfer(
    file: string | undefined,
    eventEmitter: SDKEventEmitter | undefined,
    timeout?: number,
  ): void {
    if (!this.channels) throw new NotConnected();
    if (!file) throw new FotaUpdateProcessError("Missing FOTA file");
    this.transfer?.cancel();
    const { metadata, image } = this.channels;
    const transfer = new FotaUpdateProcess(
      metadata,
      image,
      file,
      eventEmitter,
      () => {
        if (this.transfer === transfer) this.transfer = undefined;
      },
      timeout,
    );
    this.transfer = transfer;
    transfer.start().catch((error: Error) => Logger.error("The firmware transfer failed", error));
  }
}

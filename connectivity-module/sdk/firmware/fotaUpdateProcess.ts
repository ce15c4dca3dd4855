import { fromBase64 } from "#/platform/base64";

import type { ByteMessageDevice } from "../../link/byteMessageDevice";
import type { SDKEventEmitter } from "../../link/sdkEventEmitter";
import {
  FotaDataBlockRequestDecodeError,
  FotaFileDecodeError,
  FotaResponseDecodeError,
  FotaUpdateProcessError,
} from "./fotaErrors";

/** First byte of the module's messages on the metadata channel. */
enum ModuleSays {
  /** Followed by the offset of the block that it wants next. */
  SendBlock = 0,
  Complete = 1,
  Refused = 2,
}

export const blockLength = 128;

/**
 * Transfers one firmware file to a module. The phone announces its length on the metadata channel. The module then
 * requests one block after the other, and the phone sends each on the image channel, with its offset in front. Numbers
 * are 32-bit little-endian.
 */
export class FotaUpdateProcess {
  private timer: ReturnType<typeof setTimeout> | undefined;
  private stopListening: (() => void) | undefined;
  private end: ((failure?: Error) => void) | undefined;

  constructor(
    private readonly metadata: ByteMessageDevice,
    private readonly image: ByteMessageDevice,
    /** The file as base64 text. */
    private readonly firmwareFile: string,
    private readonly eventEmitter: SDKEventEmitter | undefined,
    private readonly done: () => void,
    /** Longest wait for the module's next message, in milliseconds. Without it only a lost link ends the wait. */
    private readonly timeout?: number,
  ) {}

  async start(): Promise<void> {
    try {
      const file = readFile(this.firmwareFile);
      await new Promise<void>((resolve, reject) => {
        this.end = (failure) => (failure ? reject(failure) : resolve());
        this.stopListening = this.metadata.rx((frame) => this.answer(file, frame));
        this.send(this.metadata, uint32(file.length));
      });
    } catch (error) {
      this.eventEmitter?.emit("FOTA_FAILURE", error);
      throw error;
    } finally {
      clearTimeout(this.timer);
      this.stopListening?.();
      this.end = undefined;
      this.done();
    }
  }

  cancel(): void {
    this.end?.(new FotaUpdateProcessError("The transfer was cancelled"));
  }

  private answer(file: Uint8Array, frame: Uint8Array): void {
    if (!this.end) return;
    const says = frame[0];
    if (says === ModuleSays.Complete) this.end();
    else if (says === ModuleSays.Refused)
      this.end(new FotaUpdateProcessError("The module refused the firmware"));
    else if (says !== ModuleSays.SendBlock)
      this.end(new FotaResponseDecodeError(`The module said ${says}`));
    else {
      const offset =
        frame.length === 5
          ? new DataView(frame.buffer, frame.byteOffset).getUint32(1, true)
          : file.length;
      if (offset < file.length) {
        this.send(this.image, uint32(offset), file.subarray(offset, offset + blockLength));
      } else
        this.end(
          new FotaDataBlockRequestDecodeError("The module asked for a block outside the file"),
        );
    }
  }

  private send(channel: ByteMessageDevice, ...parts: Uint8Array[]): void {
    clearTimeout(this.timer);
    if (this.timeout !== undefined) {
      this.timer = setTimeout(
        () => this.end?.(new FotaUpdateProcessError("The module is silent")),
        this.timeout,
      );
    }
    channel
      .tx(Uint8Array.from(parts.flatMap((part) => [...part])))
      .catch((error: Error) =>
        this.end?.(new FotaUpdateProcessError("The module could not be reached", error)),
      );
  }
}

function readFile(text: string): Uint8Array {
  let file: Uint8Array;
  try {
    file = fromBase64(text);
  } catch (error) {
    throw new FotaFileDecodeError("The firmware file is no base64 text", error);
  }
  if (file.length === 0) throw new FotaFileDecodeError("The firmware file is empty");
  return file;
}

function uint32(value: number): Uint8Array {
  const bytes = new Uint8Array(4);
  new DataView(bytes.buffer).setUint32(0, value, true);
  return bytes;
}

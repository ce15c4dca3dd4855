import type { Subscription } from "#/platform/bluetooth/contract";

import { FrameAssembler, type FrameLength } from "./frameAssembler";
import { Logger } from "./logger";
import type { Characteristic } from "./peripheral";

/** A channel for whole frames over one characteristic. */
export class ByteMessageDevice {
  private readonly listeners = new Set<(frame: Uint8Array) => void>();
  private readonly subscription: Subscription;
  private lastWrite: Promise<void> = Promise.resolve();

  private constructor(
    private readonly characteristic: Characteristic,
    frameLength?: FrameLength,
  ) {
    const assembler = frameLength && new FrameAssembler(frameLength);
    this.subscription = characteristic.monitor(
      (bytes) => {
        for (const frame of assembler ? assembler.add(bytes) : [bytes]) {
          for (const listener of this.listeners) listener(frame);
        }
      },
      // The loss of the link ends the listening too, and is reported by the link itself.
      (error) => Logger.debug(`No longer listening to ${characteristic.uuid}: ${error.message}`),
    );
  }

  /** Without `frameLength` every packet is a frame. */
  static create(characteristic: Characteristic, frameLength?: FrameLength): ByteMessageDevice {
    return new ByteMessageDevice(characteristic, frameLength);
  }

  /** Frames go out one after the other; a long one in several packets with nothing in between. */
  tx(frame: Uint8Array): Promise<void> {
    const write = async () => {
      const { packetLength } = this.characteristic;
      for (let at = 0; at < frame.length; at += packetLength) {
        await this.characteristic.write(frame.subarray(at, at + packetLength));
      }
    };
    const written = this.lastWrite.then(write);
    // The caller gets the error, and the next frame is sent all the same.
    this.lastWrite = written.catch(() => {});
    return written;
  }

  /** Returns a function that removes the listener. */
  rx(listener: (frame: Uint8Array) => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  close(): void {
    this.listeners.clear();
    this.subscription.remove();
  }
}

import { blockLength } from "#/connectivity-module/sdk/firmware/fotaUpdateProcess";
import { fotaCharacteristics } from "#/connectivity-module/sdk/firmware/moduleFirmware";

const metadata = fotaCharacteristics.Metadata.as128bit();
const image = fotaCharacteristics.Image.as128bit();

/** The part of a tool's module that receives a firmware update, block by block. */
export class VirtualFirmware {
  /** The bytes that have arrived so far. */
  received: number[] = [];
  private length = 0;

  constructor(private readonly notify: (characteristic: string, packet: Uint8Array) => void) {}

  written(characteristic: string, packet: Uint8Array): void {
    const number = new DataView(packet.buffer, packet.byteOffset).getUint32(0, true);
    if (characteristic === metadata) {
      this.length = number;
      this.received = [];
    } else if (characteristic === image && number === this.received.length) {
      this.received.push(...packet.subarray(4, 4 + blockLength));
    } else return;
    this.askForMore();
  }

  private askForMore(): void {
    const answer = new DataView(new ArrayBuffer(5));
    answer.setUint8(0, this.received.length < this.length ? 0 : 1);
    answer.setUint32(1, this.received.length, true);
    this.notify(metadata, new Uint8Array(answer.buffer));
  }
}

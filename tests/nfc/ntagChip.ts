import { fromHex } from "#/connectivity-module/link/hex";
import { NfcError } from "#/platform/nfc/contract";
import type { HeldTag } from "#/stand-in/tools/virtualReader";

const pageSize = 4;
const pages = 45;
const getVersion = 0x60;
export const readPages = 0x3a;
const acknowledged = Uint8Array.of(0x0a);

/**
 * The smallest chip of a passive tag as sold, with an empty message. It answers the commands that its maker has
 * published.
 */
export class NtagChip implements HeldTag {
  readonly technology = "NfcA";
  readonly uid = "04a1b2c3d4e5f6";
  readonly memory = new Uint8Array(pages * pageSize);
  /** The version that the chip reports. */
  version = "0004040201000f03";
  /** Pages in the order in which they were read ("r4") and written ("w4"). */
  touched: string[] = [];
  /** The command at which the tag is taken away. */
  lostAt?: number;

  constructor() {
    this.memory.set(fromHex("e1101200" + "0103a00c" + "340300fe"), 3 * pageSize);
  }

  page(page: number): Uint8Array {
    return this.memory.slice(page * pageSize, (page + 1) * pageSize);
  }

  async transceive([command, first = 0, ...rest]: Uint8Array): Promise<Uint8Array> {
    if (command === this.lostAt) throw new NfcError("TransceiveError", "Tag was lost");
    if (command === getVersion) return fromHex(this.version);
    if (command === readPages) {
      const [last = first] = rest;
      for (let page = first; page <= last; page++) this.touched.push(`r${page}`);
      return this.memory.slice(first * pageSize, (last + 1) * pageSize);
    }
    this.touched.push(`w${first}`);
    this.memory.set(rest, first * pageSize);
    return acknowledged;
  }
}

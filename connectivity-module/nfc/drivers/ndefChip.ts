import { NFCSDKErrorBase, NFCSDKErrorMsg } from "../errors";
import { join, noBytes } from "../kit/codec";
import { ndef, ndefTLV, type NdefRecord, NFCTLVType, terminatorTLV } from "../kit/ndef";
import type { NdefAccess } from "./contract";

export class NDEFSDKError extends NFCSDKErrorBase {
  override name = "NDEFSDKError";
}

export const ndefStatus = { readWrite: 2, readOnly: 3 } as const;

const blockSize = 4;
const blocksUntilMessage = 3;

/**
 * The capability container of a kind of chip: 4 bytes that tell the size of the memory and whether it can be written.
 */
interface Container {
  block: number;
  /** These bits of this byte are set when nothing can be written. */
  readOnly: { byte: number; bits: number };
}

/** Where the message begins after the container. On smaller chips a description of their lock bytes comes first. */
function messageStart(content: Uint8Array): number {
  const [type, length = 0] = content;
  return type === NFCTLVType.LockControl ? 2 + length : 0;
}

/**
 * A chip with an NDEF message, in the layout of the NFC Forum. The phone's own calls for such messages cannot be used:
 * a phone opens a tag either for them or for the chip's commands.
 */
export abstract class NdefChip implements NdefAccess {
  protected abstract readonly container: Container;

  /** A block has 4 bytes. */
  abstract readBlocks(first: number, count: number): Promise<Uint8Array>;
  protected abstract writeBlock(block: number, data: Uint8Array): Promise<void>;
  /** Locks as much of the memory as the chip can lock. Can't be undone. */
  protected abstract lockBlocks(): Promise<void>;

  async readNdef(): Promise<readonly NdefRecord[]> {
    const { start, content } = await this.readStart();
    const end = start + 2 + (content[start + 1] ?? 0);
    const further = Math.max(Math.ceil(end / blockSize) + 1 - blocksUntilMessage, 0);
    const rest = await this.readBlocks(this.container.block + blocksUntilMessage, further);
    const [message] = ndefTLV.parse(join(content, rest).subarray(start));
    return ndef.parse(message)[0].records;
  }

  async getNdefStatus(): Promise<{ status: number; capacity: number }> {
    const { isReadOnly, capacity } = await this.readStart();
    return { status: isReadOnly ? ndefStatus.readOnly : ndefStatus.readWrite, capacity };
  }

  async writeNdef(records: readonly NdefRecord[]): Promise<void> {
    const message = ndef.print({ records }, noBytes);
    const { start, content, capacity, isReadOnly } = await this.readStart();
    if (isReadOnly)
      throw new NDEFSDKError(NFCSDKErrorMsg.UnsupportedFeature, "the tag is read-only");
    if (message.length > capacity)
      throw new NDEFSDKError(NFCSDKErrorMsg.InvalidParameter, "the message is too long");
    const end = message.length < capacity ? terminatorTLV.print(undefined, noBytes) : noBytes;
    const written = join(content.subarray(0, start), ndefTLV.print(message, end));
    await this.writeContent(written, start + 1);
  }

  async makeReadonly(): Promise<void> {
    const { block, readOnly } = this.container;
    const container = await this.readBlocks(block, 1);
    container[readOnly.byte] = (container[readOnly.byte] ?? 0) | readOnly.bits;
    await this.writeBlock(block, container);
    await this.lockBlocks();
  }

  /**
   * Writes the length as 0 first and the real length last. So a tag that is taken away meanwhile never holds half a
   * message.
   */
  private async writeContent(content: Uint8Array, lengthAt: number): Promise<void> {
    const write = (at: number, bytes: Uint8Array) => {
      const data = new Uint8Array(blockSize);
      data.set(bytes.subarray(at, at + blockSize));
      return this.writeBlock(this.container.block + 1 + at / blockSize, data);
    };
    const lengthBlock = lengthAt - (lengthAt % blockSize);
    const empty = Uint8Array.from(content).fill(0, lengthAt, lengthAt + 1);
    await write(lengthBlock, empty);
    for (let at = 0; at < content.length; at += blockSize)
      if (at !== lengthBlock) await write(at, content);
    await write(lengthBlock, content);
  }

  /** Reads the container and the blocks after it, which tell where the message begins and how long it is. */
  private async readStart() {
    const { block, readOnly } = this.container;
    const bytes = await this.readBlocks(block, blocksUntilMessage);
    const content = bytes.subarray(blockSize);
    const start = messageStart(content);
    const room = (bytes[2] ?? 0) * 8 - start;
    return {
      isReadOnly: ((bytes[readOnly.byte] ?? 0) & readOnly.bits) === readOnly.bits,
      content,
      start,
      // From 255 bytes on a message has a head of 4 bytes instead of 2.
      capacity: Math.max(room - (room > 256 ? 4 : 2), 0),
    };
  }
}

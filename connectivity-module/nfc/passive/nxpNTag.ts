import type { NfcReader, NfcTag } from "#/platform/nfc/contract";

import { NdefChip } from "../drivers/ndefChip";
import {
  ntagOperations,
  type NtagVersion,
  NXPSDKError,
  ProductType,
} from "../drivers/ntagOperations";
import { ProductCode, Vendor } from "../drivers/productCode";
import { NFCSDKErrorMsg } from "../errors";
import { join, noBytes } from "../kit/codec";
import { hexToBytes } from "../kit/fields";

/** The chip's memory lies in pages of 4 bytes. */
const pageSize = 4;

export interface PagePosition {
  page: number;
  /** 0 to 3. */
  byte: number;
}

export interface LockConfig {
  area: "all" | "dynamic" | "static";
}

interface Chip {
  code: ProductCode;
  /** The page with the dynamic lock bytes, which protect the memory from page 16 on. `lockBytes` locks all of that. */
  lockPage: number;
  lockBytes: readonly [number, number, number];
}

/** By the storage size in the chip's answer to `getVersion`. */
const chips = new Map<number, Chip>([
  [15, { code: ProductCode.NxpNTag213, lockPage: 40, lockBytes: [255, 15, 63] }],
  [17, { code: ProductCode.NxpNTag215, lockPage: 130, lockBytes: [255, 0, 15] }],
  [19, { code: ProductCode.NxpNTag216, lockPage: 226, lockBytes: [255, 63, 127] }],
]);
const ntagSubtype = 2;

const unsupported = (cause: string) => new NXPSDKError(NFCSDKErrorMsg.UnsupportedTag, cause);

function uidOf({ id }: NfcTag): Uint8Array {
  if (!id) throw new NXPSDKError(NFCSDKErrorMsg.GeneralError, "No tag found");
  const uid = hexToBytes(id);
  if (uid.length !== 7 || uid[0] !== Vendor.NXP) throw unsupported("invalid nxp tag");
  return uid;
}

/** The chip of a passive tag. All that it stores for the app is an NDEF message. */
export class NxpNTag extends NdefChip {
  readonly uidString: string;
  protected readonly container = { block: 3, readOnly: { byte: 3, bits: 0x0f } };
  private readonly operations: ReturnType<typeof ntagOperations>;

  constructor(tag: NfcTag, reader: Pick<NfcReader, "getTag" | "transceive">) {
    super();
    this.uidString = tag.id;
    this.operations = ntagOperations(reader, uidOf(tag));
  }

  getVersion(): Promise<NtagVersion> {
    return this.operations.getVersion();
  }

  async getProductCode(): Promise<ProductCode> {
    return (await this.getChip()).code;
  }

  /** Both pages included. */
  readPage(start: number, end = start): Promise<Uint8Array> {
    return this.operations.readPages(start, end);
  }

  async writePage(page: number, data: Uint8Array): Promise<void> {
    if (data.length !== pageSize)
      throw new NXPSDKError(NFCSDKErrorMsg.InvalidParameter, "data should be 4 bytes long");
    await this.operations.writePage(page, data);
  }

  /** `start` and `end` are both included. Without `end`, reads to the end of the page. */
  async read(start: PagePosition, end?: PagePosition): Promise<Uint8Array> {
    const bytes = await this.readPage(start.page, end?.page);
    const unwanted = end ? pageSize - 1 - end.byte : 0;
    return bytes.subarray(start.byte, bytes.length - unwanted);
  }

  /** The chip writes only whole pages, so the neighbouring bytes in them are read first and written back. */
  async write({ page, byte }: PagePosition, bytes: Uint8Array): Promise<void> {
    if (bytes.length === 0) return;
    const head = byte > 0 ? (await this.readPage(page)).subarray(0, byte) : noBytes;
    const end = page * pageSize + byte + bytes.length;
    const used = end % pageSize;
    const tail =
      used > 0 ? (await this.readPage(Math.floor(end / pageSize))).subarray(used) : noBytes;
    const whole = join(head, bytes, tail);
    const writings = Array.from({ length: whole.length / pageSize }, (_, at) =>
      this.writePage(page + at, whole.subarray(at * pageSize, (at + 1) * pageSize)),
    );
    const failed = (await Promise.allSettled(writings)).find(({ status }) => status === "rejected");
    if (failed?.status === "rejected") throw failed.reason;
  }

  /** Locking cannot be undone. */
  async lock({ area }: LockConfig = { area: "all" }): Promise<void> {
    if (area !== "static") {
      const { lockPage, lockBytes } = await this.getChip();
      await this.write({ page: lockPage, byte: 0 }, Uint8Array.from(lockBytes));
    }
    if (area !== "dynamic") await this.write({ page: 2, byte: 2 }, Uint8Array.of(255, 255));
  }

  readSignature(): Promise<Uint8Array> {
    return this.operations.readSignature();
  }

  readBlocks(first: number, count: number): Promise<Uint8Array> {
    return this.readPage(first, first + count - 1);
  }

  protected writeBlock(block: number, data: Uint8Array): Promise<void> {
    return this.writePage(block, data);
  }

  protected lockBlocks(): Promise<void> {
    return this.lock();
  }

  private async getChip(): Promise<Chip> {
    const { vendorId, productType, productSubtype, storageSize } = await this.getVersion();
    if (vendorId !== Vendor.NXP) throw unsupported("not a nxp tag");
    if (productType !== ProductType.NTAG) throw unsupported("only support nxp ntag");
    if (productSubtype !== ntagSubtype) throw unsupported("wrong nxp ntag product subtype");
    const chip = chips.get(storageSize);
    if (!chip) throw unsupported("unsupported nxp tag");
    return chip;
  }
}

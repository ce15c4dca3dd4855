import type { NfcReader } from "#/platform/nfc/contract";

import { toHex } from "../../link/hex";
import { NFCSDKErrorBase, NFCSDKErrorMsg } from "../errors";
import { join, noBytes } from "../kit/codec";
import { startOf } from "./unexpectedAnswer";

export class NXPSDKError extends NFCSDKErrorBase {
  override name = "NXPSDKError";
}

/** What the chip says it is. */
export enum ProductType {
  NTAG = 4,
}

export interface NtagVersion {
  vendorId: number;
  productType: number;
  productSubtype: number;
  storageSize: number;
}

/** The chip's published commands. */
const commands = {
  getVersion: 0x60,
  readPages: 0x3a,
  writePage: 0xa2,
  readSignature: 0x3c,
} as const;

const pageSize = 4;
/** Phones accept answers of up to about 250 bytes. */
const pagesAtOnce = 60;
const acknowledged = 0x0a;

type Reader = Pick<NfcReader, "getTag" | "transceive">;

const failure = (cause: unknown) => new NXPSDKError(NFCSDKErrorMsg.TransceiveError, cause);

/** One exchange with the chip, which is to answer with `expected` bytes. */
async function send(reader: Reader, uid: Uint8Array, frame: number[], expected: number) {
  // These commands carry no UID, so another tag in the field would obey them.
  const tag = await reader.getTag().catch((error: unknown) => {
    throw failure(error);
  });
  if (tag?.id !== toHex(uid)) throw failure("another tag is in the field");
  const answer = await reader.transceive("NfcA", Uint8Array.from(frame)).catch((error: unknown) => {
    throw failure(error);
  });
  if (answer.length !== expected) throw failure(startOf(answer));
  return answer;
}

/** The commands for the passive tag with this UID of 7 bytes. Failures are `NXPSDKError`s. */
export const ntagOperations = (reader: Reader, uid: Uint8Array) => ({
  async getVersion(): Promise<NtagVersion> {
    const answer = await send(reader, uid, [commands.getVersion], 8);
    const [, vendorId = 0, productType = 0, productSubtype = 0, , , storageSize = 0] = answer;
    return { vendorId, productType, productSubtype, storageSize };
  },

  /** Reads from page `first` to page `last`, both included. */
  async readPages(first: number, last = first): Promise<Uint8Array> {
    let bytes: Uint8Array = noBytes;
    for (let from = first; from <= last; from += pagesAtOnce) {
      const to = Math.min(from + pagesAtOnce - 1, last);
      const size = (to - from + 1) * pageSize;
      bytes = join(bytes, await send(reader, uid, [commands.readPages, from, to], size));
    }
    return bytes;
  },

  async writePage(page: number, data: Uint8Array): Promise<void> {
    const [answer] = await send(reader, uid, [commands.writePage, page, ...data], 1);
    if (answer !== acknowledged) throw failure(`page ${page} was not written`);
  },

  readSignature: () => send(reader, uid, [commands.readSignature, 0], 32),
});

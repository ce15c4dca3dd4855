import { NfcError, type NfcReader, type NfcTag } from "#/platform/nfc/contract";

import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import { join, noBytes } from "../kit/codec";
import { hexToBytes, uint8 } from "../kit/fields";
import { ReplyTimeout, type ToolTagChip } from "./contract";
import { NdefChip } from "./ndefChip";
import { ProductCode } from "./productCode";
import {
  addressed,
  blockSize,
  chipMaker,
  commands,
  mailboxBits,
  registers,
  vccOnBit,
  wantedInfo,
} from "./st25dvCommands";
import { startOf } from "./unexpectedAnswer";

export interface SystemInfo {
  blocks: number;
  /** The number of the chip's model. Chips of different sizes can share it. */
  icReference: number;
}

/** Phones accept answers of up to about 250 bytes. */
const blocksAtOnce = 62;
const messageBytesAtOnce = blocksAtOnce * blockSize;
const pollMs = 20;

/** By `icReference` in hex and the number of blocks. */
const productCodes = new Map([
  ["24 128", ProductCode.St25DV04K],
  ["26 512", ProductCode.St25DV16K],
  ["26 2048", ProductCode.St25DV64K],
  ["50 128", ProductCode.St25DV04KC],
  ["51 512", ProductCode.St25DV16KC],
  ["51 2048", ProductCode.St25DV64KC],
]);

const failure = (cause: unknown) => new PTNfcSDKError(NFCSDKErrorMsg.TransceiveError, cause);
const low = (value: number) => value & 0xff;
const high = (value: number) => value >> 8;

/**
 * The chip with the given UID. No connection is kept: each command goes to whatever tag is in the field. It carries the
 * UID, so another tool never obeys a command that was meant for this one.
 */
export class St25DVTag extends NdefChip implements ToolTagChip<SystemInfo> {
  readonly uidString: string;
  protected readonly container = { block: 0, readOnly: { byte: 1, bits: 0x03 } };
  private readonly uid: Uint8Array;

  constructor(
    { id }: NfcTag,
    private readonly reader: Pick<NfcReader, "transceive">,
  ) {
    super();
    this.uidString = id;
    this.uid = hexToBytes(id);
  }

  async getSystemInfo(): Promise<SystemInfo> {
    const info = await this.send([commands.systemInfo, wantedInfo], [], 13);
    const [lastBlockLow = 0, lastBlockHigh = 0, , icReference = 0] = info.subarray(9);
    return { blocks: lastBlockLow + lastBlockHigh * 256 + 1, icReference };
  }

  getProductCode({ blocks, icReference }: SystemInfo): ProductCode {
    const code = productCodes.get(`${icReference.toString(16)} ${blocks}`);
    if (code === undefined)
      throw new PTNfcSDKError(NFCSDKErrorMsg.UnsupportedTag, `unknown chip ${icReference}`);
    return code;
  }

  async readEnergyHarvestStatus(): Promise<{ vccOn: boolean }> {
    return { vccOn: ((await this.readRegister(registers.energyHarvesting)) & vccOnBit) !== 0 };
  }

  async readBlocks(first: number, count: number): Promise<Uint8Array> {
    const parts: Uint8Array[] = [];
    for (let done = 0; done < count; done += blocksAtOnce) {
      const from = first + done;
      const last = Math.min(count - done, blocksAtOnce) - 1;
      const place = [low(from), high(from), low(last), high(last)];
      parts.push(await this.send([commands.readBlocks], place, (last + 1) * blockSize));
    }
    return join(...parts);
  }

  protected async writeBlock(block: number, data: Uint8Array): Promise<void> {
    await this.send([commands.writeBlock], [block, ...data]);
  }

  /** The chip can lock only its first blocks this way. */
  protected async lockBlocks(): Promise<void> {
    await this.send([commands.lockBlock], [0]);
  }

  /** Puts a mail into the mailbox and waits for the tool's reply. */
  async exchangeMail(mail: Uint8Array, timeout: number): Promise<Uint8Array> {
    // Switching the mailbox off empties it: a late reply to an earlier mail must not answer this one.
    await this.writeRegister(registers.mailbox, 0);
    await this.writeRegister(registers.mailbox, mailboxBits.enabled);
    await this.send([commands.writeMessage, chipMaker], uint8.print(mail.length - 1, mail));
    await this.waitForReply(timeout);
    return this.readMessage();
  }

  private async waitForReply(timeout: number): Promise<void> {
    const deadline = Date.now() + timeout;
    while (!((await this.readRegister(registers.mailbox)) & mailboxBits.toolHasWritten)) {
      if (Date.now() >= deadline) throw failure(new ReplyTimeout(timeout));
      await new Promise((resolve) => setTimeout(resolve, pollMs));
    }
  }

  private async readMessage(): Promise<Uint8Array> {
    const [last = 0] = await this.send([commands.readMessageLength, chipMaker], [], 1);
    const parts: Uint8Array[] = [];
    for (let from = 0; from <= last; from += messageBytesAtOnce) {
      const count = Math.min(last + 1 - from, messageBytesAtOnce);
      parts.push(await this.send([commands.readMessage, chipMaker], [from, count - 1], count));
    }
    return join(...parts);
  }

  private async readRegister(register: number): Promise<number> {
    const [value = 0] = await this.send([commands.readRegister, chipMaker], [register], 1);
    return value;
  }

  private async writeRegister(register: number, value: number): Promise<void> {
    await this.send([commands.writeRegister, chipMaker], [register, value]);
  }

  /** `command` stands before the UID, `content` behind it. The answer has exactly `expected` bytes. */
  private async send(
    command: readonly number[],
    content: Iterable<number>,
    expected = 0,
  ): Promise<Uint8Array> {
    const frame = Uint8Array.from([addressed, ...command, ...this.uid, ...content]);
    const answer = await this.reader.transceive("NfcV", frame).catch((error: unknown) => {
      throw error instanceof NfcError ? new PTNfcSDKError(error.kind, error) : failure(error);
    });
    const [flags = 1] = answer;
    if (flags & 1 || answer.length !== expected + 1) throw failure(new Error(startOf(answer)));
    return expected ? answer.slice(1) : noBytes;
  }
}

import { fromHex, toHex } from "#/connectivity-module/link/hex";
import {
  addressed,
  blockSize,
  chipMaker,
  commands,
  mailboxBits,
  registers,
  vccOnBit,
} from "#/connectivity-module/nfc/drivers/st25dvCommands";
import { join } from "#/connectivity-module/nfc/kit/codec";
import { uint16 } from "#/connectivity-module/nfc/kit/fields";
import { makerSettings } from "#/connectivity-module/nfc/makerSettings";
import { NfcError } from "#/platform/nfc/contract";

import type { HeldTag } from "./virtualReader";

const blocks = 512;
const icReference = 0x26;
const done = Uint8Array.of(0);
const refused = Uint8Array.of(1, 0x0f);

/** The chip in an NFC tool: its memory, mailbox and registers, accessed with the chip's published commands. */
export class VirtualTag implements HeldTag {
  readonly technology = "NfcV";
  readonly memory = new Uint8Array(blocks * blockSize);
  /** Whether the tool has power. */
  hasSupply = true;
  /** The tool's side of the mailbox. Undefined means that the tool stays silent. */
  answerMail: (mail: Uint8Array) => Uint8Array | undefined = () => undefined;
  private mailbox = 0;
  private message = new Uint8Array(0);
  private readonly lockedBlocks = new Set<number>();

  /** `uid` in hex. */
  constructor(public uid: string) {}

  setArea(area: keyof typeof makerSettings.areas, content: Uint8Array): void {
    const start = makerSettings.areas[area].firstBlock * blockSize;
    this.memory.set(uint16.print(content.length, content), start);
  }

  /** A tag ignores frames that are addressed to another one. */
  transceive(frame: Uint8Array): Promise<Uint8Array> {
    const [flags, command = 0] = frame;
    const parameters = command >= 0xa0 || command === commands.systemInfo ? 1 : 0;
    const content = frame.subarray(2 + parameters);
    if (flags !== addressed || toHex(content.subarray(0, 8)) !== this.uid)
      return Promise.reject(new NfcError("TransceiveError", "Tag was lost"));
    if (command >= 0xa0 && frame[2] !== chipMaker) return Promise.resolve(refused);
    return Promise.resolve(this.answer(command, content.subarray(8)));
  }

  private answer(command: number, content: Uint8Array): Uint8Array {
    const [first = 0, second = 0, third = 0, fourth = 0] = content;
    switch (command) {
      case commands.systemInfo: {
        const size = [(blocks - 1) & 0xff, (blocks - 1) >> 8, blockSize - 1];
        return Uint8Array.from([0, 0x0c, ...fromHex(this.uid), ...size, icReference]);
      }
      case commands.readBlocks: {
        const from = first + second * 256;
        const to = from + third + fourth * 256 + 1;
        if (to > blocks) return refused;
        return join(done, this.memory.subarray(from * blockSize, to * blockSize));
      }
      case commands.writeBlock:
        if (this.lockedBlocks.has(first)) return refused;
        this.memory.set(content.subarray(1), first * blockSize);
        return done;
      case commands.lockBlock:
        this.lockedBlocks.add(first);
        return done;
      case commands.readRegister:
        return Uint8Array.of(0, this.register(first));
      case commands.writeRegister:
        if (first !== registers.mailbox) return refused;
        this.mailbox = second & mailboxBits.enabled;
        return done;
      case commands.writeMessage:
        return this.takeMail(content.subarray(1));
      case commands.readMessageLength:
        return Uint8Array.of(0, this.message.length - 1);
      case commands.readMessage:
        return join(done, this.message.subarray(first, first + second + 1));
      default:
        return refused;
    }
  }

  private register(register: number): number {
    if (register === registers.mailbox) return this.mailbox;
    return this.hasSupply ? vccOnBit : 0;
  }

  private takeMail(mail: Uint8Array): Uint8Array {
    // The mailbox holds one message, and accepts none while it is off.
    if (this.mailbox !== mailboxBits.enabled) return refused;
    const reply = this.answerMail(mail);
    this.message = Uint8Array.from(reply ?? mail);
    this.mailbox |= reply ? mailboxBits.toolHasWritten : mailboxBits.phoneHasWritten;
    return done;
  }
}

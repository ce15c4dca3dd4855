import { commands, registers } from "#/connectivity-module/nfc/drivers/st25dvCommands";
import { makerSettings } from "#/connectivity-module/nfc/makerSettings";

import type { VirtualTag } from "./virtualTag";
import type { WireLog } from "./wireLog";

const namesOf = (codes: Record<string, number>) =>
  new Map(Object.entries(codes).map(([name, code]) => [code, name]));
const commandNames = namesOf(commands);
const registerNames = namesOf(registers);

const areaOf = (block: number) =>
  Object.entries(makerSettings.areas).findLast(([, { firstBlock }]) => firstBlock <= block)?.[0] ??
  "basicInfo";

/**
 * Describes the request in a frame, such as `readBlocks loggingData`. Its parameters follow the head and the tag's UID.
 */
function askedBy(frame: Uint8Array): string {
  const [, command = 0] = frame;
  const name = commandNames.get(command) ?? "unknown";
  switch (command) {
    case commands.readBlocks:
      return `${name} ${areaOf((frame[10] ?? 0) + (frame[11] ?? 0) * 256)}`;
    case commands.readRegister:
    case commands.writeRegister:
      return `${name} ${registerNames.get(frame[11] ?? 0)}`;
    default:
      return name;
  }
}

/** The contents of the chip's mailbox messages, for the wire log. */
export interface LastMails {
  phone: string;
  tool: string;
}

/** Forwards a frame to the chip, and logs it together with the answer. */
export async function passOn(
  frame: Uint8Array,
  { id, chip, wire, mails }: { id: string; chip: VirtualTag; wire: WireLog; mails?: LastMails },
): Promise<Uint8Array> {
  const [, command = 0] = frame;
  const asked = askedBy(frame);
  const answered = chip.transceive(frame);
  const isMail = mails && command === commands.writeMessage;
  wire.add(id, "phone", frame, isMail ? `${asked} ${mails.phone}` : asked);
  const answer = await answered;
  const isReply = mails && command === commands.readMessage;
  const result = answer[0] === 0 ? "done" : "refused";
  wire.add(id, "tool", answer, `${asked} ${isReply ? mails.tool : result}`);
  return answer;
}

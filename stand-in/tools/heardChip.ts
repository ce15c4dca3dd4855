import { commands } from "../../connectivity-module/nfc/drivers/st25dvCommands";
import type { VirtualTag } from "./virtualTag";
import type { WireLog } from "./wireLog";

const commandNames = new Map<number, string>(
  Object.entries(commands).map(([name, code]) => [code, name]),
);

/** What the mails in the chip say, for the list of what phone and tools say to each other. */
export interface LastMails {
  phone: string;
  tool: string;
}

/** Passes a frame on to the chip, and both it and the answer to the list. */
export async function passOn(
  frame: Uint8Array,
  { id, chip, wire, mails }: { id: string; chip: VirtualTag; wire: WireLog; mails?: LastMails },
): Promise<Uint8Array> {
  const [, command = 0] = frame;
  const name = commandNames.get(command) ?? "unknown";
  const answered = chip.transceive(frame);
  const isMail = mails && command === commands.writeMessage;
  wire.add(id, "phone", frame, isMail ? `${name} ${mails.phone}` : name);
  const answer = await answered;
  const isReply = mails && command === commands.readMessage;
  const result = answer[0] === 0 ? "done" : "refused";
  wire.add(id, "tool", answer, `${name} ${isReply ? mails.tool : result}`);
  return answer;
}

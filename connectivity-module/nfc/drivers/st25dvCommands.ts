import { Vendor } from "./productCode";

/** The chip's published commands: those of ISO 15693, and from 0xa0 on the maker's own. */
export const commands = {
  writeBlock: 0x21,
  lockBlock: 0x22,
  readBlocks: 0x33,
  systemInfo: 0x3b,
  writeMessage: 0xaa,
  readMessageLength: 0xab,
  readMessage: 0xac,
  readRegister: 0xad,
  writeRegister: 0xae,
} as const;

/** The maker's number, which follows the code of each of its own commands. */
export const chipMaker = Vendor.ST;

/** Request flags: only the tag with the UID in the frame answers, at the high data rate. */
export const addressed = 0x22;

export const blockSize = 4;

export const registers = { energyHarvesting: 0x02, mailbox: 0x0d } as const;

export const vccOnBit = 0x08;
export const mailboxBits = { enabled: 0x01, toolHasWritten: 0x02, phoneHasWritten: 0x04 } as const;

/** What to ask for with `systemInfo`: the size of the memory and the number of the chip's model. */
export const wantedInfo = 0x0c;

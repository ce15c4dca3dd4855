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

/** Stands behind each of the maker's own commands. */
export const chipMaker = Vendor.ST;

/** For the tag with the UID in the frame alone, at the high data rate. */
export const addressed = 0x22;

export const blockSize = 4;

export const registers = { energyHarvesting: 0x02, mailbox: 0x0d } as const;

export const vccOnBit = 0x08;
export const mailboxBits = { enabled: 0x01, toolHasWritten: 0x02, phoneHasWritten: 0x04 } as const;

/** Of `systemInfo`: the size of the memory and the chip's own number. */
export const wantedInfo = 0x0c;

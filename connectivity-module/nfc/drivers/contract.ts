import type { NdefRecord } from "../kit/ndef";
import type { ContentExtractor } from "./mailPayload";
import type { ProductCode } from "./productCode";

// What tag objects use of the drivers. Every call fails with a `TransceiveError` when the tag is gone.

/** The message that every phone can read from a tag. */
export interface NdefAccess {
  readNdef(): Promise<readonly NdefRecord[]>;
  /** `capacity` in bytes. */
  getNdefStatus(): Promise<{ status: number; capacity: number }>;
  /** In place of the message that is there. */
  writeNdef(records: readonly NdefRecord[]): Promise<void>;
  /** For good. */
  makeReadonly(): Promise<void>;
}

/** The chip of a tool's tag. What it tells as `SystemInfo` is only handed on. */
export interface ToolTagChip<SystemInfo = unknown> extends NdefAccess {
  /** Its UID in hex. */
  readonly uidString: string;
  getSystemInfo(): Promise<SystemInfo>;
  getProductCode(systemInfo: SystemInfo): ProductCode;
  /** `vccOn`: the tool has power. */
  readEnergyHarvestStatus(): Promise<{ vccOn: boolean }>;
}

/** Why a `TransceiveError` came about: the tool has said nothing in time. It may have obeyed all the same. */
export class ReplyTimeout extends Error {
  override name = "ReplyTimeout";

  constructor(timeoutMs: number) {
    super(`wait status timeout: no reply within ${timeoutMs} ms`);
  }
}

/**
 * Mails to the tool, and its replies. The first `next()` sends the mail that the conversation began with, each further one
 * the mail that it is given.
 */
export type Conversation = AsyncGenerator<Uint8Array | undefined, void, Uint8Array>;

/** The tool behind the chip: its memory, each area to the end of its last entry, and its mailbox. */
export interface ToolTagDriver {
  readonly stTag: ToolTagChip;
  readGeneralData(): Promise<Uint8Array>;
  readLoggingData(): Promise<Uint8Array>;
  readFeatureData(): Promise<Uint8Array>;
  /**
   * Fails with `PowerOff` before any mail when the tool has no power, and with a `TransceiveError` whose cause is a
   * `ReplyTimeout` when the tool does not answer in time.
   */
  conversation(firstMail: Uint8Array, extractor: ContentExtractor): Conversation;
}

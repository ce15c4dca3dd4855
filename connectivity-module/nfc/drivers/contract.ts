import type { NdefRecord } from "../kit/ndef";
import type { ContentExtractor } from "./mailPayload";
import type { ProductCode } from "./productCode";

// What tag objects use of the drivers. Every call fails with a `TransceiveError` when the tag is gone.

/** The message that every phone can read from a tag. */
export interface NdefAccess {
  readNdef(): Promise<readonly NdefRecord[]>;
  /** `capacity` in bytes. */
  getNdefStatus(): Promise<{ status: number; capacity: number }>;
  /** Replaces the message on the tag. */
  writeNdef(records: readonly NdefRecord[]): Promise<void>;
  /** Can't be undone. */
  makeReadonly(): Promise<void>;
}

/** The chip of a tool's tag. Callers only pass `SystemInfo` on to `getProductCode`. */
export interface ToolTagChip<SystemInfo = unknown> extends NdefAccess {
  /** Its UID in hex. */
  readonly uidString: string;
  getSystemInfo(): Promise<SystemInfo>;
  getProductCode(systemInfo: SystemInfo): ProductCode;
  /** `vccOn`: the tool has power. */
  readEnergyHarvestStatus(): Promise<{ vccOn: boolean }>;
}

/**
 * The cause of a `TransceiveError` when the tool did not reply in time. The tool may have carried out the request all
 * the same.
 */
export class ReplyTimeout extends Error {
  override name = "ReplyTimeout";

  constructor(timeoutMs: number) {
    super(`wait status timeout: no reply within ${timeoutMs} ms`);
  }
}

/**
 * An exchange of mails with the tool. The first `next()` sends the mail that the conversation was started with, each
 * later one the mail that is passed to it. Each returns the tool's reply.
 */
export type Conversation = AsyncGenerator<Uint8Array | undefined, void, Uint8Array>;

/** Access to the tool's memory areas, without the unused bytes at their ends, and to its mailbox. */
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

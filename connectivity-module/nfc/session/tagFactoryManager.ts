import type { NfcTag, NfcTechnology } from "#/platform/nfc/contract";

import { type NFCSDKErrorBase, NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import type { PtTag, TagFactory } from "../tags/tag";

/**
 * The further a factory got with a tag, the more its error says about the cause, and the higher it ranks. Errors that
 * are not listed rank highest.
 */
const ranks = new Map<string, number>([
  [NFCSDKErrorMsg.UnsupportedTag, -2],
  [NFCSDKErrorMsg.UnsupportedProtocol, -1],
  [NFCSDKErrorMsg.UnsupportedTool, 0],
]);
const rankOf = ({ message }: NFCSDKErrorBase) => ranks.get(message) ?? 1;

/** Offers a tag to its factories in turn, until one of them recognises it. */
export class TagFactoryManager {
  readonly tagFactories: TagFactory[] = [];

  register(factory: TagFactory): void {
    this.tagFactories.push(factory);
  }

  reset(): void {
    this.tagFactories.length = 0;
  }

  requiredTechnologies(): NfcTechnology[] {
    return [...new Set(this.tagFactories.flatMap((factory) => factory.requiredTechnologies))];
  }

  async create(tag: NfcTag, technology: NfcTechnology): Promise<PtTag> {
    const failures: NFCSDKErrorBase[] = [];
    for (const factory of this.tagFactories) {
      try {
        return await factory.create(tag, technology);
      } catch (error) {
        failures.push(PTNfcSDKError.from(error));
      }
    }
    const [first, ...others] = failures;
    if (!first) throw new Error("No tag factory is registered");
    throw others.reduce((most, next) => (rankOf(next) >= rankOf(most) ? next : most), first);
  }
}

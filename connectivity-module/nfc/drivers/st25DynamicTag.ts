import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import { join } from "../kit/codec";
import { uint16 } from "../kit/fields";
import { makerSettings } from "../makerSettings";
import type { Conversation, ToolTagDriver } from "./contract";
import type { ContentExtractor } from "./mailPayload";
import { blockSize } from "./st25dvCommands";
import type { St25DVTag } from "./st25dvTag";

/** The tool behind the chip. */
export class St25DynamicTag implements ToolTagDriver {
  constructor(readonly stTag: St25DVTag) {}

  readGeneralData(): Promise<Uint8Array> {
    return this.readArea(makerSettings.areas.generalData);
  }

  readLoggingData(): Promise<Uint8Array> {
    return this.readArea(makerSettings.areas.loggingData);
  }

  readFeatureData(): Promise<Uint8Array> {
    return this.readArea(makerSettings.areas.featureData);
  }

  async *conversation(firstMail: Uint8Array, extractor: ContentExtractor): Conversation {
    const { vccOn } = await this.stTag.readEnergyHarvestStatus();
    if (!vccOn) throw new PTNfcSDKError(NFCSDKErrorMsg.PowerOff);
    let mail = firstMail;
    for (;;) {
      const reply = await this.stTag.exchangeMail(extractor.wrap(mail), extractor.timeout);
      mail = yield extractor.extract(reply);
    }
  }

  /** The first two bytes of an area tell how many bytes after them are in use. */
  private async readArea({ firstBlock, blocks }: { firstBlock: number; blocks: number }) {
    const start = await this.stTag.readBlocks(firstBlock, 1);
    const [used, content] = uint16.parse(start);
    const usedBlocks = Math.ceil((used + 2) / blockSize);
    if (usedBlocks > blocks)
      throw new PTNfcSDKError(NFCSDKErrorMsg.ParsingError, `An area of ${used} bytes is too long`);
    const rest = await this.stTag.readBlocks(firstBlock + 1, usedBlocks - 1);
    return join(content, rest).subarray(0, used);
  }
}

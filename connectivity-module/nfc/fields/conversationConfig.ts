import {
  type ContentExtractor,
  mailPayload,
  type MailPayloadConfig,
  mailPayloadV2,
} from "../drivers/mailPayload";
import { ParsingError } from "../kit/codec";
import { hexToBytes } from "../kit/fields";
import { DynamicProtocolVersion } from "../protocolVersions";
import { ParserContext } from "./environment";

/** How the mails of one conversation are wrapped. */
export interface MailConversationConfig extends Partial<MailPayloadConfig> {
  protocolVersion: string;
  /** From protocol 2.2.0 on: the session number, and the tool's identity bytes as the key. */
  v2?: { sn: Uint8Array; key: Uint8Array };
}

const defaultConfig = {
  timeout: 2000,
  manualCrc: false,
  manualObfuscate: false,
  protocolVersion: DynamicProtocolVersion.V2_1_4,
} satisfies MailConversationConfig;

export const MailConversationConfig = {
  defaultConfig,

  /** `ptid` in hex. */
  createConfig(protocolVersion: string, ptid?: string, sn?: Uint8Array): MailConversationConfig {
    if (!ParserContext.isV2({ protocolVersion })) return { protocolVersion };
    if (!ptid || !sn) throw new ParsingError("ptid and sn is required for v2");
    return { protocolVersion, v2: { sn, key: hexToBytes(ptid) } };
  },

  createContentExtractor(
    config: MailConversationConfig = defaultConfig,
    first = 0,
    stepToReply = 1,
    stepToNextMail = 1,
  ): ContentExtractor {
    const { v2, timeout, manualCrc, manualObfuscate } = { ...defaultConfig, ...config };
    const settings = { timeout, manualCrc, manualObfuscate };
    return v2
      ? mailPayloadV2(v2.sn, v2.key, settings, first, stepToReply, stepToNextMail)
      : mailPayload(settings);
  },
};

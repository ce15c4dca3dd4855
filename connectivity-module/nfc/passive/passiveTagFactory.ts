import { nfcReader } from "#/platform/nfc";
import type { NfcTag, NfcTechnology } from "#/platform/nfc/contract";

import { NFCSDKErrorBase, NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import { isVersionWithin, PassiveProtocolVersion } from "../protocolVersions";
import type { TagFactory } from "../tags/tag";
import { NxpNTag } from "./nxpNTag";
import { PassiveNTag } from "./passiveNTag";
import { readOwnInfo } from "./readOwnInfo";

const { UnsupportedTag, UnsupportedProtocol } = NFCSDKErrorMsg;

async function checkChip(nTag: NxpNTag): Promise<void> {
  try {
    await nTag.getProductCode();
  } catch (error) {
    throw new PTNfcSDKError(
      UnsupportedTag,
      error instanceof NFCSDKErrorBase ? error.cause : String(error),
    );
  }
}

/** Recognises the tags of tools without electronics. Accepts blank tags too, so that the app can write them. */
export class PassiveTagFactory implements TagFactory {
  readonly requiredTechnologies: readonly NfcTechnology[] = ["NfcA"];

  constructor(private readonly reader = nfcReader) {}

  async create(tag: NfcTag, technology: NfcTechnology): Promise<PassiveNTag> {
    if (!this.requiredTechnologies.includes(technology))
      throw new PTNfcSDKError(UnsupportedTag, "not a passive tag");
    const nTag = new NxpNTag(tag, this.reader());
    await checkChip(nTag);
    const info = await readOwnInfo(nTag, "short");
    if (!info) return new PassiveNTag(nTag);
    const { protocolVersion } = info;
    if (!protocolVersion)
      throw new PTNfcSDKError(UnsupportedTag, "unknown passive protocol version");
    if (!isVersionWithin(PassiveProtocolVersion, protocolVersion))
      throw new PTNfcSDKError(
        UnsupportedProtocol,
        `unsupported passive protocol version ${protocolVersion}`,
      );
    return new PassiveNTag(nTag, info);
  }
}

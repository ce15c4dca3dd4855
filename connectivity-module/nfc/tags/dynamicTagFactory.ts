import { nfcReader } from "#/platform/nfc";
import type { NfcTag, NfcTechnology } from "#/platform/nfc/contract";

import { Logger } from "../../link/logger";
import { SerialQueue } from "../../link/serialQueue";
import { St25DVTag } from "../drivers/st25dvTag";
import { St25DynamicTag } from "../drivers/st25DynamicTag";
import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import { Environment } from "../fields/environment";
import { DynamicProtocolVersion, isVersionWithin } from "../protocolVersions";
import { readBasicInfo } from "./basicInfoRecords";
import { DynamicTag, type SharedByTags } from "./dynamicTag";
import type { TagFactory } from "./tag";

const log = (step: string) => Logger.debug(`Tag Lifecycle - dynamic - ${step}`);

/** Recognises tools that are read and set through their tag. */
export class DynamicTagFactory implements TagFactory {
  readonly requiredTechnologies: readonly NfcTechnology[] = ["NfcV"];
  /** By UID. A tool is identified only on its first tap. */
  private readonly cache = new Map<string, DynamicTag>();
  private readonly shared: SharedByTags;

  /** Makes `env` the environment of the codecs. `supportEmulator` tells whether emulated tools are accepted. */
  constructor(
    env: Environment,
    private readonly supportEmulator: () => boolean,
    private readonly reader = nfcReader,
  ) {
    Environment.set(env);
    this.shared = { env, queue: new SerialQueue() };
  }

  async create(tag: NfcTag, technology: NfcTechnology): Promise<DynamicTag> {
    log("trying to create");
    const cached = this.cache.get(tag.id);
    if (cached) log("returning cached");
    const found = cached ?? (await this.recognise(tag, technology));
    found.enterContext();
    this.cache.set(tag.id, found);
    return found;
  }

  private async recognise(tag: NfcTag, technology: NfcTechnology): Promise<DynamicTag> {
    const { UnsupportedTag, UnsupportedProtocol } = NFCSDKErrorMsg;
    if (!this.requiredTechnologies.includes(technology))
      throw new PTNfcSDKError(UnsupportedTag, "not a dynamic tag");
    const chip = new St25DVTag(tag, this.reader());
    // Refuses chips that the app does not know.
    chip.getProductCode(await chip.getSystemInfo());
    const { protocolVersion, ...basicInfo } = await readBasicInfo(chip, "short");
    if (!protocolVersion)
      throw new PTNfcSDKError(UnsupportedTag, "unknown dynamic protocol version");
    if (!isVersionWithin(DynamicProtocolVersion, protocolVersion))
      throw new PTNfcSDKError(
        UnsupportedProtocol,
        `unsupported dynamic protocol version ${protocolVersion}`,
      );
    return DynamicTag.init(
      new St25DynamicTag(chip),
      this.shared,
      { ...basicInfo, protocolVersion },
      this.supportEmulator(),
    );
  }
}

import { Logger } from "../../link/logger";
import type { SerialQueue } from "../../link/serialQueue";
import type { CapabilityName } from "../../vocabulary/nfcCapabilities";
import { CapabilityBasedTag } from "../capabilities";
import type { ToolTagDriver } from "../drivers/contract";
import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import type { Environment } from "../fields/environment";
import { area2, type GeneralDataValues } from "../fields/generalDataArea";
import type { MailValues } from "../fields/mail";
import { Response } from "../fields/mailResult";
import type { BasicInfo } from "./basicInfo";
import { identifyTool } from "./identifyTool";
import { mailConversation } from "./mailConversation";
import { isToldByMail, parseArea, readCapabilities, type ToolSources } from "./readResolvers";
import { checkSettings } from "./settingsCheck";
import type { PtTag } from "./tag";
import type { ToolValues } from "./toolValues";

type VersionedInfo = Partial<BasicInfo> & Pick<BasicInfo, "protocolVersion">;

export interface SharedByTags {
  env: Environment;
  /** The codecs serve one tag at a time, so the reads and writes of all tools wait in one queue. */
  queue: SerialQueue;
}

const unsupported = (text: string) => new PTNfcSDKError(NFCSDKErrorMsg.UnsupportedFeature, text);

/** A tool that is read and set through its tag. The same object is used again for each later tap. */
export class DynamicTag extends CapabilityBasedTag implements PtTag, ToolSources {
  private constructor(
    readonly tool: ToolTagDriver,
    private readonly shared: SharedByTags,
    readonly generalData: GeneralDataValues,
    readonly basicInfo: VersionedInfo,
    readonly elo: string,
  ) {
    super();
  }

  static async init(
    tool: ToolTagDriver,
    shared: SharedByTags,
    basicInfo: VersionedInfo,
    supportEmulator: boolean,
  ): Promise<DynamicTag> {
    const generalData = parseArea(area2, await tool.readGeneralData());
    const known = identifyTool(generalData, supportEmulator);
    const info = { ...basicInfo, ...known.basicInfo };
    const tag = new DynamicTag(tool, shared, generalData, info, known.elo);
    tag.capabilities = known.capabilities;
    return tag;
  }

  get id(): string {
    return this.tool.stTag.uidString;
  }

  /** Switches the codecs to this tag. */
  enterContext(): void {
    const { protocolVersion } = this.basicInfo;
    Object.assign(this.shared.env.context, { uid: this.id, protocolVersion });
  }

  async read(...names: CapabilityName[]): Promise<ToolValues> {
    const readable = this.readableCapabilities;
    const refused = names.filter((name) => !readable.includes(name));
    if (refused.length > 0) throw unsupported(`cannot read ${refused.join(",")}`);
    const wanted = names.length > 0 ? names : readable.filter((name) => !isToldByMail(name));
    return this.shared.queue.run(() => readCapabilities(this, wanted));
  }

  async write(values: ToolValues): Promise<void> {
    const writeable: readonly string[] = this.writeableCapabilities;
    const refused = Object.keys(values).filter((name) => !writeable.includes(name));
    if (refused.length > 0) throw unsupported(`cannot write ${refused.join(",")}`);
    Logger.debug("write", JSON.stringify(values));
    await this.shared.queue.run(async () => {
      const answers = new Map(Object.entries(await this.mailConversation(values)));
      const isUnconfirmed = ([name]: [string, unknown]) => {
        const answer = answers.get(name);
        return !answer || !Response.isResponse(answer);
      };
      const unconfirmed = Object.entries(values).filter(isUnconfirmed);
      await checkSettings(this.tool, Object.fromEntries(unconfirmed));
    });
  }

  mailConversation(messages: MailValues): Promise<MailValues> {
    this.enterContext();
    const { protocolVersion } = this.basicInfo;
    const addressee = { protocolVersion, ptid: this.generalData.PTID?.ptid };
    return mailConversation(this.tool, this.shared.env, addressee, messages);
  }

  /** No tool offers anything to execute yet. */
  async execute(name: CapabilityName): Promise<void> {
    const isOffered = this.executableCapabilities.includes(name);
    throw unsupported(isOffered ? "unimplemented" : `cannot execute ${name}`);
  }
}

import type { CapabilityName } from "../../vocabulary/nfcCapabilities";
import { CapabilityActions, CapabilityBasedTag, type CapabilityRights } from "../capabilities";
import { ndefStatus } from "../drivers/ndefChip";
import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import { type BasicInfo, moduleTypeName } from "../tags/basicInfo";
import type { PtTag } from "../tags/tag";
import type { BasicInfoStatus, ToolValues } from "../tags/toolValues";
import type { NxpNTag } from "./nxpNTag";
import { readOwnInfo } from "./readOwnInfo";
import { writeBasicInfo } from "./writeBasicInfo";

const rights: CapabilityRights = new Map<CapabilityName, CapabilityActions>([
  ["BASIC_INFO", CapabilityActions.ReadWrite],
  ["MODULE_TYPE_NAME", CapabilityActions.Read],
  ["LOCK_BASIC_INFO", CapabilityActions.Execute],
  ["BASIC_INFO_STATUS", CapabilityActions.Read],
]);

const notSupported = () => new PTNfcSDKError(NFCSDKErrorMsg.UnsupportedFeature, "not supported");

/** The tag of a tool without electronics. It only tells what tool it is on. */
export class PassiveNTag extends CapabilityBasedTag implements PtTag {
  override readonly capabilities = rights;

  /** `basicInfo` is what was read when the tag was recognised. It is empty for a blank tag. */
  constructor(
    readonly nTag: NxpNTag,
    readonly basicInfo: Partial<BasicInfo> = {},
  ) {
    super();
  }

  get id(): string {
    return this.nTag.uidString;
  }

  async read(...names: CapabilityName[]): Promise<ToolValues> {
    const values: ToolValues = {};
    for (const name of names.length > 0 ? names : this.readableCapabilities) {
      if (name === "BASIC_INFO" || name === "MODULE_TYPE_NAME") {
        values.BASIC_INFO ??= await readOwnInfo(this.nTag);
        values.MODULE_TYPE_NAME ??= moduleTypeName(values.BASIC_INFO?.moduleType);
      } else if (name === "BASIC_INFO_STATUS") {
        values.BASIC_INFO_STATUS = await this.readStatus();
      } else {
        throw notSupported();
      }
    }
    return values;
  }

  async write({ BASIC_INFO: info }: ToolValues): Promise<void> {
    if (!info) throw notSupported();
    await writeBasicInfo(this.nTag, info);
  }

  async execute(name: CapabilityName): Promise<void> {
    if (name !== "LOCK_BASIC_INFO") throw notSupported();
    await this.nTag.makeReadonly();
  }

  private async readStatus(): Promise<BasicInfoStatus> {
    const { status, capacity } = await this.nTag.getNdefStatus();
    return { locked: status !== ndefStatus.readWrite, availableStorage: capacity };
  }
}

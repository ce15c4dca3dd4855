import type { NfcTag, NfcTechnology } from "#/platform/nfc/contract";

import type { CapabilityName } from "../../vocabulary/nfcCapabilities";
import type { CapabilityRights } from "../capabilities";
import type { BasicInfo } from "./basicInfo";
import type { ToolValues } from "./toolValues";

/** A tag that was recognised. */
export interface PtTag {
  /** Its UID in hex. */
  readonly id: string;
  readonly capabilities: CapabilityRights;
  readonly basicInfo: Partial<BasicInfo>;
  /** Without names: all that can be read without asking the tool itself. */
  read(...names: CapabilityName[]): Promise<ToolValues>;
  write(values: ToolValues): Promise<void>;
  execute(name: CapabilityName, value?: unknown): Promise<void>;
}

/** Recognises one kind of tag. */
export interface TagFactory {
  /** The best one first. */
  readonly requiredTechnologies: readonly NfcTechnology[];
  /** Fails with an error of the library when the tag is of another kind. */
  create(tag: NfcTag, technology: NfcTechnology): Promise<PtTag>;
}

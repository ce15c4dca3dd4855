import { EventEmitter } from "../../link/eventEmitter";
import type { CapabilityName } from "../../vocabulary/nfcCapabilities";
import type { CapabilityRights } from "../capabilities";
import { type NFCSDKErrorBase, PTNfcSDKError } from "../errors";
import type { BasicInfo } from "../tags/basicInfo";
import type { PtTag } from "../tags/tag";
import type { ToolValues } from "../tags/toolValues";

/** Events of the NFC library with what each carries. */
export interface NFCEvents {
  TAG_TAP_REQUESTED: [];
  TAG_DISCOVERED: [tag: { id: string }];
  TAG_SESSION_STARTED: [session: TagSession];
  TAG_SESSION_ERROR: [error: NFCSDKErrorBase];
  TAG_SESSION_END: [];
}

export class NFCEventEmitter extends EventEmitter<NFCEvents> {}

/** One tapped tool. It can be read and set until its request ends. */
export class TagSession {
  constructor(
    private readonly tag: PtTag,
    private readonly eventEmitter: NFCEventEmitter,
  ) {}

  /** The tag's UID in hex. */
  get id(): string {
    return this.tag.id;
  }

  /** What the tool allows. */
  get capabilities(): CapabilityRights {
    return this.tag.capabilities;
  }

  get basicInfo(): Partial<BasicInfo> {
    return this.tag.basicInfo;
  }

  /** Without names, reads everything that can be read without a mail to the tool. */
  read(...names: CapabilityName[]): Promise<ToolValues> {
    return this.announced(this.tag.read(...names));
  }

  /** Only the given members of a setting change. */
  write(values: ToolValues): Promise<void>;
  write<Name extends keyof ToolValues>(name: Name, value: ToolValues[Name]): Promise<void>;
  write(what: keyof ToolValues | ToolValues, value?: unknown): Promise<void> {
    return this.announced(this.tag.write(typeof what === "string" ? { [what]: value } : what));
  }

  execute(name: CapabilityName, value?: unknown): Promise<void> {
    return this.announced(this.tag.execute(name, value));
  }

  private async announced<Result>(operation: Promise<Result>): Promise<Result> {
    try {
      return await operation;
    } catch (error) {
      const failure = PTNfcSDKError.from(error);
      this.eventEmitter.emit("TAG_SESSION_ERROR", failure);
      throw failure;
    }
  }
}

import { links } from "#/platform/links";
import { nfcReader } from "#/platform/nfc";

import { Logger } from "../../link/logger";
import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import type { TagFactoryManager } from "./tagFactoryManager";
import { type NFCEventEmitter, TagSession } from "./tagSession";

/** Owns the phone's NFC reader. A request stays open, also after a failure, until `endSession`. */
export class NfcManager {
  constructor(
    readonly tagFactoryManager: TagFactoryManager,
    readonly eventEmitter: NFCEventEmitter,
    private readonly reader = nfcReader,
  ) {
    // This fails on phones without NFC. Each request tries to start the reader again, and reports the failure to its
    // caller.
    this.reader()
      .start()
      .catch((error: unknown) => Logger.info("NFC has not started", error));
  }

  /** Waits for a tool. Calls `onDiscovered` with the tag's id before the tool is recognised. */
  async startSession(
    alertText = "Please tap the tool",
    onDiscovered?: (tag: { id: string }) => void,
  ): Promise<TagSession> {
    this.eventEmitter.emit("TAG_TAP_REQUESTED");
    try {
      const technologies = this.tagFactoryManager.requiredTechnologies();
      const technology = await this.reader().requestTechnology(technologies, alertText);
      if (!technology)
        throw new PTNfcSDKError(NFCSDKErrorMsg.UnsupportedTag, "no supported nfc tech");
      Logger.debug(`Tag Lifecycle - init session: requested tech: ${technology}`);
      const tag = await this.reader().getTag();
      if (!tag) throw new PTNfcSDKError(NFCSDKErrorMsg.UnsupportedTag, "no tag found");
      const { id } = tag;
      onDiscovered?.({ id });
      this.eventEmitter.emit("TAG_DISCOVERED", { id });
      Logger.debug(`Tag Lifecycle - ${tag.techTypes.join(", ")}; type: ${tag.type ?? "unknown"}`);
      const found = await this.tagFactoryManager.create(tag, technology);
      const session = new TagSession(found, this.eventEmitter);
      this.eventEmitter.emit("TAG_SESSION_STARTED", session);
      return session;
    } catch (error) {
      Logger.error("startSession", error);
      const failure = PTNfcSDKError.from(error);
      this.eventEmitter.emit("TAG_SESSION_ERROR", failure);
      throw failure;
    }
  }

  /** Closes the phone's NFC sheet with a message. Does nothing on phones without such a sheet. */
  invalidateSession(message = "Operation Failed"): Promise<void> {
    return this.reader().invalidate(message);
  }

  async endSession(): Promise<void> {
    await this.reader().cancelRequest();
    this.eventEmitter.emit("TAG_SESSION_END");
  }

  cancelSession(): Promise<void> {
    return this.endSession();
  }

  /** Changes the text in the NFC sheet while a request waits. */
  setSessionMessage(message: string): Promise<void> {
    return this.reader().setAlertText(message);
  }

  async checkAbility(): Promise<{ supported: boolean; enabled: boolean }> {
    const supported = await this.reader().isSupported();
    return { supported, enabled: await this.reader().isEnabled() };
  }

  async openAndroidNFCSettings(): Promise<void> {
    await links.openSystemSettings("nfc");
  }
}

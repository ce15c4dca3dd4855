import {
  NfcError,
  type NfcReader,
  type NfcTechnology,
  withoutSheet,
} from "#/platform/nfc/contract";

/** Something that can be held to the phone. */
export interface HeldTag {
  /** In hex. */
  readonly uid: string;
  readonly technology: NfcTechnology;
  /** Called when a request is about to find it. */
  meet?(): void;
  transceive(frame: Uint8Array): Promise<Uint8Array>;
}

interface Request {
  technologies: readonly NfcTechnology[];
  found(technology?: NfcTechnology): void;
  fail(error: NfcError): void;
}

/** The phone's NFC reader, and the one tag that may be at the phone. */
export class VirtualReader implements NfcReader {
  readonly setAlertText = withoutSheet.setAlertText;
  readonly invalidate = withoutSheet.invalidate;
  private isOn = true;
  private held: HeldTag | undefined;
  /** Open from the call to its cancel, even after a tag was found. */
  private request: Request | undefined;

  hold(tag: HeldTag): void {
    this.held = tag;
    this.look();
  }

  takeAway(): void {
    this.held = undefined;
  }

  /** Turns the phone's NFC on or off. */
  switch(isOn: boolean): void {
    this.isOn = isOn;
    if (!isOn) this.end("RadioDisabled");
  }

  start(): Promise<void> {
    return Promise.resolve();
  }

  isSupported(): Promise<boolean> {
    return Promise.resolve(true);
  }

  isEnabled(): Promise<boolean> {
    return Promise.resolve(this.isOn);
  }

  requestTechnology(technologies: readonly NfcTechnology[]): Promise<NfcTechnology | undefined> {
    if (!this.isOn) return Promise.reject(new NfcError("RadioDisabled"));
    if (this.request) return Promise.reject(new Error("The phone waits for a tag already."));
    return new Promise((found, fail) => {
      this.request = { technologies, found, fail };
      this.look();
    });
  }

  getTag(): ReturnType<NfcReader["getTag"]> {
    const tag = this.request && this.held;
    return Promise.resolve(tag && { id: tag.uid, techTypes: [tag.technology] });
  }

  cancelRequest(): Promise<void> {
    this.end("UserCancel");
    return Promise.resolve();
  }

  transceive(technology: NfcTechnology, frame: Uint8Array): Promise<Uint8Array> {
    if (!this.isOn || !this.request || this.held?.technology !== technology)
      return Promise.reject(new NfcError("TransceiveError", "Tag was lost"));
    return this.held.transceive(frame);
  }

  private look(): void {
    const { held, request } = this;
    if (!held || !request) return;
    held.meet?.();
    request.found(request.technologies.find((each) => each === held.technology));
  }

  /** A request that has found its tag does not end by this, but the tag can no longer be reached. */
  private end(kind: "UserCancel" | "RadioDisabled"): void {
    this.request?.fail(new NfcError(kind));
    this.request = undefined;
  }
}

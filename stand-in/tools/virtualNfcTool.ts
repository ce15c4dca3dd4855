import { toHex } from "#/connectivity-module/link/hex";
import {
  mailPayload,
  type SessionMail,
  sessionPayload,
} from "#/connectivity-module/nfc/drivers/mailPayload";
import type { DatalogValues } from "#/connectivity-module/nfc/fields/datalogArea";
import { Environment, ParserContext } from "#/connectivity-module/nfc/fields/environment";
import { area4, type FeatureValues } from "#/connectivity-module/nfc/fields/features";
import { StatusEvent } from "#/connectivity-module/nfc/fields/featureValues";
import { Ostrel } from "#/connectivity-module/nfc/fields/handshake";
import { mail as mailCodec, type MailValues } from "#/connectivity-module/nfc/fields/mail";
import { Response } from "#/connectivity-module/nfc/fields/mailResult";
import { ToolIdentityUUID } from "#/connectivity-module/nfc/fields/toolIdentityUUID";
import { noBytes, ParsingError } from "#/connectivity-module/nfc/kit/codec";
import { OMNI } from "#/connectivity-module/nfc/kit/fields";
import { PTID } from "#/connectivity-module/vocabulary/toolIdentity";

import { passOn } from "./heardChip";
import type { NfcToolPlan } from "./nfcToolPlans";
import {
  basicInfoBytes,
  countsAfter,
  countsAfterService,
  firstCounts,
  generalDataBytes,
  loggingDataBytes,
} from "./toolMemory";
import type { HeldTag } from "./virtualReader";
import { VirtualTag } from "./virtualTag";
import type { WireLog } from "./wireLog";

/**
 * The next fault: the handshake gets no answer, a setting is refused, the next tap shows another tool or a future
 * version, a setting is stored but not confirmed, or neither, or the tool is off until it is woken.
 */
export type NfcFault =
  | "timeout"
  | "refused"
  | "wrongTool"
  | "unsupported"
  | "unconfirmed"
  | "lost"
  | "off";

export interface NfcStatus {
  error?: (keyof typeof StatusEvent)[];
  warning?: (keyof typeof StatusEvent)[];
}

/**
 * Something that happens to a tool without the phone: it shows a status, its settings or counters change, or it works
 * for some hours.
 */
export type NfcToolEvent =
  | NfcStatus
  | { holds: FeatureValues & DatalogValues }
  | { hoursLater: number };

/** What a tool remembers between taps. */
export interface NfcToolMemory {
  isOff: boolean;
  toolUuid: string;
  settings: FeatureValues;
  counts: DatalogValues;
}

const payloadConfig = { manualCrc: false, manualObfuscate: false };
const tomorrow = "99.0.0";

/** Returns undefined when the phone has written something that this tool can't read. */
function ifReadable<Value>(read: () => Value): Value | undefined {
  try {
    return read();
  } catch (error) {
    if (error instanceof ParsingError) return undefined;
    throw error;
  }
}

let strangers = 0;
/** The UID of a tag that no phone has seen. */
const newUid = () => `${(++strangers).toString(16).padStart(12, "0")}02e0`;

/** A tool that is set by NFC: the contents of its chip, and its answers to mailbox messages. */
export class VirtualNfcTool implements HeldTag {
  readonly technology = "NfcV";
  settings: FeatureValues;
  private counts: DatalogValues = {};
  private readonly ownUid = newUid();
  private readonly chip = new VirtualTag(this.ownUid);
  private readonly identity: Uint8Array;
  private readonly isV2: boolean;
  private toolUuid: string;
  private fault: NfcFault | undefined;
  /** The phone must prove that it has read this. */
  private challenge: string | undefined;
  private readonly mails = { phone: "", tool: "" };

  constructor(
    private readonly plan: NfcToolPlan,
    private readonly wire: WireLog,
    memory?: NfcToolMemory,
  ) {
    this.settings = memory?.settings ?? plan.settings;
    this.toolUuid = memory?.toolUuid ?? OMNI;
    this.chip.hasSupply = !memory?.isOff;
    this.isV2 = ParserContext.isV2(plan);
    this.identity = PTID.encode({ bareToolNumber: plan.number, serialNumber: plan.serialNumber });
    this.chip.setArea("generalData", generalDataBytes(plan, this.toolUuid));
    this.count(memory?.counts ?? firstCounts(plan));
    this.set({});
    this.chip.answerMail = (mail) => ifReadable(() => this.answerMail(mail));
  }

  /** To create the same tool again later. */
  get memory(): NfcToolMemory {
    const { isOff, toolUuid, settings, counts } = this;
    return { isOff, toolUuid, settings, counts };
  }

  get uid(): string {
    return this.chip.uid;
  }

  get isOff(): boolean {
    return !this.chip.hasSupply;
  }

  wake(): void {
    this.chip.hasSupply = true;
  }

  fail(how: NfcFault): void {
    if (how === "off") this.chip.hasSupply = false;
    else this.fault = how;
  }

  send(event: NfcToolEvent): void {
    if ("holds" in event) this.hold(event.holds);
    else if ("hoursLater" in event) this.work(event.hoursLater);
    else this.show(event);
  }

  private hold(held: FeatureValues & DatalogValues): void {
    for (const [name, value] of Object.entries(held)) {
      if (Object.hasOwn(this.counts, name)) this.count({ ...this.counts, [name]: value });
      else if (Object.hasOwn(this.settings, name))
        this.set({
          [name]: { ...this.settings[name as keyof FeatureValues], ...(value as object) },
        });
      else throw new Error(`The tool holds no "${name}".`);
    }
  }

  private work(hours: number): void {
    this.count(countsAfter(this.counts, hours));
    const { SERVICE_REMINDER_SETTINGS: reminder } = this.settings;
    if (!reminder) return;
    const { serviceReminderCounterCurrentValue: minutes = 0 } = reminder;
    const worked = { serviceReminderCounterCurrentValue: minutes + 60 * hours };
    this.set({ SERVICE_REMINDER_SETTINGS: { ...reminder, ...worked } });
  }

  private show({ error = [], warning = [] }: NfcStatus): void {
    const codes = (names: readonly (keyof typeof StatusEvent)[]) =>
      Array.from({ length: 4 }, (_, at) => StatusEvent[names[at] ?? "UNDEFINED"]);
    this.set({ MCU_STATUS: { error: codes(error), warning: codes(warning) } });
  }

  meet(): void {
    const isOfTomorrow = this.meets("unsupported");
    this.chip.uid = isOfTomorrow || this.meets("wrongTool") ? newUid() : this.ownUid;
    const version = isOfTomorrow ? tomorrow : this.plan.protocolVersion;
    this.chip.memory.set(basicInfoBytes(this.identity, version, this.uid));
  }

  transceive(frame: Uint8Array): Promise<Uint8Array> {
    const { chip, wire, mails } = this;
    return passOn(frame, { id: this.plan.id, chip, wire, mails });
  }

  private set(changed: FeatureValues): void {
    this.settings = { ...this.settings, ...changed };
    this.chip.setArea("featureData", area4.print(this.settings, noBytes));
  }

  private count(counts: DatalogValues): void {
    this.counts = counts;
    this.chip.setArea("loggingData", loggingDataBytes(counts));
  }

  /** Whether this fault applies now; it then happens only once. */
  private meets(fault: NfcFault): boolean {
    if (this.fault !== fault) return false;
    this.fault = undefined;
    return true;
  }

  private answerMail(bytes: Uint8Array): Uint8Array | undefined {
    if (this.isOff) return undefined;
    if (!this.isV2) {
      const payload = mailPayload({ ...payloadConfig, timeout: 0 });
      const reply = this.answerPacket(payload.extract(bytes));
      return reply && payload.wrap(reply);
    }
    const payload = sessionPayload(this.identity, payloadConfig);
    const [received]: [SessionMail, Uint8Array] = payload.parse(bytes);
    const packet = this.answerPacket(received.packet);
    return packet && payload.print({ ...received, number: received.number + 1, packet }, noBytes);
  }

  /** Reads and writes like this tool, even if the phone takes it for another one. */
  private answerPacket(packet: Uint8Array): Uint8Array | undefined {
    const phones = Environment.get();
    const context = { protocolVersion: this.plan.protocolVersion, uid: this.ownUid };
    Environment.set({ ...phones, context });
    try {
      const messages = ifReadable(() => mailCodec.parse(packet)[0]);
      if (!messages) return mailCodec.print({ OSTREL: Response.ofPacketDecodeFail() }, noBytes);
      this.mails.phone = JSON.stringify(messages);
      const reply = this.answer(messages);
      this.mails.tool = JSON.stringify(reply);
      return reply && mailCodec.print(reply, noBytes);
    } finally {
      Environment.set(phones);
    }
  }

  private answer({ OSTREL: proof, ...wanted }: MailValues): MailValues | undefined {
    if (proof && "connectedDeviceType" in proof) {
      if (this.meets("timeout")) return undefined;
      this.challenge = toHex(Environment.get().random.bytes(16));
      return { OSTREL: Ostrel.cipherFromPlainText({ plainText: this.challenge }) };
    }
    const isProven =
      proof && "plainText" in proof && !!proof.plainText && proof.plainText === this.challenge;
    this.challenge = undefined;
    if (!isProven) return { OSTREL: Response.ofOstrelShakeHandFail() };
    if (this.meets("lost")) return undefined;
    const results = Object.entries(wanted).map(([name, body]) => [name, this.take(name, body)]);
    if (this.meets("unconfirmed")) return undefined;
    return { OSTREL: Response.ofSuccess(), ...Object.fromEntries(results) } as MailValues;
  }

  private take(name: string, body: object): object {
    if (name === "SYSTEM_TOOL_IDENTITY_UUID") return this.takeUuid(body);
    if (!Object.hasOwn(this.settings, name)) return Response.ofMessageIdFail();
    if (this.meets("refused")) return Response.ofMemberFail();
    const before = this.settings[name as keyof FeatureValues];
    const isReset = "serviceReminderCommand" in body && body.serviceReminderCommand === 1;
    const counter = isReset && { serviceReminderCounterCurrentValue: 0 };
    if (isReset) this.count(countsAfterService(this.counts));
    this.set({ [name]: { ...before, ...body, ...counter } });
    return Response.ofSuccess();
  }

  private takeUuid(body: Parameters<typeof ToolIdentityUUID.isRequest>[0]): object {
    if (ToolIdentityUUID.isRequest(body)) return ToolIdentityUUID.ofUUID(this.toolUuid);
    if (!body.uuid) return Response.ofMemberFail();
    this.toolUuid = body.uuid;
    this.chip.setArea("generalData", generalDataBytes(this.plan, this.toolUuid));
    return Response.ofSuccess();
  }
}

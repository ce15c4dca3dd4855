import type { SeenCharacteristic } from "../../platform/bluetooth/contract";
import { CoMoModule } from "../../connectivity-module/link/coMoModule";
import { FrameAssembler } from "../../connectivity-module/link/frameAssembler";
import {
  decodeFrame,
  encodeFrame,
  frameLength,
  type Frame,
} from "../../connectivity-module/messages/frame";
import { MessageId, recordTypes, sts } from "../../connectivity-module/messages/wire";
import { AdvertisedModuleVariant } from "../../connectivity-module/sdk/discovery/manufacturerData";
import {
  fotaCharacteristics,
  fotaService,
} from "../../connectivity-module/sdk/firmware/moduleFirmware";
import { CommandType, MessageType } from "../../connectivity-module/vocabulary/messageKinds";
import { PTID, type ToolIdentity } from "../../connectivity-module/vocabulary/toolIdentity";
import { ToolUsage } from "./usageData";
import { VirtualFirmware } from "./virtualFirmware";
import type { WireRecord } from "./factoryRecords";
import { ToolRecords } from "./toolRecords";
import type { VirtualDevice, VirtualLink } from "./virtualRadio";
import type { WireLog } from "./wireLog";

export interface ToolPlan {
  id: string;
  /** What the catalogue calls it. */
  name: string;
  identity: ToolIdentity;
  batteryLevel: number;
  isMainsPowered?: boolean;
  isCoinCellLow?: boolean;
  /** Sleeps until somebody presses its trigger; other tools wake when the phone connects. */
  isFastAsleep?: boolean;
}

export type ToolState = "asleep" | "awake" | "connected";

/** What goes wrong with the next request; "silent" lasts until somebody wakes the tool. */
export type Fault =
  | "silent"
  | "timeout"
  | "refused"
  | "unsupported"
  | "wrongTool"
  | "late"
  | "twice"
  | "inPieces"
  | "linkLost";

/** What a tool says by itself: the codes of its alerts, a battery level, a permission, or something done at the tool. */
export type ToolEvent =
  | { alerts: string[] }
  | { batteryLevel: number }
  | { restrictionLevel: "HIGH" | "MEDIUM" | "LOW" }
  | "factoryReset"
  | "maintenanceReset"
  | "firmwareReady";

const { RESTRICTION_LEVEL_HIGH, RESTRICTION_LEVEL_MEDIUM, RESTRICTION_LEVEL_LOW } =
  sts.Sts_RestrictionLevel_t;
const pressWithinMs = 10_000;
const lateMs = 15_000;
const channel = CoMoModule.COMO2.characteristicId.as128bit();

/** A second-generation tool as the phone meets it: advertisements, then frames. */
export class VirtualTool implements VirtualDevice {
  readonly id: string;
  readonly name: string;
  readonly rssi = -55;
  readonly services: Record<string, SeenCharacteristic[]> = {
    [CoMoModule.COMO2.serviceId.as128bit()]: [
      { uuid: channel, isWritableWithResponse: true, isWritableWithoutResponse: false },
    ],
    [fotaService.as128bit()]: Object.values(fotaCharacteristics).map((characteristic) => ({
      uuid: characteristic.as128bit(),
      isWritableWithResponse: true,
      isWritableWithoutResponse: false,
    })),
  };
  readonly firmware = new VirtualFirmware((characteristic, packet) =>
    this.link?.notify(characteristic, packet),
  );
  readonly records = new ToolRecords();
  private readonly usage = new ToolUsage();
  batteryLevel: number;

  private isAwake = false;
  private link: VirtualLink | undefined;
  private received = new FrameAssembler(frameLength);
  private restrictionLevel = RESTRICTION_LEVEL_HIGH;
  private readonly knownPhones = new Set<number>();
  private alerts: string[] = [];
  private fault: Fault | undefined;
  private readonly pressed = new Set<() => void>();

  constructor(
    private readonly plan: ToolPlan,
    private readonly wire: WireLog,
  ) {
    this.id = plan.id;
    this.name = plan.name;
    this.batteryLevel = plan.batteryLevel;
  }

  // What a person does with the tool

  get state(): ToolState {
    if (this.link) return "connected";
    return this.isAwake ? "awake" : "asleep";
  }

  wake(): void {
    this.isAwake = true;
    if (this.fault === "silent") this.fault = undefined;
  }

  press(): void {
    this.wake();
    for (const confirm of this.pressed) confirm();
  }

  drop(): void {
    this.link?.drop();
  }

  fail(how: Fault): void {
    this.fault = how;
  }

  send(event: ToolEvent): void {
    if (event === "factoryReset") {
      this.reset();
      this.say(CommandType.Execute, MessageId.MESSAGE_ID_TOOL_COMMAND, {
        ToolCommand: sts.Sts_ToolCommand_t.TOOL_COMMAND_RESET_PARAMETERS,
      });
    } else if (event === "maintenanceReset") {
      const id = MessageId.MESSAGE_ID_SERVICE_REMINDER_SETTINGS;
      this.say(CommandType.Execute, id, this.resetReminder(id)!);
    } else if (event === "firmwareReady") {
      this.say(CommandType.Execute, MessageId.MESSAGE_ID_NODE_COMO_CONFIRMATION, {
        ComoConfirmationItem:
          sts.Sts_ComoConfirmationItem_t.COMO_CONFIRMATION_ITEM_APPLICATION_FW_UPDATE,
      });
    } else if ("alerts" in event) {
      this.alerts = event.alerts;
      this.tellStatus();
    } else if ("batteryLevel" in event) {
      this.batteryLevel = event.batteryLevel;
      this.tellInfo();
    } else {
      this.restrictionLevel =
        sts.Sts_RestrictionLevel_t[`RESTRICTION_LEVEL_${event.restrictionLevel}`];
      this.tellPermission();
    }
  }

  // Radio

  advertise() {
    const { identity, isMainsPowered, isCoinCellLow, isFastAsleep } = this.plan;
    const state =
      (isMainsPowered ? 0 : 0x01) |
      (this.isAwake ? 0x02 : 0) |
      (isFastAsleep && !this.isAwake ? 0 : 0x04) |
      (this.link ? 0x10 : 0);
    return {
      serviceUUIDs: [CoMoModule.COMO2.serviceId.as128bit()],
      manufacturerData: Uint8Array.from([
        0xa6,
        0x02,
        AdvertisedModuleVariant.Umbrin,
        this.batteryLevel | (isCoinCellLow ? 0x80 : 0),
        state,
        ...PTID.encode(identity),
      ]),
    };
  }

  answersConnection(): boolean {
    return this.isAwake || !this.plan.isFastAsleep;
  }

  connected(link: VirtualLink): void {
    this.link = link;
    this.received = new FrameAssembler(frameLength);
  }

  subscribed(characteristic: string): void {
    if (characteristic !== channel) return;
    if (this.isAwake) {
      this.transmit({
        messageType: MessageType.Request,
        commandType: CommandType.Read,
        messageId: MessageId.MESSAGE_ID_OSTREL,
        requestNumber: 0,
        payload: new Uint8Array(0),
      });
    } else {
      // The module has heard the phone and starts the tool, which takes the link down once.
      this.wake();
      this.drop();
    }
  }

  disconnected(): void {
    this.link = undefined;
    this.restrictionLevel = RESTRICTION_LEVEL_HIGH;
  }

  written(characteristic: string, packet: Uint8Array): void {
    if (characteristic !== channel) {
      this.firmware.written(characteristic, packet);
      return;
    }
    for (const frame of this.received.add(packet)) {
      this.wire.add(this.name, "phone", frame);
      void this.hear(decodeFrame(frame));
    }
  }

  // Conversation

  private async hear(asked: Frame): Promise<void> {
    if (asked.messageType === MessageType.Response) {
      // The phone has said that it is an app. Whoever has just connected knows nothing yet.
      this.tellInfo();
      this.tellStatus();
      this.tellPermission();
      return;
    }
    const { fault, link } = this;
    if (fault === "silent") return;
    this.fault = undefined;
    if (fault === "timeout") return;
    if (fault === "linkLost") return this.drop();
    if (fault === "refused") return this.refuse(asked, sts.ApplicationErrorCode.BUSY);
    if (fault === "unsupported")
      return this.refuse(asked, sts.ApplicationErrorCode.UNSUPPORTED_MESSAGE);

    const answer = await this.carryOut(
      asked,
      recordTypes[asked.messageId].decode(asked.payload) as WireRecord,
    );
    if (this.link !== link) return;
    if (typeof answer === "number") return this.refuse(asked, answer);
    const frame = {
      ...asked,
      messageType: MessageType.Response,
      payload: encode(asked.messageId, answer),
    };
    if (fault === "wrongTool")
      this.transmit({ ...frame, requestNumber: asked.requestNumber ^ 0x8000 });
    else if (fault === "late") setTimeout(() => this.transmit(frame), lateMs);
    else if (fault === "inPieces") this.transmit(frame, 5);
    else this.transmit(frame);
    if (fault === "twice") this.transmit(frame);
  }

  /** The record to answer with, or the reason for refusing. */
  private async carryOut(
    asked: Frame,
    record: WireRecord,
  ): Promise<WireRecord | sts.ApplicationErrorCode> {
    const { messageId, commandType } = asked;
    const { UNSUPPORTED_MESSAGE, NOT_PERMITTED, NOT_CONFIRMED } = sts.ApplicationErrorCode;
    if (messageId === MessageId.MESSAGE_ID_TOOL_ACCESS_TOKEN)
      return this.admit(record as sts.IToolAccessToken);
    if (commandType === CommandType.Read)
      return this.read(messageId, record) ?? UNSUPPORTED_MESSAGE;
    if (commandType === CommandType.Notify) return record;

    if (this.restrictionLevel !== RESTRICTION_LEVEL_LOW) return NOT_PERMITTED;
    if (needsPress(messageId, record) && !(await this.isPressed())) return NOT_CONFIRMED;
    if (messageId === MessageId.MESSAGE_ID_TOOL_COMMAND) {
      this.reset();
      return record;
    }
    const after =
      commandType === CommandType.Execute
        ? this.resetReminder(messageId)
        : this.records.write(messageId, record);
    return after ?? UNSUPPORTED_MESSAGE;
  }

  /** Whoever resets the reminder of the maintenance has done it, and the tool counts that. */
  private resetReminder(id: MessageId): WireRecord | undefined {
    if (id === MessageId.MESSAGE_ID_SERVICE_REMINDER_SETTINGS) this.usage.addService();
    return this.records.write(id, countersAtZero);
  }

  /** The phones that it knew have to be let in again. */
  private reset(): void {
    this.records.reset();
    this.knownPhones.clear();
    this.restrictionLevel = RESTRICTION_LEVEL_MEDIUM;
    this.tellPermission();
  }

  private read(messageId: MessageId, record: WireRecord): WireRecord | undefined {
    if (messageId === MessageId.MESSAGE_ID_TOOL_IDENTITY_UUID) {
      const identity = PTID.encode(this.plan.identity);
      return { Uuid: Uint8Array.from({ length: 16 }, (_, at) => identity[at % 10]!) };
    }
    if (messageId === MessageId.MESSAGE_ID_NODE_MCU_DATALOG) {
      const { VirtualAddress = [] } = record as sts.INodeMcuDatalog;
      return { VirtualAddress, Data: VirtualAddress?.map((address) => this.usage.read(address)) };
    }
    return this.records.read(messageId, record);
  }

  /** A new phone is let in by a press of the button; afterwards its token is enough. */
  private async admit({
    AccessToken,
    AccessTokenCommand,
  }: sts.IToolAccessToken): Promise<WireRecord> {
    const token = Number(AccessToken);
    const isNew = AccessTokenCommand === sts.Sts_AccessTokenCommand_t.ACCESS_TOKEN_COMMAND_ADD;
    if (isNew && (await this.isPressed())) this.knownPhones.add(token);
    const isKnown = this.knownPhones.has(token);
    this.restrictionLevel = isKnown ? RESTRICTION_LEVEL_LOW : RESTRICTION_LEVEL_HIGH;
    const { VALIDATION_STATUS_VALID, VALIDATION_STATUS_INVALID } = sts.Sts_ValidationStatus_t;
    return {
      AccessToken,
      AccessTokenCommand,
      ValidationStatus: isKnown ? VALIDATION_STATUS_VALID : VALIDATION_STATUS_INVALID,
      SessionRestrictionLevel: this.restrictionLevel,
    };
  }

  private isPressed(): Promise<boolean> {
    return new Promise((resolve) => {
      const end = (isPressed: boolean) => {
        clearTimeout(timer);
        this.pressed.delete(confirm);
        resolve(isPressed);
      };
      const confirm = () => end(true);
      const timer = setTimeout(() => end(false), pressWithinMs);
      this.pressed.add(confirm);
    });
  }

  private tellInfo(): void {
    const mode = this.records.read(MessageId.MESSAGE_ID_POWERTRAIN_MODE_OF_OPERATION, {});
    this.say(CommandType.Notify, MessageId.MESSAGE_ID_TOOL_INFO, {
      PowerSourceSoc: this.batteryLevel,
      ...mode,
      ActiveApplicationSelectSetting: sts.Sts_ApplicationSelect_t.APPLICATION_SELECT_ALL,
      ActiveSpindleMotionSetting: sts.Sts_SpindleMotion_t.SPINDLE_MOTION_ROTATE_RIGHT,
      ActiveAbrControlLevel: 0,
      IsAbrControlEnabled: false,
      ParameterChangeAllowanceState:
        sts.Sts_ParameterChangeAllowanceState_t.PARAMETER_CHANGE_ALLOWANCE_STATE_ALLOW_ALL,
    });
  }

  private tellStatus(): void {
    this.say(CommandType.Notify, MessageId.MESSAGE_ID_NODE_MCU_STATUS, {
      McuEvent: statusCodes(this.alerts, "MCU_EVENT", sts.Sts_McuEvent_t),
      BatteryEvent: statusCodes(this.alerts, "BATTERY_EVENT", sts.Sts_BatteryEvent_t),
      PowertrainEvent: statusCodes(this.alerts, "POWERTRAIN_EVENT", sts.Sts_PowertrainEvent_t),
    });
  }

  private tellPermission(): void {
    this.say(CommandType.Notify, MessageId.MESSAGE_ID_TOOL_SESSION_PERMISSION, {
      SessionRestrictionLevel: this.restrictionLevel,
    });
  }

  private say(commandType: CommandType, messageId: MessageId, record: WireRecord): void {
    this.transmit({
      messageType: MessageType.Event,
      commandType,
      messageId,
      requestNumber: 0,
      payload: encode(messageId, record),
    });
  }

  private refuse(asked: Frame, ErrorCode: sts.ApplicationErrorCode): void {
    const payload = sts.ApplicationError.encode({ ErrorCode }).finish();
    this.transmit({ ...asked, messageType: MessageType.Error, payload });
  }

  private transmit(content: Frame, packetLength = this.link?.packetLength ?? 0): void {
    if (!this.link) return;
    const frame = encodeFrame(content);
    this.wire.add(this.name, "tool", frame);
    for (let at = 0; at < frame.length; at += packetLength) {
      this.link.notify(channel, frame.slice(at, at + packetLength));
    }
  }
}

const countersAtZero = {
  ServiceReminderCounterCurrentValue: 0,
  DailyElvReminderCounterCurrentValue: 0,
};

function encode(messageId: MessageId, record: WireRecord): Uint8Array {
  return recordTypes[messageId].encode(record).finish();
}

/** Changes that could hurt somebody who holds the tool are confirmed at the tool. */
function needsPress(messageId: MessageId, record: WireRecord): boolean {
  if (messageId === MessageId.MESSAGE_ID_POWERTRAIN_RPM_PER_SPEED_LEVEL) return true;
  const { KickbackControlEnableSetting, SpecificApplicationSelect } =
    record as sts.IKickbackControlSettings;
  return (
    messageId === MessageId.MESSAGE_ID_KICKBACK_CONTROL_SETTINGS &&
    KickbackControlEnableSetting === false &&
    SpecificApplicationSelect === sts.Sts_ApplicationSelect_t.APPLICATION_SELECT_HAMMER_DRILL
  );
}

/** The overall level comes first, then each alert. */
function statusCodes(
  alerts: string[],
  part: string,
  codes: Record<string, string | number>,
): number[] {
  const mine = alerts.filter((alert) => alert.startsWith(part) && alert in codes);
  const worst =
    ["FATAL", "ERROR", "WARNING"].find((level) => mine.some((alert) => alert.endsWith(level))) ??
    "OK";
  return [`${part}_OVERALL_${worst}`, ...mine].map((name) => Number(codes[name]));
}

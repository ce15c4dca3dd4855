import { FrameAssembler } from "#/connectivity-module/link/frameAssembler";
import { isDataLogName } from "#/connectivity-module/messages/dataLogs/layouts";
import {
  decodeFrame,
  encodeFrame,
  frameLength,
  type Frame,
} from "#/connectivity-module/messages/frame";
import { MessageId, recordTypes, sts } from "#/connectivity-module/messages/wire";
import { CommandType, MessageType } from "#/connectivity-module/vocabulary/messageKinds";
import { PTID } from "#/connectivity-module/vocabulary/toolIdentity";

import type { RecordName, WireRecord } from "./factoryRecords";
import { firstValuesOf } from "./firstValues";
import { presetSpeeds } from "./presetSpeeds";
import { remind } from "./reminders";
import { ToolAccess } from "./toolAccess";
import type { ToolPlan } from "./toolPlans";
import { kindOf, ToolRecords } from "./toolRecords";
import { type CountedWords, ToolUsage } from "./usageData";
import type { WireLog } from "./wireLog";

/** A fault that affects a request; "silent" lasts until the connection is lost or somebody wakes the tool. */
export type AnswerFault =
  | "silent"
  | "timeout"
  | "refused"
  | "unsupported"
  | "wrongTool"
  | "late"
  | "twice"
  | "inPieces"
  | "cutShort"
  | "linkLost";

/** Settings by the names that the desk shows, counters by the name of their data log. */
export type Held = Record<string, WireRecord | number | readonly number[]>;

/**
 * Something that happens to a tool without the phone: a setting or counter changes, it works for some hours, or it
 * reports alerts, a battery level, a permission, or what was done to it.
 */
export type ToolNews =
  | { holds: Held }
  | { hoursLater: number }
  | { alerts: string[] }
  | { batteryLevel: number }
  | { restrictionLevel: "HIGH" | "MEDIUM" | "LOW" }
  | "factoryReset"
  | "maintenanceReset"
  | "firmwareReady";

/** What a tool remembers between connections. */
export interface ElectronicsMemory {
  batteryLevel: number;
  alerts: string[];
  knownPhones: number[];
  counted: CountedWords;
  records: Record<string, WireRecord>;
}

/** Sends frames to the phone. */
interface Wire {
  readonly packetLength: number;
  send(packet: Uint8Array): void;
  drop(): void;
}

const lateMs = 15_000;

/** The part of a tool that communicates with the phone: its settings, its counters, and the access to them. */
export class ToolElectronics {
  readonly records: ToolRecords;
  batteryLevel: number;
  private readonly usage: ToolUsage;
  private readonly access: ToolAccess;
  private alerts: string[];

  private link: Wire | undefined;
  private received = new FrameAssembler(frameLength);
  private fault: { how: AnswerFault; message?: RecordName; times: number } | undefined;

  constructor(
    private readonly plan: ToolPlan,
    private readonly wire: WireLog,
    memory?: ElectronicsMemory,
  ) {
    this.records = new ToolRecords(firstValuesOf(plan));
    if (memory) this.records.restore(memory.records);
    else if (plan.isInFlightMode)
      this.records.write(MessageId.MESSAGE_ID_COMO_POWER_MODE_PROXY, { IsPowerModeEnabled: true });
    this.usage = new ToolUsage(plan.hoursRun ?? 62, memory?.counted);
    this.access = new ToolAccess(new Set(memory?.knownPhones));
    this.batteryLevel = memory?.batteryLevel ?? plan.batteryLevel;
    this.alerts = memory?.alerts ?? [];
  }

  /** To create identical electronics later. */
  get memory(): ElectronicsMemory {
    const { batteryLevel, alerts, access, usage, records } = this;
    const knownPhones = [...access.knownPhones];
    return { batteryLevel, alerts, knownPhones, counted: usage.words, records: records.list() };
  }

  connected(link: Wire): void {
    this.link = link;
    this.received = new FrameAssembler(frameLength);
  }

  disconnected(): void {
    this.link = undefined;
    this.access.linkEnded();
    this.endSilence();
  }

  wake(): void {
    this.endSilence();
  }

  press(): void {
    this.access.press();
  }

  /** `message`: the request that the fault waits for, by its name in the wire log. `times`: how often it happens; with 0 it ends. */
  fail(how: AnswerFault, message?: RecordName, times = 1): void {
    this.fault = times > 0 ? { how, message, times } : undefined;
  }

  private endSilence(): void {
    if (this.fault?.how === "silent") this.fault = undefined;
  }

  send(event: ToolNews): void {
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
    } else if ("holds" in event) {
      this.hold(event.holds);
    } else if ("hoursLater" in event) {
      this.work(event.hoursLater);
    } else if ("alerts" in event) {
      this.alerts = event.alerts;
      this.tellStatus();
    } else if ("batteryLevel" in event) {
      this.batteryLevel = event.batteryLevel;
      this.tellInfo();
    } else {
      this.access.level = sts.Sts_RestrictionLevel_t[`RESTRICTION_LEVEL_${event.restrictionLevel}`];
      this.tellPermission();
    }
  }

  private hold(held: Held): void {
    for (const [name, value] of Object.entries(held)) {
      if (isDataLogName(name)) this.usage.set(name, ...[value as number | number[]].flat());
      else this.remind(name, this.records.hold(name, value as WireRecord));
    }
    this.tellStatus();
  }

  private work(hours: number): void {
    this.usage.work(hours);
    const id = MessageId.MESSAGE_ID_SERVICE_REMINDER_SETTINGS;
    const { ServiceReminderCounterCurrentValue: minutes } = this.records.read(id, {}) ?? {};
    this.hold({
      SERVICE_REMINDER_SETTINGS: {
        ServiceReminderCounterCurrentValue: Number(minutes) + 60 * hours,
      },
    });
  }

  private remind(name: string, held: WireRecord): void {
    const { countsRivets = false } = this.plan;
    this.alerts = remind(this.alerts, { name, held, countsRivets });
  }

  /** Asks the phone to identify itself. */
  greet(): void {
    this.transmit({
      messageType: MessageType.Request,
      commandType: CommandType.Read,
      messageId: MessageId.MESSAGE_ID_OSTREL,
      requestNumber: 0,
      payload: new Uint8Array(0),
    });
  }

  take(packet: Uint8Array): void {
    for (const frame of this.received.add(packet)) {
      this.wire.add(this.plan.name, "phone", frame);
      void this.hear(decodeFrame(frame));
    }
  }

  private async hear(asked: Frame): Promise<void> {
    if (asked.messageType === MessageType.Response) {
      // The phone has identified itself as an app, which knows nothing about the tool yet.
      this.tellInfo();
      this.tellStatus();
      this.tellPermission();
      return;
    }
    const { link } = this;
    const fault = this.faultFor(asked.messageId);
    if (fault === "silent" || fault === "timeout") return;
    if (fault === "linkLost") return this.link?.drop();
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
    else if (fault === "cutShort") this.link?.send(encodeFrame(frame).slice(0, -1));
    else this.transmit(frame);
    if (fault === "twice") this.transmit(frame);
  }

  /** The fault for this request. After "silent" nothing is answered any more. */
  private faultFor(id: MessageId): AnswerFault | undefined {
    const { how, message, times = 0 } = this.fault ?? {};
    if (!how || (message && id !== MessageId[`MESSAGE_ID_${message}`])) return undefined;
    if (how === "silent") this.fault = { how, times };
    else this.fault = times > 1 ? { how, message, times: times - 1 } : undefined;
    return how;
  }

  /** Returns the record for the answer, or the reason for refusing. */
  private async carryOut(
    asked: Frame,
    record: WireRecord,
  ): Promise<WireRecord | sts.ApplicationErrorCode> {
    const { messageId, commandType } = asked;
    const { UNSUPPORTED_MESSAGE, NOT_PERMITTED, NOT_CONFIRMED } = sts.ApplicationErrorCode;
    if (messageId === MessageId.MESSAGE_ID_TOOL_ACCESS_TOKEN)
      return this.access.admit(record as sts.IToolAccessToken);
    if (commandType === CommandType.Read)
      return this.read(messageId, record) ?? UNSUPPORTED_MESSAGE;
    if (commandType === CommandType.Notify) return record;

    if (!this.access.isGranted) return NOT_PERMITTED;
    if (needsPress(messageId, record) && !(await this.access.isPressed())) return NOT_CONFIRMED;
    if (messageId === MessageId.MESSAGE_ID_TOOL_COMMAND) {
      this.reset();
      return record;
    }
    const after =
      commandType === CommandType.Execute
        ? this.resetReminder(messageId)
        : this.records.write(messageId, record);
    if (messageId === MessageId.MESSAGE_ID_POWERTRAIN_COUNT_OF_SPEED_LEVELS) this.presetSpeeds();
    return after ?? UNSUPPORTED_MESSAGE;
  }

  /** Resetting the maintenance reminder means that the maintenance was done, which the tool counts. */
  private resetReminder(id: MessageId): WireRecord | undefined {
    if (id === MessageId.MESSAGE_ID_SERVICE_REMINDER_SETTINGS) this.usage.addService();
    const after = this.records.write(id, countersAtZero);
    if (!after) return undefined;
    this.remind(kindOf(id), after);
    this.tellStatus();
    return after;
  }

  /** A new number of levels resets the speed of each. The tool stores speeds in tens of rpm. */
  private presetSpeeds(): void {
    const { CountOfSpeedLevels } = this.records.list()["POWERTRAIN_COUNT_OF_SPEED_LEVELS"] ?? {};
    const id = MessageId.MESSAGE_ID_POWERTRAIN_RPM_PER_SPEED_LEVEL;
    const { RpmPerSpeedLevel } = this.records.read(id, {}) as sts.IPowertrainRpmPerSpeedLevel;
    const speeds = presetSpeeds(Number(CountOfSpeedLevels), 10 * (RpmPerSpeedLevel?.[0] ?? 0));
    this.records.write(id, { RpmPerSpeedLevel: speeds.map((rpm) => rpm / 10) });
  }

  private reset(): void {
    this.records.reset();
    this.access.reset();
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
      SessionRestrictionLevel: this.access.level,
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
    this.wire.add(this.plan.name, "tool", frame);
    for (let at = 0; at < frame.length; at += packetLength) {
      this.link.send(frame.slice(at, at + packetLength));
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

/** Changes that could hurt whoever holds the tool must be confirmed by a press on it. */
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

/** The overall status first, followed by each alert. */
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

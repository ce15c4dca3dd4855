import type { Position } from "#/platform/location/contract";

import type { ToolMasterData } from "../../catalogue/toolMasterData";
import type { ModuleTextKey } from "../../host/texts";
import type { ToolAlert } from "../../vocabulary/alerts";
import type { RestrictionLevel } from "../../vocabulary/capabilityValues";
import type { BusProtocol, PowerSource, ToolRecord } from "../../vocabulary/tools";
import type { ServiceRecord } from "../cloud";
import type { Capabilities, CapabilityValues } from "./capabilities";
import type { ToolRequest } from "./requests";

// All times are milliseconds since 1970, by the phone's clock.

/** Who a tool is and what it told, however it was met. */
interface ToolData {
  /** The `ptId`: the module's key of the tool everywhere. */
  id: string;
  ptId: string;
  /** The model's name. */
  toolName: string;
  eloNumber: string;
  /** Empty or absent after a repair: the tool no longer knows its model. */
  baretoolNumber?: string;
  serialNumber?: string;
  moduleVariant?: number;
  capabilities: Capabilities;
}

/** What the Bluetooth library reports of a tool, found or connected. */
export interface PowerToolData extends ToolData {
  /** Signal strength in dBm. */
  rssi?: number;
  category: ToolRecord["category"];
  batteryLevel?: number;
  bleModuleName?: string;
  coinLow: boolean;
  busProtocol?: BusProtocol;
  powerSource?: PowerSource;
  isEloAwake?: boolean;
  isWakeUpAllowed?: boolean;
  isLocked?: boolean;
  /** A phone holds it: another one, unless the tool is `connected`. */
  isConnectedToMobileClient?: boolean;
}

/** What a tap on an NFC tool tells of it. */
export interface NfcToolData extends ToolData {
  /** Of its tag. */
  uid: string;
  nfcModuleName?: string;
  nfcProtocolVersion?: string;
  serviceRecords?: readonly ServiceRecord[];
}

/** What the tool tells by itself while it is connected. Modes and selections are numbers, as in `capabilities`. */
export interface ToolInfo {
  batteryLevel?: number;
  activeModeOfOperation?: number;
  activeApplicationSelectSetting?: number;
  activeSpindleMotionSetting?: number;
  activeSpeedLevel?: number;
  activeAbrControlLevel?: number;
  isAbrControlEnabled?: boolean;
}

export interface FailureRecord {
  /** The tool's code; never 0. */
  type: number;
  /** When it was, by the tool's own count. */
  timestamp: number;
  /** When the phone learned of it. */
  eventDatetime: number;
}

/** What goes on with a tool at the moment. It ends with the link, and with the app. */
export interface DeviceStatus {
  prepareForConnection?: boolean;
  connecting?: boolean;
  disconnecting?: boolean;
  /** The link has ended by itself, which the member is told until the tool is back. */
  isLost?: boolean;
  /** The member is choosing the model of a repaired tool, one of these. */
  resolvingRepaired?: boolean;
  toolSelections?: readonly ToolMasterData[];
  /** Of the last connection, read, write or reset. */
  error?: unknown;
  readingCapabilities?: boolean;
  writingCapabilities?: boolean;
  /** Shown in place of the tool's own values while `writingCapabilities`. */
  writingDraft?: { capabilities: CapabilityValues };
  /** Seconds. */
  writingCountdown?: number;
  /** The member is asked whether the tool may be asked to let this phone in. */
  authorizeConfirming?: boolean;
  authorizeNeedFeedback?: boolean;
  authorizeFirstAdd?: boolean;
  /** What waits for it. */
  authorizingFor?: ToolRequest;
  /** Seconds that are left for the press on the tool. */
  authorizing?: number;
  validatingAuth?: boolean;
  authorizeError?: unknown;
  /** 10 while a reset runs, else 0. */
  resetting?: number;
  /** The maintenance may be reset only when the cloud can be reached. */
  checking?: boolean;
  mergingServiceRecords?: boolean;
  loadingModal?: ModuleTextKey | null;
  /** The standby prompt was closed for the write that waits. */
  hideToolStandbyModal?: boolean;
}

/** Kept across links and restarts, once the tool was connected or read. */
interface KeptFields {
  connected?: boolean;
  /** Set: one of the member's tools. When it was last connected or read. */
  lastSeenDate?: number;
  /** Set: in range now. */
  lastScannedDate?: number | null;
  /** When its data last changed. */
  updatedDate?: number;
  isNfc?: boolean;
  isRepaired?: boolean;
  /** Its key in earlier versions of the app. */
  _comoId?: string;

  /** The tool knows this phone by it. Secret. */
  accessToken?: number;
  toolPermission?: RestrictionLevel;
  /** It has let this phone in once. */
  authorized?: boolean;
  isManuallyDisconnect?: boolean;
  /** Attempts of the member that failed one after the other. */
  numberOfConnectionError?: number;
  /** Just added: the first authorisation switches its flight mode off. */
  _autoTurnOnBLE?: boolean;

  /** The newest first. */
  toolAlerts?: readonly ToolAlert[];
  isServiceAlmostDue?: ToolAlert;
  isServiceRequired?: ToolAlert;
  isJawsCheckDueShow?: ToolAlert;
  isCycleDurationShow?: boolean;
  isELVReminderDueShow?: boolean;
  readReminderCurrentValue?: boolean;
  // Until when the member has dismissed a notice.
  coinLowShowNextMonth?: number | false;
  coinLowShowNextDay?: number;
  jawsCheckDueShowNextDay?: number;
  serviceAlmostDueShowNextDay?: number;
  serviceRequiredShowNextDay?: number;
  cycleDurationShowNextTime?: boolean | null;

  serviceRecords?: readonly ServiceRecord[];
  failures?: readonly FailureRecord[];
  isShowDisclaimer?: boolean;

  userToolName?: string;
  /** A file of the app, by its name. */
  userToolImage?: { uri: string } | null;
  /** Where the phone was with the tool. */
  geolocation?: Position | null;

  // Of NFC tools.
  isRefreshBubbleShow?: boolean;
  donotShowToolStandbyModal?: boolean;
  /** The reminder that the app keeps for a tool without one, counted by its clutch. */
  simulateServiceReminderSetting?: { enabled: boolean; cycleStartValue: number; cycle: number };

  _status?: Readonly<DeviceStatus>;
}

/**
 * A tool in the store, Bluetooth or NFC: one of the member's, or one that is only near. Records are values: a change
 * makes a new one.
 */
export type DeviceRecord = Readonly<
  ToolData &
    Partial<Omit<PowerToolData & NfcToolData, keyof ToolData>> &
    Omit<ToolInfo, "batteryLevel"> &
    Partial<Omit<ToolMasterData, "eloNumber" | "toolName" | "baretoolNumbers">> &
    KeptFields
>;

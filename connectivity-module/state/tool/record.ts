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

/** A tool's identity and capabilities, whether it has Bluetooth or NFC. */
interface ToolData {
  /** The `ptId`, by which the whole module identifies the tool. */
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
  /** The tool has a link to a phone: to another one, unless `connected` is set. */
  isConnectedToMobileClient?: boolean;
}

/** What the phone reads when it taps an NFC tool. */
export interface NfcToolData extends ToolData {
  /** The ID of the tool's NFC tag. */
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
  /** When the failure happened, by the tool's own time counter. */
  timestamp: number;
  /** When the phone learned of it. */
  eventDatetime: number;
}

/** What is going on with a tool right now. Cleared when the link ends and when the app restarts. */
export interface DeviceStatus {
  prepareForConnection?: boolean;
  connecting?: boolean;
  disconnecting?: boolean;
  /** The link was lost, and the member is told so. */
  isLost?: boolean;
  /** The member is choosing the model of a repaired tool from `toolSelections`. */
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
  /** A dialog asks the member whether to request access to the tool. */
  authorizeConfirming?: boolean;
  authorizeNeedFeedback?: boolean;
  authorizeFirstAdd?: boolean;
  /** The write or reset that waits for the access. */
  authorizingFor?: ToolRequest;
  /** Seconds left to press the button on the tool. */
  authorizing?: number;
  validatingAuth?: boolean;
  authorizeError?: unknown;
  /** 10 while a reset runs, else 0. */
  resetting?: number;
  /** The app is checking that the cloud can be reached, without which the maintenance may not be reset. */
  checking?: boolean;
  mergingServiceRecords?: boolean;
  loadingModal?: ModuleTextKey | null;
  /** The member has closed the standby prompt of the pending write. */
  hideToolStandbyModal?: boolean;
}

/** Kept between connections and app restarts, once the tool has been connected or read. */
interface KeptFields {
  connected?: boolean;
  /** When the tool was last connected or read. Only the member's own tools have this date. */
  lastSeenDate?: number;
  /** When a scan last found the tool. Empty while the tool is out of range. */
  lastScannedDate?: number | null;
  /** When its data last changed. */
  updatedDate?: number;
  isNfc?: boolean;
  isRepaired?: boolean;
  /** Its key in earlier versions of the app. */
  _comoId?: string;

  /** The tool recognises this phone by this token. Secret. */
  accessToken?: number;
  toolPermission?: RestrictionLevel;
  /** The tool has given this phone access before. */
  authorized?: boolean;
  isManuallyDisconnect?: boolean;
  /** How often in a row the member has failed to connect the tool. */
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
  // Notices that the member has dismissed, most of them until the given time. `coinLowShowNextMonth` is the time of the
  // dismissal, which lasts 30 days. `cycleDurationShowNextTime` lasts until the alert comes or goes.
  coinLowShowNextMonth?: number | false;
  coinLowShowNextDay?: number;
  jawsCheckDueShowNextDay?: number;
  serviceAlmostDueShowNextDay?: number;
  serviceRequiredShowNextDay?: number;
  cycleDurationShowNextTime?: boolean | null;

  serviceRecords?: readonly ServiceRecord[];
  failures?: readonly FailureRecord[];
  /** The member still has to confirm the terms of the warranty before the maintenance is reset. */
  isShowDisclaimer?: boolean;

  userToolName?: string;
  /** `uri` is the name of a file that the app has saved. */
  userToolImage?: { uri: string } | null;
  /** Where the phone was when it was last connected to the tool, or last tapped it. */
  geolocation?: Position | null;

  // Of NFC tools.
  isRefreshBubbleShow?: boolean;
  donotShowToolStandbyModal?: boolean;
  /** The app's own service reminder for a tool that has none. It goes by the tool's clutch counter. */
  simulateServiceReminderSetting?: { enabled: boolean; cycleStartValue: number; cycle: number };

  _status?: Readonly<DeviceStatus>;
}

/**
 * A tool in the store, Bluetooth or NFC: one of the member's, or a new one in range. A record is never changed in
 * place; each change makes a new one.
 */
export type DeviceRecord = Readonly<
  ToolData &
    Partial<Omit<PowerToolData & NfcToolData, keyof ToolData>> &
    Omit<ToolInfo, "batteryLevel"> &
    Partial<Omit<ToolMasterData, "eloNumber" | "toolName" | "baretoolNumbers">> &
    KeptFields
>;

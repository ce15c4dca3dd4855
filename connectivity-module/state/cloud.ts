import type { Observable } from "rxjs";

// What flows can ask of the tools' cloud. Each answer comes once, to each subscriber a request of its own, and what keeps
// a request from being made is its failure, too: `CloudRefusal`, `NoReplyFailure` or another error.

/** The cloud answered with a status that tells no success. */
export class CloudRefusal extends Error {
  override name = "CloudRefusal";
  constructor(readonly status: number) {
    super(`The tools' cloud answered with status ${status}.`);
  }
}

/** What became of one uploaded record. */
export interface UploadResult<Data> {
  /** The record as the cloud read it. */
  data: Data;
  /** Why it was refused. None when it was taken. */
  messages?: readonly { code: string; content: string }[] | null;
}

/** What tells one tool report from another. */
export interface ReportKey {
  baretoolNumber?: string | null;
  serialNumber?: string | null;
  recordedDatetime?: number | null;
}

export interface ReportClient {
  /** A reply that refuses single records is no failure. */
  upload(reports: readonly object[]): Observable<UploadResult<ReportKey>[]>;
  /** One report that somebody waits for: quick or not at all, and without the member's login. */
  upload(report: object, isPatched: true): Observable<UploadResult<ReportKey>[]>;
}

/** The kinds of tracked events, by the cloud's numbers. */
export const Category = {
  PAGE_VIEW: 1,
  SETTINGS_CHANGE: 2,
  USER_ACTION: 3,
  APP_RUNNING_ISSUE: 98,
  CRASH_LOG: 99,
} as const;

export interface TrackingEvent {
  timestamp: number;
  category: (typeof Category)[keyof typeof Category];
  type: string;
  detail?: object;
  isOnline: boolean;
  isLoggedIn: boolean;
  isLocationEnabled: boolean;
}

export type TrackingKey = Pick<TrackingEvent, "timestamp" | "category" | "type">;

export interface TrackingClient {
  /** Without events nothing is sent and nothing comes. */
  track(events: readonly TrackingEvent[]): Observable<UploadResult<TrackingKey>[]>;
}

/** One service of a tool. The cloud's own may carry more. */
export interface ServiceRecord {
  /** 1 for the first service. */
  maintenanceIndex: number;
  toolUsageCounter: number;
  maintenanceDatetime?: number;
  /** Who of a service crew did it, until the record is uploaded. */
  trloUserId?: string;
  /** Present on records that a service crew has made. */
  serviceCrew?: object;
}

/** A change of a tool's torque lock. */
export interface TorqueLockAudit {
  /** Encrypted. */
  ptId: string;
  uuid?: string;
  fromIsLocked: boolean;
  toIsLocked: boolean;
  fromMode?: number;
  toMode?: number;
  fromLevel?: number;
  toLevel?: number;
  datetime: number;
}

/** Counters, and histograms by the names of their bins: "bin1", "bin2" and so on. */
export type CloudDataLogs = Record<string, number | Record<string, number | null> | null>;

export interface LastPlace {
  city?: string | null;
  state?: string | null;
  country?: string | null;
  datetime?: number;
}

/** An answer without the expected content gives `undefined`. Tools are named by their plain `ptId`. */
export interface ApiClient {
  /** Whether the cloud is ready. Never fails. */
  getServiceStatus(): Observable<boolean>;
  getServiceRecords(ptId: string, uuid?: string): Observable<ServiceRecord[] | undefined>;
  uploadServiceRecord(
    record: ServiceRecord & { ptId: string; uuid?: string },
  ): Observable<undefined>;
  /** The member as part of a service crew; null for others, and after any failure. */
  checkServiceCrewPermission(): Observable<{ trloUserId?: string } | null>;
  torqueLockAudit(audit: TorqueLockAudit): Observable<undefined>;
  /** Tools whose lock an administrator has disabled, their `ptId` in capitals; `undefined` after any failure. */
  getLockDisabledTools(): Observable<{ ptId: string }[] | undefined>;
  /** The full hours for which the cloud has records, in milliseconds. */
  getJournalRecords(ptId: string, uuid: string): Observable<number[] | undefined>;
  /** What was counted in a period. A refusal with 404 says that there is too little. */
  getJournalDatalogs(
    ptId: string,
    uuid: string,
    from: number,
    to: number,
    requestDataLogCapabilities: readonly string[],
  ): Observable<CloudDataLogs | undefined>;
  getJournalGeocodeLatest(ptId: string, uuid: string): Observable<LastPlace | undefined>;
}

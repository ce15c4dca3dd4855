import type { Observable } from "rxjs";

// The calls that flows can make to the tools' cloud. Each subscription sends its own request and gets one answer, or a
// failure: `CloudRefusal`, `NoReplyFailure`, or another error if the request could not even be sent.

/** The cloud answered with an error status. */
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
  /** Why the record was refused. Empty or missing if it was accepted. */
  messages?: readonly { code: string; content: string }[] | null;
}

/** The fields that identify a tool report. */
export interface ReportKey {
  baretoolNumber?: string | null;
  serialNumber?: string | null;
  recordedDatetime?: number | null;
}

export interface ReportClient {
  /** Succeeds even if the cloud refuses some of the reports. Their results say so. */
  upload(reports: readonly object[]): Observable<UploadResult<ReportKey>[]>;
  /** For a single report that the member waits for: with a short timeout, and without the member's login. */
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
  /** For an empty list nothing is sent, and the stream ends without a value. */
  track(events: readonly TrackingEvent[]): Observable<UploadResult<TrackingKey>[]>;
}

/** One service of a tool. Records from the cloud may have more fields. */
export interface ServiceRecord {
  /** 1 for the first service. */
  maintenanceIndex: number;
  toolUsageCounter: number;
  maintenanceDatetime?: number;
  /** The member of a service crew who did it. Removed once the record is uploaded. */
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

/** An answer without the expected content becomes `undefined`. Only `torqueLockAudit` takes an encrypted `ptId`. */
export interface ApiClient {
  /** Whether the cloud is ready. Never fails. */
  getServiceStatus(): Observable<boolean>;
  getServiceRecords(ptId: string, uuid?: string): Observable<ServiceRecord[] | undefined>;
  uploadServiceRecord(
    record: ServiceRecord & { ptId: string; uuid?: string },
  ): Observable<undefined>;
  /** The member's entry in a service crew; null if there is none, and after any failure. */
  checkServiceCrewPermission(): Observable<{ trloUserId?: string } | null>;
  torqueLockAudit(audit: TorqueLockAudit): Observable<undefined>;
  /** Tools whose lock an administrator has disabled, their `ptId` in capitals; `undefined` after any failure. */
  getLockDisabledTools(): Observable<{ ptId: string }[] | undefined>;
  /** The full hours for which the cloud has records, in milliseconds. */
  getJournalRecords(ptId: string, uuid: string): Observable<number[] | undefined>;
  /** What was counted in a period. Fails with status 404 if the cloud has too little data. */
  getJournalDatalogs(
    ptId: string,
    uuid: string,
    from: number,
    to: number,
    requestDataLogCapabilities: readonly string[],
  ): Observable<CloudDataLogs | undefined>;
  getJournalGeocodeLatest(ptId: string, uuid: string): Observable<LastPlace | undefined>;
}

import type { Observable, SchedulerLike } from "rxjs";

import type { AppStateName } from "#/platform/appState/contract";
import type { Device } from "#/platform/device/contract";
import type { Position } from "#/platform/location/contract";

import type { ConnectivityConfig } from "../host/config";
import type { HostOptions } from "../host/host";
import type { tc } from "../host/texts";
import type { NfcSdkRx } from "../nfc";
import type { ModuleNavigation } from "../vocabulary/routes";
import { textEnum } from "../vocabulary/textEnum";
import type { ApiClient, ReportClient, TrackingClient } from "./cloud";
import type { SdkRx } from "./sdkRx";

/** "REQUESTABLE": not granted, but the phone would ask the member. "DENIED": only its settings can change that. */
export const PermissionResult = textEnum(
  "UNKNOWN",
  "UNAVAILABLE",
  "REQUESTABLE",
  "DENIED",
  "GRANTED",
);
export type PermissionResult = keyof typeof PermissionResult;

export interface LocationPermission {
  fineLocation: PermissionResult;
  coarseLocation: PermissionResult;
}

/** Each answer comes once. */
export interface PermissionsClient {
  checkBLEPermission(): Observable<PermissionResult>;
  requestBLEPermission(): Observable<PermissionResult>;
  checkLocationPermission(): Observable<LocationPermission>;
  requestLocationPermission(): Observable<LocationPermission>;
  /** Whether a check tells "DENIED", too. Else only a request does. */
  readonly checkKnowsRefusals: boolean;
  /** Reports are handed to the share sheet, which needs no permission. */
  checkWriteMediaPermission(): Observable<PermissionResult>;
  requestWriteMediaPermission(): Observable<PermissionResult>;
}

export interface SystemSettingClient {
  /** Whether Bluetooth is on, also where the app may not use it. Fails while the phone can't say, as the next one does. */
  checkBluetoothAvailability(): Observable<boolean>;
  checkLocationAvailability(): Observable<boolean>;
  locationAvailabilityChange$: Observable<boolean>;
  /** One fix for each subscriber. In the absence of other wishes a coarse one, within ten seconds. */
  getCurrentPosition(isPrecise?: boolean, timeoutMs?: number): Observable<Position>;
}

/** Leads to pages from outside of them. Does nothing before the host has handed in its navigator. */
export interface FlowNavigation extends ModuleNavigation {
  /** For the host's pages, such as its `loginPage`. */
  openHostPage(name: string, params?: object): void;
  /** The page on show. */
  getCurrent(): { name: string; params?: object } | undefined;
  openAppSettings(): void;
}

export interface AnalyticsClient {
  trackView(name: string, data?: Record<string, string>): void;
  trackEvent(name: string, data?: Record<string, string>): void;
}

/** All that flows touch besides the store. */
export interface Environment {
  /** The tools that are reached by Bluetooth. */
  sdkRx: SdkRx;
  /** Asked for at each use, so that a change of country counts at once. */
  config: () => ConnectivityConfig;
  nfcSdkRx: NfcSdkRx;
  I18n: { tc: typeof tc };
  fileWriter: {
    /** Keeps a file of the app, given as base64. `files.uriOf` tells its address, which can change from start to start. */
    writeFile(name: string, base64: string): Observable<void>;
  };
  navigation: FlowNavigation;
  permissionsClient: PermissionsClient;
  systemSettingClient: SystemSettingClient;
  /** Tells the current state at once, then each change. */
  appStateClient$: Observable<AppStateName>;
  platform: Device & {
    /** On older phones tools are only found with the permission and the switch for locations. */
    isBLENeedLocation(): boolean;
  };
  now: () => Date;
  /** The host's page on which members log in. */
  readonly loginPage: string;
  iot: ReportClient;
  api: ApiClient;
  behaviorTrackingClient: TrackingClient;
  /** Runs the flows' timers. */
  scheduler: SchedulerLike;
  /** Hides a text from everybody but the tools' cloud. */
  encrypt: (text: string) => Observable<string>;
  analyticsClient: AnalyticsClient;
  /** What the host has handed in; empty before. */
  readonly parameters: Partial<Pick<HostOptions, "I18n" | "config" | "country">>;
}

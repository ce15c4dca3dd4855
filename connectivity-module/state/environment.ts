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

/** Each call emits one answer. */
export interface PermissionsClient {
  checkBLEPermission(): Observable<PermissionResult>;
  requestBLEPermission(): Observable<PermissionResult>;
  checkLocationPermission(): Observable<LocationPermission>;
  requestLocationPermission(): Observable<LocationPermission>;
  /** Whether a check can return "DENIED". If not, only a request can. */
  readonly checkKnowsRefusals: boolean;
  /** Always granted: reports go to the share sheet, which needs no permission. */
  checkWriteMediaPermission(): Observable<PermissionResult>;
  requestWriteMediaPermission(): Observable<PermissionResult>;
}

export interface SystemSettingClient {
  /** Whether Bluetooth is on, even without permission to use it. This and the next fail while the phone can't say. */
  checkBluetoothAvailability(): Observable<boolean>;
  checkLocationAvailability(): Observable<boolean>;
  locationAvailabilityChange$: Observable<boolean>;
  /** Each subscription asks for one position: by default a coarse one, with a timeout of ten seconds. */
  getCurrentPosition(isPrecise?: boolean, timeoutMs?: number): Observable<Position>;
}

/** Navigation for code outside of pages. Does nothing until the host has passed in its navigator. */
export interface FlowNavigation extends ModuleNavigation {
  /** For the host's pages, such as its `loginPage`. */
  openHostPage(name: string, params?: object): void;
  /** The page that is shown now. It may be one of the host's. */
  getCurrent(): { name: string; params?: object } | undefined;
  openAppSettings(): void;
}

export interface AnalyticsClient {
  trackView(name: string, data?: Record<string, string>): void;
  trackEvent(name: string, data?: Record<string, string>): void;
}

/** Everything that flows use besides the store. */
export interface Environment {
  /** The tools that are reached by Bluetooth. */
  sdkRx: SdkRx;
  /** A function, so that a change of country takes effect at once. */
  config: () => ConnectivityConfig;
  nfcSdkRx: NfcSdkRx;
  I18n: { tc: typeof tc };
  fileWriter: {
    /** Saves base64 data as a file of the app. Its address, from `files.uriOf`, can change with each start. */
    writeFile(name: string, base64: string): Observable<void>;
  };
  navigation: FlowNavigation;
  permissionsClient: PermissionsClient;
  systemSettingClient: SystemSettingClient;
  /** Emits the current state at once, then each change. */
  appStateClient$: Observable<AppStateName>;
  platform: Device & {
    /** Older phones find tools only with the location permission and with location services switched on. */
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
  /** Encrypts a text so that only the tools' cloud can read it. */
  encrypt: (text: string) => Observable<string>;
  analyticsClient: AnalyticsClient;
  /** The options that the host has passed in; empty until then. */
  readonly parameters: Partial<Pick<HostOptions, "I18n" | "config" | "country">>;
}

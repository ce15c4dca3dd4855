import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";
import type { ComponentType } from "react";

import type { LoadLanguage } from "#/common/text/languageLoader";
import type { TextTables } from "#/common/text/texts";

type TrackedData = Record<string, string>;

/** The kind of app around the module. Its number goes along with every call to the cloud. */
export enum AppType {
  /** The tool owners' app. */
  DEFAULT = 0,
  /** The service crews' app: it uploads no tools and offers five models. */
  SELLER_APP = 1,
}

/** What the host hands over once at its start. Only the texts are required. */
export interface HostOptions {
  /** The host's texts, which the module adds its own to. */
  I18n: TextTables;
  /** The environment is "dev" if none is named. */
  config?: { env?: string; appType?: AppType };
  /** The host's route that the module opens when a login is needed. */
  loginPage?: string;
  country?: string;
  /** Stands in for a page that can't be drawn. */
  failedPage?: ComponentType<{ retry: () => void }>;
  /** The member's token, renewed if it is about to run out. Without this the one of the last `login` serves. */
  freshToken?(): Promise<string>;
  onTrackView?(name: string, data?: TrackedData): void;
  onTrackEvent?(name: string, data?: TrackedData): void;
}

interface Host {
  options: HostOptions | undefined;
  loginPage: string;
  country: string;
  /** The member's access token; empty while nobody is logged in. */
  token: string;
  /** Runs when `token` has changed. */
  tokenChanged: () => void;
  /** Fetches the module's texts in a language. Nothing to fetch before the module itself has loaded. */
  loadLanguage: LoadLanguage;
  navigator: NavigationContainerRef<ParamListBase> | undefined;
}

/** What the module knows of the app around it. */
export const host: Host = {
  options: undefined,
  loginPage: "webviewPage",
  country: "",
  token: "",
  tokenChanged: () => undefined,
  loadLanguage: () => undefined,
  navigator: undefined,
};

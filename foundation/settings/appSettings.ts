import { launch } from "../../platform/launch";

/** One deployment environment of the app. */
export interface EnvironmentConfig {
  env: "prod" | "uat" | "dev" | "local";
  tealium: { account: string; profile: string; environment: "prod" | "qa" };
  /** Loyalty back end; the HTTP client appends "/api". */
  baseURL: string;
  /** Its address for members of the area "CN". */
  china_baseUrl: string;
  eRepairFormEndpoint: string;
  eRepairFormEndpointIN: string;
  eRepairPrefillEndpoint: string;
  /** Identity service: terms of use, data protection, its hosts. */
  ciamTcLink: string;
  ciamPpLink: string;
  ciamHostForTcPp: string;
  ciamHost: string;
  wechat_baseUrl: string;
}

// A deployment replaces these addresses; until then they lead to the stand-ins.
function environment(env: EnvironmentConfig["env"]): EnvironmentConfig {
  const { backend } = launch;
  return {
    env,
    tealium: {
      account: "tavik",
      profile: "consumer-app",
      environment: env === "prod" ? "prod" : "qa",
    },
    baseURL: backend,
    china_baseUrl: backend,
    eRepairFormEndpoint: `${backend}/identity/e-repair`,
    eRepairFormEndpointIN: `${backend}/identity/e-repair`,
    eRepairPrefillEndpoint: `${backend}/api/e-repair`,
    ciamTcLink: `${otherHostOf(backend)}/identity/terms`,
    ciamPpLink: `${otherHostOf(backend)}/identity/privacy`,
    ciamHostForTcPp: otherHostOf(backend),
    ciamHost: otherHostOf(backend),
    wechat_baseUrl: backend,
  };
}

/** The stand-in's identity pages keep cookies of their own, so they lie on its second host name. */
function otherHostOf(address: string): string {
  return address.includes("//127.0.0.1")
    ? address.replace("//127.0.0.1", "//localhost")
    : address.replace("//localhost", "//127.0.0.1");
}

export const appSettings = {
  currentEnv: environment(launch.env),
  /** The China edition fixes the login's country to China. */
  isChinaApp: launch.edition === "china",
  appName: "Consumer",
  appleAppID: "0000000000",
  androidPackageName: "com.tradeloom.consumer",
  /** For phones in China whose maker has no app market that we know. */
  chinaAppStorePage: `${launch.backend}/identity/app-store`,
  /** Where the codes of the security labels lead that stick on some tools; in small letters. */
  securityLabelHost: "labels.tavik.example",
  /** Registered domain of the servers in operation, with its leading dot. */
  apiDomain: ".tavik.example",
};

/** How WeChat knows the app. A deployment replaces these ids. */
export const weChatSettings = {
  wxAppId: "wx0000000000000000",
  universalUrl: "https://tradeloom.example/app/",
  membershipProgramId: "gh_000000000000",
};

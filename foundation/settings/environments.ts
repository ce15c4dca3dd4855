import { launch } from "#/platform/launch";

/** One deployment environment of the app. */
export interface EnvironmentConfig {
  env: "prod" | "uat" | "dev" | "local";
  tealium: { account: string; profile: string; environment: "prod" | "qa" };
  /** Loyalty back end; the HTTP client appends "/api". */
  baseURL: string;
  /** Its address for members of the area "CN". */
  china_baseUrl: string;
  /** The form for repairs in China and elsewhere: encrypted addresses that end in "/trlo". */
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

const { backend } = launch;
/** The stand-in's identity pages have cookies of their own, so they use its second host name. */
const identity = backend.includes("//127.0.0.1")
  ? backend.replace("//127.0.0.1", "//localhost")
  : backend.replace("//localhost", "//127.0.0.1");

const standIns = {
  baseURL: backend,
  china_baseUrl: backend,
  eRepairFormEndpoint: `${backend}/identity/e-repair/trlo`,
  eRepairFormEndpointIN: `${backend}/identity/e-repair/trlo`,
  eRepairPrefillEndpoint: `${backend}/api/e-repair`,
  ciamTcLink: `${identity}/identity/terms`,
  ciamPpLink: `${identity}/identity/privacy`,
  ciamHostForTcPp: identity,
  ciamHost: identity,
  wechat_baseUrl: backend,
};

/** For a deployment, replace the addresses of the stand-ins in the record of the environment. */
export const environments: Record<EnvironmentConfig["env"], EnvironmentConfig> = {
  prod: {
    env: "prod",
    tealium: { account: "tavik", profile: "consumer-app", environment: "prod" },
    ...standIns,
  },
  uat: {
    env: "uat",
    tealium: { account: "tavik", profile: "consumer-app", environment: "qa" },
    ...standIns,
  },
  dev: {
    env: "dev",
    tealium: { account: "tavik", profile: "consumer-app", environment: "qa" },
    ...standIns,
  },
  local: {
    env: "local",
    tealium: { account: "tavik", profile: "consumer-app", environment: "qa" },
    ...standIns,
  },
};

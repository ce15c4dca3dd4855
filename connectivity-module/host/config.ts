import { launch } from "#/platform/launch";

import { eloNumbers } from "../catalogue/products";
import { textEnum } from "../vocabulary/textEnum";
import { addresses, publicKeys } from "./deployment";
import { AppType, host } from "./host";

/** The regions that have a cloud of their own. */
export const SupportedRegion = textEnum("cn", "rap", "ree");
export type SupportedRegion = keyof typeof SupportedRegion;

/** "REE" stands for its region as a whole. */
const countries = {
  cn: ["CN"],
  rap: ["VN", "PH", "IN", "MY", "SG", "ID", "TH", "TW", "HK", "BR"],
  ree: ["REE", "RO", "CZ", "SK", "HU", "HR", "SI", "PL", "BG", "RS"],
} as const satisfies Record<SupportedRegion, readonly string[]>;

export type SupportedCountry = (typeof countries)[SupportedRegion][number];
export const SupportedCountry = textEnum<SupportedCountry>(...Object.values(countries).flat());

type EnvironmentKey = "dev" | "qa" | "local" | "uat" | "prep" | "prod";

export interface ConnectivityConfig {
  env: "dev" | "qa" | "staging" | "prod";
  /** Simulated tools in place of the phone's Bluetooth. */
  usingMockSDK: boolean;
  /** Absent where the country has no region. */
  iotBaseUrl: string | undefined;
  /**
   * Encrypts the tools' IDs, and the time that serves as a call's signature. Empty in production if the country has no
   * region.
   */
  TrlonRSAPublicKey: string;
  TrlonRSAPublicKeyTracking: string;
  /** Electronics of the models that are not offered. */
  disabledElos: readonly string[];
  cloudUploadDisabledElos: readonly string[];
  /** Empty until the member has chosen one. */
  country: string;
  appType: AppType;
}

/** The region of the host's country. */
function getRegion(): SupportedRegion | undefined {
  const regions = Object.keys(countries) as SupportedRegion[];
  return regions.find((region) => countries[region].some((known) => known === host.country));
}

const crewElos: readonly string[] = [
  eloNumbers.selvane,
  eloNumbers.selvane_REE,
  eloNumbers.selvane_LV,
  eloNumbers.talura_RTH,
  eloNumbers.talura_RTH_LV,
];

const disabledFor = (appType: AppType): readonly string[] => [
  eloNumbers.gravlo_ANQ_PSC,
  ...(appType === AppType.SELLER_APP
    ? Object.values(eloNumbers).filter((elo) => !crewElos.includes(elo))
    : []),
];

type Deployed = Pick<ConnectivityConfig, "env" | "disabledElos" | "TrlonRSAPublicKey"> & {
  address: string | undefined;
};

/** Outside production one cloud serves all regions. */
function deployed(
  region: SupportedRegion | undefined,
  appType: AppType,
): Record<EnvironmentKey, Deployed> {
  const { nonProduction, production } = publicKeys;
  const disabledElos = disabledFor(appType);
  const inChina = { disabledElos: [], TrlonRSAPublicKey: nonProduction.cn };
  const qa: Deployed = { ...inChina, env: "qa", address: addresses.qa.cn };
  const staging: Deployed = {
    env: "staging",
    address: addresses.staging.rap,
    TrlonRSAPublicKey: nonProduction.rap,
    disabledElos,
  };
  return {
    dev: { ...inChina, env: "dev", address: addresses.development.cn },
    qa,
    local: qa,
    uat: staging,
    prep: staging,
    prod: {
      env: "prod",
      address: region && addresses.production[region],
      TrlonRSAPublicKey: region ? production[region] : "",
      disabledElos,
    },
  };
}

/** Call it again rather than keep the record: the member can change the country. */
export function getConfig(): ConnectivityConfig {
  const { env = "dev", appType = AppType.DEFAULT } = host.options?.config ?? {};
  const region = getRegion();
  const all = deployed(region, appType);
  const { address, ...own } = Object.hasOwn(all, env) ? all[env as EnvironmentKey] : all.dev;
  const { tracking } = own.env === "prod" ? publicKeys.production : publicKeys.nonProduction;
  return {
    ...own,
    usingMockSDK: launch.simulatedTools && own.env !== "prod",
    iotBaseUrl: region && address,
    TrlonRSAPublicKeyTracking: tracking,
    cloudUploadDisabledElos: [],
    country: host.country,
    appType,
  };
}

export const usingMockSDK = (): boolean => getConfig().usingMockSDK;

export const hostRegionSupported = (): boolean => getRegion() !== undefined;

const apps = { cn: "Tradeloom_CN", rap: "Tradeloom", ree: "Kelvra" } as const;

/** The app's name in the country's region: the text stands under "app." and this name. */
export function getApp(): (typeof apps)[SupportedRegion] | undefined {
  const region = getRegion();
  return region && apps[region];
}

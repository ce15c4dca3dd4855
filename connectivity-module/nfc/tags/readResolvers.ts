import {
  CapabilityAreaMapping,
  type CapabilityName,
  type MemoryArea,
} from "../../vocabulary/nfcCapabilities";
import type { ToolTagDriver } from "../drivers/contract";
import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import { area3 } from "../fields/datalogArea";
import { area4OfAnyFirmware } from "../fields/features";
import type { GeneralDataValues } from "../fields/generalDataArea";
import type { MailValues } from "../fields/mail";
import { Response } from "../fields/mailResult";
import { AppUUIDCommand } from "../fields/toolIdentityUUID";
import { type ParserPrinter, ParsingError } from "../kit/codec";
import { OMNI } from "../kit/fields";
import { type BasicInfo, moduleTypeName } from "./basicInfo";
import type { ToolValues } from "./toolValues";

/** What is known of a tool since its first tap, and the means to read the rest. */
export interface ToolSources {
  readonly tool: ToolTagDriver;
  readonly basicInfo: Partial<BasicInfo>;
  readonly generalData: GeneralDataValues;
  readonly elo: string;
  mailConversation(messages: MailValues): Promise<MailValues>;
}

/** Reads one source, such as a memory area. The result may hold more than the names that were asked for. */
export type CapabilityResolver = (
  sources: ToolSources,
  names: readonly CapabilityName[],
) => Promise<ToolValues>;

export function parseArea<Values>(area: ParserPrinter<Values>, bytes: Uint8Array): Values {
  try {
    return area.parse(bytes)[0];
  } catch (error) {
    throw error instanceof ParsingError
      ? new PTNfcSDKError(NFCSDKErrorMsg.ParsingError, error)
      : error;
  }
}

const area1Resolver: CapabilityResolver = async ({ basicInfo }) => ({
  BASIC_INFO: basicInfo,
  MODULE_TYPE_NAME: moduleTypeName(basicInfo.moduleType),
  BASIC_INFO_STATUS: { locked: true, availableStorage: 0 },
});

const area2Resolver: CapabilityResolver = async ({ elo, generalData: { UUID, ...others } }) => ({
  ...others,
  ELO: elo,
  ...(UUID !== OMNI && { UUID }),
});

const area3Resolver: CapabilityResolver = async ({ tool }) =>
  parseArea(area3, await tool.readLoggingData());

const area4Resolver: CapabilityResolver = async ({ tool }) =>
  parseArea(area4OfAnyFirmware, await tool.readFeatureData());

const dynamicResolver: CapabilityResolver = async ({ tool }) => ({
  TOOL_AWAKE: (await tool.stTag.readEnergyHarvestStatus()).vccOn,
});

/** Asks the tool itself. If it does not answer, there is no value. */
const mailboxResolver: CapabilityResolver = async (sources) => {
  const { SYSTEM_TOOL_IDENTITY_UUID: identity } = await sources.mailConversation({
    SYSTEM_TOOL_IDENTITY_UUID: { command: AppUUIDCommand.Request },
  });
  return identity && !Response.isResponse(identity) ? { SYSTEM_TOOL_IDENTITY_UUID: identity } : {};
};

const notAvailable: CapabilityResolver = async (_sources, names) => {
  const text = `read ${names.join(",")} not supported`;
  throw new PTNfcSDKError(NFCSDKErrorMsg.UnsupportedFeature, text);
};

const resolvers: Record<MemoryArea, CapabilityResolver> = {
  0: mailboxResolver,
  1: area1Resolver,
  2: area2Resolver,
  3: area3Resolver,
  4: area4Resolver,
};

const resolverOf = (name: CapabilityName): CapabilityResolver | undefined => {
  if (name === "LOCK_BASIC_INFO") return notAvailable;
  if (name === "TOOL_AWAKE") return dynamicResolver;
  const area = CapabilityAreaMapping.get(name);
  return area === undefined ? undefined : resolvers[area];
};

export const isToldByMail = (name: CapabilityName) => resolverOf(name) === mailboxResolver;

/** Reads each source only once, however many names need it. */
export async function readCapabilities(
  sources: ToolSources,
  names: readonly CapabilityName[],
): Promise<ToolValues> {
  const groups = new Map<CapabilityResolver, CapabilityName[]>();
  for (const name of names) {
    const resolver = resolverOf(name);
    if (resolver) groups.set(resolver, [...(groups.get(resolver) ?? []), name]);
  }
  const values: ToolValues = {};
  for (const [resolve, group] of groups) {
    const found = await resolve(sources, group);
    const isFound = (name: CapabilityName) => found[name] !== undefined;
    Object.assign(
      values,
      Object.fromEntries(group.filter(isFound).map((name) => [name, found[name]])),
    );
  }
  return values;
}

import type { CapabilityName } from "../vocabulary/capabilities";
import { PTBleSdkError } from "../vocabulary/errors";
import type { CapabilityValue } from "../vocabulary/tools";
import * as commands from "./commands";
import { FeatureNodeMcuDataLog } from "./dataLogs/featureNodeMcuDataLog";
import { dataLogNames } from "./dataLogs/layouts";
import {
  CommandFotaCheck,
  CommandFotaDownload,
  CommandFotaInstall,
  CommandFotaUpdateStart,
} from "./firmware";
import * as connectivityModule from "./settings/connectivityModule";
import * as equipment from "./settings/equipment";
import * as favouriteMode from "./settings/favouriteMode";
import * as impactControl from "./settings/impactControl";
import * as lights from "./settings/lights";
import * as powertrain from "./settings/powertrain";
import * as reminders from "./settings/reminders";
import { createCapability, type ToolMessage } from "./toolMessage";

const messages = [
  CommandFotaInstall,
  ...Object.values(commands),
  ...Object.values(connectivityModule),
  ...Object.values(equipment),
  ...Object.values(favouriteMode),
  ...Object.values(impactControl),
  ...Object.values(lights),
  ...Object.values(powertrain),
  ...Object.values(reminders),
];

const makers = new Map<CapabilityName, () => ToolMessage>([
  ...messages.flatMap((Message) =>
    Message.carries.map((name) => [name, () => new Message()] as const),
  ),
  ...dataLogNames.map((name) => [name, () => new FeatureNodeMcuDataLog(name)] as const),
  ["TOOL_COMO_FOTA_CHECK", () => new CommandFotaCheck()],
  ["TOOL_COMO_FOTA_DOWNLOAD", () => new CommandFotaDownload()],
  ["TOOL_COMO_FOTA_START", () => new CommandFotaUpdateStart()],
]);

/** Finds the message by which a capability is read or written. */
export const FeatureFactory = {
  /** `null` for capabilities that only arrive in events or in the answers to other requests. */
  create: (name: CapabilityName): ToolMessage | null => makers.get(name)?.() ?? null,
};

/**
 * The message that reads a capability or writes `value` to it. Other values that the tool requires in the same message
 * come from the cache.
 */
export function featureFromCapability(
  cache: ReadonlyMap<CapabilityName, ToolMessage>,
  name: CapabilityName,
  value?: CapabilityValue,
): ToolMessage {
  const message = FeatureFactory.create(name);
  if (!message) {
    throw new PTBleSdkError(`Unexpected FeatureFactory for creation for ${name}`);
  }
  const cached = cache.get(name);
  for (const required of cached?.requiredCapabilities ?? []) {
    const known = cached?.getCapability(required);
    if (known) message.setCapability(known);
  }
  return value === undefined ? message : message.setCapability(createCapability(name, value));
}

import { AllDatalogId, type DataLogTypes, logEntry } from "../fields/datalogArea";
import type { MailValues } from "../fields/mail";
import { AppUUIDCommand } from "../fields/toolIdentityUUID";
import { OMNI, uint8 } from "../kit/fields";
import {
  featureDefaults,
  featureDefaultsByElo,
  protocolVersionDefaults,
  settingDefaults,
} from "./featureDefaults";

const isLog = (name: string): name is DataLogTypes => Object.hasOwn(AllDatalogId, name);

/** More bytes than the longest log has. */
const zeros = new Uint8Array(200);

/** The value of a log before the tool is first used: 0, or a list of full length with empty entries. */
export function dataLogDefaults(name: string): unknown {
  if (!isLog(name)) throw new Error(`${name} is not a DataLogTypes`);
  const [[, value]] = logEntry.parse(uint8.print(AllDatalogId[name], zeros));
  return value;
}

export const messageDefaults = {
  ...settingDefaults,
  SYSTEM_TOOL_IDENTITY_UUID: { command: AppUUIDCommand.Write, size: 16, uuid: OMNI },
} satisfies MailValues;

/** How a tool leaves the factory. */
export const FactoryDefaults = {
  dataLog: dataLogDefaults,
  protocolVersion: protocolVersionDefaults,
  feature: featureDefaultsByElo,
  featureDefaults,
  messageDefaults,
};

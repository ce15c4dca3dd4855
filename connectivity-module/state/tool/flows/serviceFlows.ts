import { combineFlows } from "../../operators/combineFlows";
import type { ToolFlow } from "../../rootState";
import { watchFailures } from "./failures";
import { readServiceDoneCounter, setLatestServiceRecord } from "./newService";
import { tellFactoryReset, tellReminderReset } from "./resetMessages";
import { getServiceRecords, keepReadServiceRecords } from "./serviceRecords";

/** A tool's services, failures and resets. */
export const serviceFlows: ToolFlow = combineFlows(
  readServiceDoneCounter,
  watchFailures,
  tellFactoryReset,
  tellReminderReset,
  setLatestServiceRecord,
  getServiceRecords,
  keepReadServiceRecords,
);

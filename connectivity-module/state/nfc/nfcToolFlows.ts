import { combineFlows } from "../operators/combineFlows";
import {
  fetchServiceRecords,
  keepFailures,
  raiseAlerts,
  remindOfService,
} from "./flows/completeRecord";
import { setTool } from "./flows/setTool";

/** What runs for each NFC tool on its own. */
export const nfcToolFlows = combineFlows(
  setTool,
  remindOfService,
  raiseAlerts,
  keepFailures,
  fetchServiceRecords,
);

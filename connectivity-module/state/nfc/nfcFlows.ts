import { combineFlows } from "../operators/combineFlows";
import { awaitStandby } from "./flows/awaitStandby";
import { checkStatus } from "./flows/checkStatus";
import { openRepairedTool } from "./flows/repairedTool";
import { stampPosition } from "./flows/stampPosition";
import { cancelTap, tapTools } from "./flows/tap";
import { tellFailedTap, tellSuccess } from "./flows/tapMessages";

/** From the wish to read or set an NFC tool to what the store holds of it. */
export const nfcFlows = combineFlows(
  checkStatus,
  tellFailedTap,
  cancelTap,
  tapTools,
  tellSuccess,
  openRepairedTool,
  awaitStandby,
  stampPosition,
);

import { combineFlows } from "../operators/combineFlows";
import { auditLock } from "./flows/auditLock";
import { awaitStandby } from "./flows/awaitStandby";
import { checkStatus } from "./flows/checkStatus";
import { openRepairedTool } from "./flows/repairedTool";
import { stampPosition } from "./flows/stampPosition";
import { cancelTap, tapTools } from "./flows/tap";
import { tellFailedTap, tellSuccess } from "./flows/tapMessages";

/** Handles taps: the phone's NFC status, the reads and writes, and the messages to the member. */
export const nfcFlows = combineFlows(
  checkStatus,
  tellFailedTap,
  cancelTap,
  tapTools,
  tellSuccess,
  openRepairedTool,
  awaitStandby,
  stampPosition,
  auditLock,
);

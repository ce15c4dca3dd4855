import { combineFlows } from "../operators/combineFlows";
import { toolFlows } from "../tool/toolFlows";
import { runForEachTool } from "./eachTool";
import { authorize } from "./flows/authorize";
import { autoConnect } from "./flows/autoConnect";
import { cancelWaiting } from "./flows/cancelWaiting";
import { connectAndOpen } from "./flows/connectAndOpen";
import { copyPosition } from "./flows/copyPosition";
import { disconnectRemoved } from "./flows/disconnectRemoved";
import { preCheck } from "./flows/preCheck";
import { reset } from "./flows/reset";
import { sweep } from "./flows/sweep";
import { write } from "./flows/write";

export const devicesFlows = combineFlows(
  sweep,
  runForEachTool(toolFlows),
  preCheck,
  disconnectRemoved,
  connectAndOpen,
  authorize,
  cancelWaiting,
  write,
  reset,
  autoConnect,
  copyPosition,
);

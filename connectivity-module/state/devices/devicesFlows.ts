import { combineFlows } from "../operators/combineFlows";
import { toolFlows } from "../tool/toolFlows";
import { runForEachTool } from "./eachTool";

export const devicesFlows = combineFlows(runForEachTool(toolFlows));

import { combineFlows } from "../operators/combineFlows";
import { serviceFlows } from "./flows/serviceFlows";

/** What runs for each tool on its own. */
export const toolFlows = combineFlows(serviceFlows);

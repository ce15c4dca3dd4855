import { useDispatch, useSelector } from "react-redux";
import type { Dispatch } from "redux";

import { lookupDevice } from "./devices/selectors";
import type { ConnectivityRootState, ModuleAction } from "./rootState";
import type { DeviceRecord } from "./tool/record";

// For the module's pages and what they lay over themselves. The app around them has a store of its own.
export const useModuleSelector = useSelector.withTypes<ConnectivityRootState>();
export const useModuleDispatch = useDispatch.withTypes<Dispatch<ModuleAction>>();

/**
 * What `read` takes from the record of a tool. Each report of the tool makes a new record: whoever reads a single value,
 * and no object made anew, is drawn again only when that changes.
 */
export const useTool = <Value>(
  id: string,
  read: (tool: DeviceRecord) => Value,
): Value | undefined =>
  useModuleSelector((state) => {
    const tool = lookupDevice(id, state);
    return tool && read(tool);
  });

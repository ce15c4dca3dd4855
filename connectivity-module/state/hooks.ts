import { useDispatch, useSelector } from "react-redux";
import type { Dispatch } from "redux";

import { lookupDevice } from "./devices/selectors";
import type { ConnectivityRootState, ModuleAction } from "./rootState";
import type { DeviceRecord } from "./tool/record";

// For the module's pages and their overlays. The host app has a separate store.
export const useModuleSelector = useSelector.withTypes<ConnectivityRootState>();
export const useModuleDispatch = useDispatch.withTypes<Dispatch<ModuleAction>>();

/**
 * Reads a value from a tool's record. Each scan report makes a new record, so `read` should return a single value and
 * not a new object: then the component renders again only when that value changes.
 */
export const useTool = <Value>(
  id: string,
  read: (tool: DeviceRecord) => Value,
): Value | undefined =>
  useModuleSelector((state) => {
    const tool = lookupDevice(id, state);
    return tool && read(tool);
  });

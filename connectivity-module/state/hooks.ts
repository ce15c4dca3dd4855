import type { Dispatch } from "redux";
import { useDispatch, useSelector } from "react-redux";

import type { ConnectivityRootState, ModuleAction } from "./rootState";

// For the module's pages and what they lay over themselves. The app around them has a store of its own.
export const useModuleSelector = useSelector.withTypes<ConnectivityRootState>();
export const useModuleDispatch = useDispatch.withTypes<Dispatch<ModuleAction>>();

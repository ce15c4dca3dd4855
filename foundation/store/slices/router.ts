import { fieldSlice } from "../fieldSlice";
import type { RouterState } from "../records";

export const { reducer: routerReducer, actions: routerActions } = fieldSlice<RouterState>()(
  { routers: [] },
  {
    setRoutes: { type: "SET_ROUTERS", sets: "routers" },
  },
);

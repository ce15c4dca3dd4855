import { fieldSlice } from "../fieldSlice";
import type { GlobalState } from "../records";

export const { reducer: globalReducer, actions: globalActions } = fieldSlice<GlobalState>()(
  { unreadList: {} },
  {
    setUnreadList: { type: "SET_UNREAD_LIST", sets: "unreadList", from: "data" },
  },
);

import { fieldSlice } from "../fieldSlice";
import type { CommonWithoutCacheState } from "../records";

export const { reducer: commonWithoutCacheReducer, actions: commonWithoutCacheActions } =
  fieldSlice<CommonWithoutCacheState>()(
    { permissionReasonPopupInitialized: false },
    {
      setPermissionReasonPopupInitialized: {
        type: "SET_PERMISSION_REASON_POPUP_INITIALIZED",
        sets: "permissionReasonPopupInitialized",
      },
    },
  );

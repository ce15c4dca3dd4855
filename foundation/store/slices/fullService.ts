import { fieldSlice } from "../fieldSlice";
import type { FullServiceState } from "../records";

export const { reducer: fullServiceReducer, actions: fullServiceActions } =
  fieldSlice<FullServiceState>()(
    { bundledFS: false },
    {
      setBundledFS: { type: "SET_BUNDLE_FS", sets: "bundledFS" },
    },
  );

import { fieldSlice } from "../fieldSlice";
import type { BannerState } from "../records";

export const { reducer: bannerReducer, actions: bannerActions } = fieldSlice<BannerState>()(
  { bannerList: [] },
  {
    setBannerList: { type: "SET_BANNER_LIST", sets: "bannerList" },
  },
);

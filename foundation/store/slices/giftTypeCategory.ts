import { fieldSlice } from "../fieldSlice";
import type { GiftTypeCategoryState } from "../records";

export const { reducer: giftTypeCategoryReducer, actions: giftTypeCategoryActions } =
  fieldSlice<GiftTypeCategoryState>()(
    { giftTypeCategory: 0, addressId: 0 },
    {
      setGiftTypeCategory: { type: "SET_GIFT_TYPE_CATEGORY", sets: "giftTypeCategory" },
      setPoints: { type: "SET_POINTS", sets: "points" },
      setAmbrilPoints: { type: "SET_AMBRIL_POINTS", sets: "ambrilPoints" },
      setAddressId: { type: "SET_LAST_DELETE_ADDRESS_ID", sets: "addressId" },
    },
  );

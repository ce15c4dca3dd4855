import type { CommonNavigationAction } from "@react-navigation/native";

type Navigate = Extract<CommonNavigationAction, { type: "NAVIGATE" }>;

/**
 * Navigating to a page that is already open goes back to it instead of opening it twice. Without new parameters it
 * keeps the old ones.
 */
export const popToOpenPage = (action: Navigate): Navigate => ({
  ...action,
  payload: { ...action.payload, merge: action.payload.params === undefined, pop: true },
});

import type { CommonNavigationAction } from "@react-navigation/native";

type Navigate = Extract<CommonNavigationAction, { type: "NAVIGATE" }>;

/**
 * Navigating to a page that is open already leads back to it, in place of opening it twice. It keeps its parameters when
 * none are given.
 */
export const popToOpenPage = (action: Navigate): Navigate => ({
  ...action,
  payload: { ...action.payload, merge: action.payload.params === undefined, pop: true },
});

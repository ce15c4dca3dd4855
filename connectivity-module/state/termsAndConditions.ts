import { dateComparator } from "../host/dates";
import { action } from "./action";
import { sliceReducer } from "./reducers";
import type { ConnectivityRootState } from "./rootState";

/** The version that the member agreed to last, and when. Empty before the first agreement. */
export interface TermsAndConditionsState {
  version?: string;
  timestamp?: number;
}

/** The terms in this version of the app. Title and content are text keys. */
export const dataTermsAndConditions = {
  version: "v1.0.2",
  title: "termsAndConditions.title",
  content: "termsAndConditions.content",
} as const;

export const termsActions = {
  agreeToTermsAndConditions: (currentVersion: string) =>
    action("AGREE_TO_TERMS_AND_CONDITIONS", { currentVersion }),
};

export const termsAndConditionsReducer = sliceReducer<TermsAndConditionsState>(
  {},
  {
    AGREE_TO_TERMS_AND_CONDITIONS: (state, { currentVersion }) => ({
      ...state,
      timestamp: Date.now(),
      version: currentVersion,
    }),
  },
);

/** An agreement is valid for three months and one version. Without one, tools are neither scanned for nor reported. */
export function needCheckTermsAndConditions({ connectivity }: ConnectivityRootState): boolean {
  const { version, timestamp } = connectivity.termsAndConditions;
  return (
    version !== dataTermsAndConditions.version ||
    dateComparator(Date.now(), timestamp, 3, "months") >= 0
  );
}

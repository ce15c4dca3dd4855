import { dateComparator } from "../host/dates";
import { action } from "./action";
import { sliceReducer } from "./reducers";
import type { ConnectivityRootState } from "./rootState";

/** What the member agreed to last, and when. Empty before. */
export interface TermsAndConditionsState {
  version?: string;
  timestamp?: number;
}

/** The terms of this build; the texts by their keys. */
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

/** An agreement holds for three months, and for its own version. Without one no tools are looked for or reported. */
export function needCheckTermsAndConditions({ connectivity }: ConnectivityRootState): boolean {
  const { version, timestamp } = connectivity.termsAndConditions;
  return (
    version !== dataTermsAndConditions.version ||
    dateComparator(Date.now(), timestamp, 3, "months") >= 0
  );
}

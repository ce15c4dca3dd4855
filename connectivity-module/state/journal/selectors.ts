import type { ConnectivityRootState } from "../rootState";
import type { ToolJournalState } from "./journal";

/** Empty while the cloud has told nothing of the tool. */
export const journalOf = (
  { connectivity }: ConnectivityRootState,
  ptId: string,
): ToolJournalState => connectivity.journal[ptId] ?? nothing;

const nothing: ToolJournalState = {};

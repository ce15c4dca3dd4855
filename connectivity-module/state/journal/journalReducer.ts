import { sliceReducer } from "../reducers";
import { activityOf } from "./activity";
import type { ToolJournalState } from "./journal";

/** By the `ptId` of the tool. */
export type Journals = Readonly<Record<string, ToolJournalState>>;

const changed = (journals: Journals, ptid: string, changes: ToolJournalState): Journals => ({
  ...journals,
  [ptid]: { ...journals[ptid], ...changes },
});

export const journalReducer = sliceReducer<Journals>(
  {},
  {
    "journal/GET_TOOL_ACTIVITY_SUCCESS": (journals, { ptid, result }) =>
      changed(journals, ptid, activityOf(result)),
    "journal/GET_TOOL_GEOCODE_LASTEST_SUCCESS": (journals, { ptid, result }) =>
      changed(journals, ptid, { geocodeLatest: result }),
    "journal/GET_TOOL_DATALOG_IN_DATE_RANGE": (journals, { ptid }) =>
      changed(journals, ptid, { datalogsFetchState: "loading", datalogs: undefined }),
    "journal/GET_TOOL_DATALOG_IN_DATE_RANGE_SUCCESS": (journals, { ptid, result }) =>
      changed(journals, ptid, { datalogsFetchState: "done", datalogs: result }),
    "journal/GET_TOOL_DATALOG_IN_DATE_RANGE_FAILED": (journals, { ptid }) =>
      changed(journals, ptid, { datalogsFetchState: "failed" }),
    "journal/CLEAN_TOOL_DATALOG_IN_DATE_RANGE": (journals, { ptid }) =>
      changed(journals, ptid, { datalogsFetchState: "", datalogs: undefined }),
    "tool/JournalPage/UNMOUNT": () => ({}),
  },
);

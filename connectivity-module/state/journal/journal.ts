import { action } from "../action";
import type { CloudDataLogs, LastPlace } from "../cloud";
import type { ToolActivity } from "./activity";

/** What the cloud has told of one tool since its journal was opened. */
export interface ToolJournalState extends Partial<ToolActivity> {
  /** The state of the request for `datalogs`. Empty after these were discarded. */
  datalogsFetchState?: "" | "loading" | "done" | "failed";
  datalogs?: CloudDataLogs;
  geocodeLatest?: LastPlace;
}

/** Asks for the data logs of a tool in a period. */
export interface ReportRequest {
  ptid: string;
  uuid: string;
  from: number;
  to: number;
  /** The data logs to fetch, by their names in the cloud. */
  dataLogCapabilities: readonly string[];
  id: string;
}

const withoutUuid = ({ uuid: _uuid, ...request }: ReportRequest) => request;

/** How the journal of a tool is used. `ptid` is in lower case in all of them; `id` is the tool's in the list. */
export const journalActions = {
  enterJournalTapped: (id: string) => action("journal/ENTER_JOURNAL_TAPPED", { id }),
  enterJournalPrecheck: (ptid: string, id: string) =>
    action("journal/ENTER_JOURNAL_PRECHECK", { ptid, id }),
  enterJournalPrecheckFailed: (ptid: string, id: string, error: unknown) =>
    action("journal/ENTER_JOURNAL_PRECHECK_FAILED", { ptid, id, error }),

  getToolActivity: (ptid: string, uuid: string, id: string) =>
    action("journal/GET_TOOL_ACTIVITY", { ptid, uuid, id }),
  getToolActivitySuccess: (ptid: string, result: readonly number[]) =>
    action("journal/GET_TOOL_ACTIVITY_SUCCESS", { ptid, result }),
  getToolActivityFailed: (ptid: string, id: string, error: unknown) =>
    action("journal/GET_TOOL_ACTIVITY_FAILED", { ptid, id, error }),

  getToolGeocodeLatest: (ptid: string, uuid: string) =>
    action("journal/GET_TOOL_GEOCODE_LASTEST", { ptid, uuid }),
  getToolGeocodeLatestSuccess: (ptid: string, result: LastPlace | undefined) =>
    action("journal/GET_TOOL_GEOCODE_LASTEST_SUCCESS", { ptid, result }),
  getToolGeocodeLatestFailed: (ptid: string, error: unknown) =>
    action("journal/GET_TOOL_GEOCODE_LASTEST_FAILED", { ptid, error }),

  exportButtonTapped: (request: ReportRequest) => action("journal/EXPORT_BUTTON_TAPPED", request),
  getToolDatalogsInRange: (request: ReportRequest) =>
    action("journal/GET_TOOL_DATALOG_IN_DATE_RANGE", request),
  getToolDatalogsInRangeSuccess: (request: ReportRequest, result: CloudDataLogs) =>
    action("journal/GET_TOOL_DATALOG_IN_DATE_RANGE_SUCCESS", { ...withoutUuid(request), result }),
  getToolDatalogsInRangeFailed: (request: ReportRequest, error: unknown) =>
    action("journal/GET_TOOL_DATALOG_IN_DATE_RANGE_FAILED", { ...withoutUuid(request), error }),
  cleanToolDatalogsInRange: (ptid: string) =>
    action("journal/CLEAN_TOOL_DATALOG_IN_DATE_RANGE", { ptid }),

  reportExportSuccess: (id: string) => action("journal/REPORT_EXPORT_SUCCESS", { id }),
  reportExportFailed: (error: unknown, id: string) =>
    action("journal/REPORT_EXPORT_FAILED", { error, id }),
  reportSharedSuccess: (result: unknown, id: string) =>
    action("journal/REPORT_SHARED_SUCCESS", { result, id }),
  reportSharedFailed: (error: unknown, id: string) =>
    action("journal/REPORT_SHARED_FAILED", { error, id }),
};

import { action } from "./action";
import type { CloudDataLogs } from "./cloud";

/** How the journal of a tool was used. `ptid` is in lower case in all of them; `id` is the tool's in the list. */
export const journalActions = {
  enterJournalPrecheckFailed: (ptid: string, id: string, error: unknown) =>
    action("journal/ENTER_JOURNAL_PRECHECK_FAILED", { ptid, id, error }),
  getToolActivityFailed: (ptid: string, id: string, error: unknown) =>
    action("journal/GET_TOOL_ACTIVITY_FAILED", { ptid, id, error }),
  getToolDatalogsInRangeSuccess: (
    ptid: string,
    from: number,
    to: number,
    dataLogCapabilities: readonly string[],
    result: CloudDataLogs | undefined,
    id: string,
  ) =>
    action("journal/GET_TOOL_DATALOG_IN_DATE_RANGE_SUCCESS", {
      ptid,
      from,
      to,
      dataLogCapabilities,
      result,
      id,
    }),
  getToolDatalogsInRangeFailed: (
    ptid: string,
    from: number,
    to: number,
    dataLogCapabilities: readonly string[],
    error: unknown,
    id: string,
  ) =>
    action("journal/GET_TOOL_DATALOG_IN_DATE_RANGE_FAILED", {
      ptid,
      from,
      to,
      dataLogCapabilities,
      error,
      id,
    }),
  reportExportFailed: (error: unknown, id: string) =>
    action("journal/REPORT_EXPORT_FAILED", { error, id }),
  reportSharedSuccess: (result: unknown, id: string) =>
    action("journal/REPORT_SHARED_SUCCESS", { result, id }),
  reportSharedFailed: (error: unknown, id: string) =>
    action("journal/REPORT_SHARED_FAILED", { error, id }),
};

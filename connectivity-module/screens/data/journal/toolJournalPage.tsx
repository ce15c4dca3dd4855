import { useEffect, useEffectEvent, useMemo, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { useIsScreenFocused } from "#/common/overlays/layers";
import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import { tc } from "#/connectivity-module/host/texts";
import { commonActions } from "#/connectivity-module/state/common/common";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { journalActions } from "#/connectivity-module/state/journal/journal";
import { journalOf } from "#/connectivity-module/state/journal/selectors";
import { transformNfcDataLogsInverse } from "#/connectivity-module/state/reports/dataLogs";
import { selectToolUuid } from "#/connectivity-module/state/tool/selectors";
import { HeaderDivider } from "#/connectivity-module/ui/headerDivider";
import { body, margin } from "#/connectivity-module/ui/looks";
import { TavikTitle } from "#/connectivity-module/ui/tavikTitle";

import { toolScreen } from "../../features/frame/toolScreen";
import { useToolPage } from "../../useToolPage";
import { ActivityCalendar } from "./activityCalendar";
import { LastPlaceSection } from "./lastPlace";
import { lastPeriod, type Period } from "./period";
import { periodText } from "./periodTexts";
import { type Report, ReportExport } from "./reportExport";
import type { FileType } from "./reportFile";
import { ReportForm } from "./reportForm";
import { ReportPreview } from "./reportPreview";
import { requestedLogs } from "./requestedLogs";

/** The journal of an NFC tool, from the cloud: the days on which it has worked, its last place, and reports. */
export default toolScreen(function ToolJournalPage({ tool }) {
  const { id, ptId, eloNumber } = tool;
  const uuid = selectToolUuid(tool) ?? "";
  const dispatch = useModuleDispatch();
  const journal = useModuleSelector((state) => journalOf(state, ptId));
  const { activity = [], datalogs, datalogsFetchState, geocodeLatest } = journal;
  const [period, setPeriod] = useState(() => lastPeriod(journal));
  const [fileType, setFileType] = useState<FileType>("PDF");
  /** The period to which the data logs belong. */
  const [asked, setAsked] = useState<Period>();
  /** The report that is being made or shared. */
  const [report, setReport] = useState<Report>();
  const logs = useMemo(() => transformNfcDataLogsInverse(datalogs), [datalogs]);

  const generate = () => {
    if (!period) return;
    const dataLogCapabilities = requestedLogs(getToolUIConfigByElo(eloNumber).usageInfo);
    setAsked(period);
    dispatch(
      journalActions.exportButtonTapped({ ptid: ptId, uuid, ...period, dataLogCapabilities, id }),
    );
  };
  const closePreview = () => dispatch(journalActions.cleanToolDatalogsInRange(ptId));

  // On leaving, close the loading message or the preview and drop the report under way, so that neither they nor a
  // share sheet cover the next page. If the data arrive later, their preview opens when the member returns.
  const leave = useEffectEvent(() => {
    if (datalogsFetchState === "loading") dispatch(commonActions.clearLoadingModal());
    if (datalogsFetchState === "done") closePreview();
    setReport(undefined);
  });
  const isFocused = useIsScreenFocused();
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused]);

  useToolPage("JournalPage", tool);
  useEffect(() => {
    dispatch(journalActions.getToolActivity(ptId, uuid, id));
    dispatch(journalActions.getToolGeocodeLatest(ptId, uuid));
  }, [dispatch, ptId, uuid, id]);

  return (
    <View style={styles.page}>
      <TavikTitle title={tc("toolDetail.journal.title")} />
      <HeaderDivider />
      <ScrollView contentContainerStyle={styles.content}>
        <ActivityCalendar days={activity} />
        <LastPlaceSection place={geocodeLatest} />
        <ReportForm
          journal={journal}
          period={period}
          onChangePeriod={setPeriod}
          fileType={fileType}
          onChangeFileType={setFileType}
          onGenerate={generate}
        />
      </ScrollView>
      {asked && datalogsFetchState === "done" && (
        <ReportPreview
          tool={tool}
          period={periodText(asked)}
          logs={logs}
          isExporting={report !== undefined}
          onExport={() => setReport(report ?? { period: asked, fileType, logs })}
          onClose={closePreview}
        />
      )}
      {report && (
        <ReportExport
          tool={tool}
          report={report}
          onFail={(error) => {
            closePreview();
            setReport(undefined);
            dispatch(journalActions.reportExportFailed(error, id));
          }}
          onEnd={() => setReport(undefined)}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { ...body, overflow: "hidden" },
  content: { paddingBottom: margin.large },
});

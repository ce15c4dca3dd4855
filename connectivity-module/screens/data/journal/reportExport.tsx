import { useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { journalActions } from "#/connectivity-module/state/journal/journal";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { margin, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { share } from "#/platform/share";

import { ToolHeader } from "../info/toolHeader";
import type { Logs } from "../usage/logs";
import { RuntimeCard } from "../usage/runtimeCard";
import { ToolChart } from "../usage/toolChart";
import { UsageTiles } from "../usage/usageTiles";
import type { Period } from "./period";
import { fileName, periodText } from "./periodTexts";
import { type FileType, mimeTypes, reportFile } from "./reportFile";

/** A snapshot of all that goes into a report, so that changes on the page don't affect an export under way. */
export interface Report {
  period: Period;
  fileType: FileType;
  logs: Logs;
}

interface ReportExportProps {
  tool: DeviceRecord;
  report: Report;
  /** The file could not be made. */
  onFail: (error: unknown) => void;
  /** The share sheet has closed. */
  onEnd: () => void;
}

/**
 * Renders a report off screen, makes a file of it and opens the share sheet with that. Only the first file or failure
 * counts, and none that comes after the component has unmounted.
 */
export function ReportExport({ tool, report, onFail, onEnd }: ReportExportProps) {
  const { id } = tool;
  const { period, fileType } = report;
  const paper = useRef<View>(null);
  const isAwaited = useRef(false);
  const dispatch = useModuleDispatch();

  const fail = (error: unknown) => {
    if (!isAwaited.current) return;
    isAwaited.current = false;
    onFail(error);
  };
  const open = async (url: string) => {
    if (!isAwaited.current) return;
    isAwaited.current = false;
    dispatch(journalActions.reportExportSuccess(id));
    try {
      const result = await share.open({
        title: tc("toolDetail.journal.reportSection.shareTitle"),
        message: periodText(period),
        url,
        type: mimeTypes[fileType],
        filename: fileName(period),
      });
      dispatch(journalActions.reportSharedSuccess(result, id));
    } catch (error) {
      dispatch(journalActions.reportSharedFailed(error, id));
    }
    onEnd();
  };
  const take = () => void reportFile(paper, fileType).then(open, fail);

  const begin = useEffectEvent(() => {
    isAwaited.current = true;
    // Without a picture there is no load event to wait for.
    if (!tool.image) take();
  });
  useEffect(() => {
    begin();
    return () => {
      isAwaited.current = false;
    };
  }, []);

  return (
    <View aria-hidden style={styles.outOfSight}>
      <View ref={paper} collapsable={false} style={styles.paper}>
        <Paper
          tool={tool}
          report={report}
          onPicture={take}
          onPictureFail={() => fail(new Error("The tool's picture could not be loaded."))}
        />
      </View>
    </View>
  );
}

interface PaperProps extends Pick<ReportExportProps, "tool" | "report"> {
  onPicture: () => void;
  onPictureFail: () => void;
}

function Paper({ tool, report: { period, logs }, onPicture, onPictureFail }: PaperProps) {
  const {
    motorRunTime,
    simpleData,
    chart: charts,
  } = getToolUIConfigByElo(tool.eloNumber).usageInfo;
  return (
    <>
      <View style={styles.counts}>
        <ToolHeader tool={tool} onPicture={onPicture} onPictureFail={onPictureFail}>
          <Text style={styles.period}>{periodText(period)}</Text>
        </ToolHeader>
        {motorRunTime && <RuntimeCard isNfc logs={logs} />}
        <TableCellDivider space="both-sides" />
        <UsageTiles rows={simpleData} logs={logs} />
      </View>
      {charts.map((chart) => (
        <ToolChart key={chart.value} chart={chart} logs={logs} binNames={tool.dataLogBinNames} />
      ))}
    </>
  );
}

const { backGroundGray, darkGray, white } = ConnectivityColors;

const styles = StyleSheet.create({
  // Below the page, which hides its overflow.
  outOfSight: { position: "absolute", top: "100%", left: 0, right: 0 },
  paper: { paddingBottom: margin.large, backgroundColor: backGroundGray },
  counts: { backgroundColor: white },
  period: { ...TrlonTextStyles.regular.small, color: darkGray },
});

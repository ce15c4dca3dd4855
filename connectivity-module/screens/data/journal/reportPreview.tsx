import { StyleSheet, View } from "react-native";

import { LooseSheet } from "#/common/overlays/looseSheet";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { displayToolName } from "#/connectivity-module/state/tool/selectors";
import { DeviceCell } from "#/connectivity-module/ui/deviceCell";
import { TavikICShare } from "#/connectivity-module/ui/icons";
import { margin, padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TavikButton } from "#/connectivity-module/ui/tavikButton";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { MostUsedLevelTile, OkEventsTile } from "../usage/journalTiles";
import type { Logs } from "../usage/logs";

interface ReportPreviewProps {
  tool: DeviceRecord;
  period: string;
  logs: Logs;
  /** Its file is being made or shared. */
  isExporting: boolean;
  onExport: () => void;
  onClose: () => void;
}

/** Shows the key figures of a report before its file is made. */
export const ReportPreview = ({
  tool,
  period,
  logs,
  isExporting,
  onExport,
  onClose,
}: ReportPreviewProps) => (
  <LooseSheet color="#eff1f2" onClose={onClose}>
    <View style={styles.content}>
      <Text role="heading" style={TrlonTextStyles.bold.large}>
        {tc("toolDetail.journal.reportSection.shareTitle")}
      </Text>
      <Text style={styles.period}>{period}</Text>
      <DeviceCell
        tool={tool}
        title={displayToolName(tool)}
        subTitle={`${tc("landing.serialNumber")} ${tool.serialNumber || tc("error.notAvailable")}`}
        style={styles.tool}
      />
      <View style={styles.row}>
        <OkEventsTile logs={logs} />
        <MostUsedLevelTile logs={logs} />
      </View>
      <View style={styles.row}>
        <TavikButton
          text={tc("toolDetail.journal.reportSection.export")}
          icon={<TavikICShare size={TrlonIconSize.large} color={ConnectivityColors.white} />}
          style={[styles.button, isExporting && styles.busy]}
          onPress={onExport}
        />
        <TavikButton
          type="tertiary"
          text={tc("toolDetail.journal.reportSection.close")}
          style={styles.button}
          onPress={onClose}
        />
      </View>
    </View>
  </LooseSheet>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: padding.normal },
  period: { ...TrlonTextStyles.regular.small, color: ConnectivityColors.darkGray },
  tool: { backgroundColor: "transparent" },
  row: { flexDirection: "row", justifyContent: "space-between", marginTop: margin.normal },
  button: { flex: 1 },
  // Only dimmed: a disabled button would lose the keyboard focus.
  busy: { opacity: 0.4 },
});

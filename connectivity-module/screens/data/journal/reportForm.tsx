import { Pressable, StyleSheet, View } from "react-native";

import { fingerHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import type { ToolJournalState } from "#/connectivity-module/state/journal/journal";
import { TavikICExport, TavikICInterval } from "#/connectivity-module/ui/icons";
import { margin, padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ListSeparator } from "#/connectivity-module/ui/separators";
import { TavikButton } from "#/connectivity-module/ui/tavikButton";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import type { Period } from "./period";
import { dayText, timeText } from "./periodTexts";
import type { FileType } from "./reportFile";
import { InfoRow, Section } from "./section";
import { usePeriodWheels } from "./usePeriodWheels";

interface ReportFormProps {
  journal: ToolJournalState;
  period?: Period;
  onChangePeriod: (period: Period) => void;
  fileType: FileType;
  onChangeFileType: (fileType: FileType) => void;
  onGenerate: () => void;
}

/** Lets the member choose the period and the file type of a report. */
export function ReportForm({
  journal,
  period,
  onChangePeriod,
  fileType,
  onChangeFileType,
  onGenerate,
}: ReportFormProps) {
  const { picked, pick } = usePeriodWheels(journal, period, onChangePeriod);
  const end = (name: keyof Period) => (
    <PeriodEnd
      label={tc(`toolDetail.journal.reportSection.${name}Selection`)}
      time={period?.[name]}
      isPicked={picked === name}
      onPress={() => pick(name)}
    />
  );
  return (
    <Section title={tc("toolDetail.journal.reportSection.title")}>
      <InfoRow text={tc("toolDetail.journal.reportSection.duration")} />
      <View style={styles.period}>
        {end("from")}
        <TavikICInterval size={TrlonIconSize.normal} color={ConnectivityColors.tavikBlue60} />
        {end("to")}
      </View>
      <ListSeparator type="table-cell" />
      <Pressable
        role="button"
        style={styles.type}
        onPress={() => onChangeFileType(fileType === "PDF" ? "PNG" : "PDF")}
      >
        <Text style={TrlonTextStyles.regular.small}>
          {tc("toolDetail.journal.reportSection.type")}
        </Text>
        <Text style={styles.editable}>{fileType}</Text>
      </Pressable>
      <ListSeparator type="table-cell" />
      <TavikButton
        text={tc("toolDetail.journal.reportSection.generate")}
        icon={<TavikICExport size={TrlonIconSize.large} color={ConnectivityColors.white} />}
        style={styles.generate}
        onPress={onGenerate}
      />
    </Section>
  );
}

interface PeriodEndProps {
  /** Read out by screen readers. */
  label: string;
  time?: number;
  isPicked: boolean;
  onPress: () => void;
}

function PeriodEnd({ label, time, isPicked, onPress }: PeriodEndProps) {
  const texts = time === undefined ? [tc("error.notAvailable")] : [dayText(time), timeText(time)];
  return (
    <Pressable
      role="button"
      accessibilityLabel={[label, ...texts].join(" ")}
      style={styles.end}
      onPress={onPress}
    >
      <Text style={[styles.editable, styles.time, isPicked && styles.picked]}>
        {texts.join("\n")}
      </Text>
    </Pressable>
  );
}

const { tavikBlue50, tavikYellow85 } = ConnectivityColors;

const styles = StyleSheet.create({
  period: {
    flexDirection: "row",
    alignItems: "center",
    paddingBottom: padding.small,
    paddingHorizontal: padding.normal,
  },
  end: { flex: 1, minHeight: fingerHeight, justifyContent: "center" },
  editable: { ...TrlonTextStyles.regular.small, color: tavikBlue50 },
  time: { textAlign: "center" },
  picked: { ...TrlonTextStyles.bold.small, color: tavikYellow85 },
  type: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: fingerHeight,
    paddingHorizontal: padding.normal,
  },
  generate: { marginVertical: margin.normal },
});

import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import type { ToolUIConfig } from "#/connectivity-module/catalogue/toolUIConfig";
import { tc } from "#/connectivity-module/host/texts";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { canBeSet, valueOf } from "#/connectivity-module/state/tool/selectors";
import { DualButtonToggle } from "#/connectivity-module/ui/dualButtonToggle";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { FeatureSeparator } from "#/connectivity-module/ui/separators";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { SettingPage } from "../frame/settingPage";
import { useWrite } from "../frame/useWrite";
import { ApplyChanges } from "./applyChanges";
import { useStagedSettings } from "./useStagedSettings";

const maxSpeed = "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_MAX_SPEED";
const softStartOn = "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_ON";
const rampUpTime = "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_RAMPUP_TIME";

const speeds = { lower: 80, higher: 100 };
const rampUpTimes = { short: 19, long: 63 };

/** The page offers only two ramp-up times. Any other that the tool is set to is shown as one of them. */
const nearestRampUpTime = (time = 0) => (time >= 50 ? rampUpTimes.long : rampUpTimes.short);

interface ChisellingPageProps {
  tool: DeviceRecord;
  rows: NonNullable<ToolUIConfig["favoriteMenu"]>["chiselling"];
}

/** How a hammer chisels in its favourite mode. */
export function ChisellingPage({ tool, rows }: ChisellingPageProps) {
  const { settings, changes, choose } = useStagedSettings({
    [maxSpeed]: valueOf(tool, maxSpeed),
    [softStartOn]: valueOf(tool, softStartOn) ?? false,
    [rampUpTime]: nearestRampUpTime(valueOf(tool, rampUpTime)),
  });
  const write = useWrite(tool);
  const isEnabled = canBeSet(tool);
  const softStart = tc("toolDetail.favoriteMode.asc.softStart.title");
  return (
    <SettingPage tool={tool} title="toolDetail.favoriteMode.asc.title">
      <FeatureSeparator type="division-top" />
      {rows.speedLevel && (
        <View style={styles.cell}>
          <View style={!isEnabled && styles.greyed}>
            <Text style={TrlonTextStyles.medium.normal}>
              {tc("toolDetail.favoriteMode.asc.speedLevel.title")}
            </Text>
            <Text style={styles.subText}>
              {tc("toolDetail.favoriteMode.asc.speedLevel.content")}
            </Text>
          </View>
          <DualButtonToggle
            accessibilityLabel={tc("toolDetail.favoriteMode.asc.speedLevel.title")}
            buttons={[
              { value: speeds.lower, title: tc("toolDetail.favoriteMode.adjustment.lower") },
              { value: speeds.higher, title: tc("toolDetail.favoriteMode.adjustment.higher") },
            ]}
            value={settings[maxSpeed]}
            onValueChange={(value) => choose({ [maxSpeed]: value })}
            disabled={!isEnabled}
          />
        </View>
      )}
      <TableCellDivider space="left-side" />
      {rows.softStart && (
        <SwitchCell
          text={softStart}
          subText={tc("toolDetail.favoriteMode.asc.softStart.content")}
          value={settings[softStartOn]}
          onValueChange={(isOn) => choose({ [softStartOn]: isOn })}
          disabled={!isEnabled}
          greyOut={!isEnabled}
        />
      )}
      {rows.softStartAdjustment && settings[softStartOn] === true && (
        <View style={styles.cell}>
          <DualButtonToggle
            accessibilityLabel={softStart}
            buttons={[
              {
                value: rampUpTimes.short,
                title: tc("toolDetail.favoriteMode.softStart.adjustment.short"),
              },
              {
                value: rampUpTimes.long,
                title: tc("toolDetail.favoriteMode.softStart.adjustment.long"),
              },
            ]}
            value={settings[rampUpTime]}
            onValueChange={(value) => choose({ [rampUpTime]: value })}
            disabled={!isEnabled}
          />
        </View>
      )}
      <ApplyChanges tool={tool} changes={changes} onApply={() => write(changes)} />
    </SettingPage>
  );
}

const { darkGray, white } = ConnectivityColors;

const styles = StyleSheet.create({
  cell: {
    gap: padding.xxxsmall,
    paddingVertical: padding.xsmall,
    paddingHorizontal: padding.normal,
    backgroundColor: white,
  },
  greyed: { opacity: 0.5 },
  subText: { ...TrlonTextStyles.regular.small, color: darkGray },
});

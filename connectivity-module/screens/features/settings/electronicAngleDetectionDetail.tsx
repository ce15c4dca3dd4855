import { Image, StyleSheet } from "react-native";

import allEEad from "#/assets/images/allEEad.png";
import { tc } from "#/connectivity-module/host/texts";
import { numbersOf } from "#/connectivity-module/state/tool/choices";
import { canBeSet, selectCapabilityData } from "#/connectivity-module/state/tool/selectors";
import { FeatureSeparator } from "#/connectivity-module/ui/separators";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";
import { scaleSizeW } from "#/platform/screen";

import { useToolPage } from "../../useToolPage";
import { PickerCell } from "../frame/pickerCell";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { useWrite } from "../frame/useWrite";

export default toolScreen(function ToolFeatureOrientationDetail({ tool }) {
  useToolPage("ElectronicAngleDetectionPage", tool);
  const write = useWrite(tool);
  const angle = selectCapabilityData(tool, "TOOL_CUSTOM_TARGET_PITCH_ANGLE");
  const degrees = numbersOf(angle?.meta);
  const range = `${degrees[0]}-${degrees.at(-1)}`;
  return (
    <SettingPage tool={tool} title="toolDetail.electronicAngleDetection.detail.title">
      <FeatureSeparator type="division-top" />
      <PickerCell
        icon={<Image source={allEEad} style={styles.picture} />}
        text={tc("toolDetail.electronicAngleDetection.detail.label")}
        subText={
          degrees.length > 0
            ? tc("toolDetail.electronicAngleDetection.detail.range", { range })
            : undefined
        }
        value={angle?.data}
        values={degrees}
        textOf={(value) => `${value}${tc("toolDetail.electronicAngleDetection.durationUnit")}`}
        disabled={!canBeSet(tool)}
        onChoose={(value) => write({ TOOL_CUSTOM_TARGET_PITCH_ANGLE: value })}
      />
      <TableCellDivider space="left-side" />
      <ToolFeatureFunctionDescription
        description={tc("toolDetail.electronicAngleDetection.description")}
      />
    </SettingPage>
  );
});

const styles = StyleSheet.create({ picture: { width: scaleSizeW(30), height: scaleSizeW(30) } });

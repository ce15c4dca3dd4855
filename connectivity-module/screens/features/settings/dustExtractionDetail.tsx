import { tc } from "#/connectivity-module/host/texts";
import { numbersOf } from "#/connectivity-module/state/tool/choices";
import {
  canBeSet,
  selectCapabilityData,
  valueOf,
} from "#/connectivity-module/state/tool/selectors";
import { FeatureSeparator } from "#/connectivity-module/ui/separators";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { PickerCell } from "../frame/pickerCell";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { useWrite } from "../frame/useWrite";

/** Tools count both times in hundredths of a second. */
const unitsPerSecond = 100;
/** How long before the tool the dust extraction starts. There is no other choice. */
const preRun = 30;

export default toolScreen(function ToolFeatureDustExtractionDetail({ tool }) {
  useToolPage("DustExtractionPage", tool);
  const write = useWrite(tool);
  const disabled = !canBeSet(tool);
  const preRunning = valueOf(tool, "TOOL_VACUUM_PRE_RUNTIME_DURATION") ?? 0;
  const afterRun = selectCapabilityData(tool, "TOOL_VACUUM_AFTER_RUNTIME_DURATION");
  return (
    <SettingPage tool={tool} title="toolDetail.dustExtraction.title">
      <FeatureSeparator type="division-top" />
      <SwitchCell
        text={tc("toolDetail.dustExtraction.preRun")}
        value={preRunning > 0}
        disabled={disabled}
        greyOut={disabled}
        onValueChange={(isOn) => write({ TOOL_VACUUM_PRE_RUNTIME_DURATION: isOn ? preRun : 0 })}
      />
      <TableCellDivider space="left-side" />
      <PickerCell
        text={tc("toolDetail.dustExtraction.afterRuntime")}
        value={afterRun?.data === undefined ? undefined : afterRun.data / unitsPerSecond}
        values={numbersOf(afterRun?.meta)}
        textOf={(seconds) => `${seconds} ${tc("toolDetail.dustExtraction.durationUnit")}`}
        disabled={disabled}
        onChoose={(seconds) =>
          write({ TOOL_VACUUM_AFTER_RUNTIME_DURATION: seconds * unitsPerSecond })
        }
      />
      <TableCellDivider space="left-side" />
      <ToolFeatureFunctionDescription description={tc("toolDetail.dustExtraction.description")} />
    </SettingPage>
  );
});

import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { SettingPage } from "../frame/settingPage";
import { SettingSwitch } from "../frame/settingSwitch";
import { toolScreen } from "../frame/toolScreen";
import { AfterglowCell, BrightnessCell } from "./lightCells";

export default toolScreen(function ToolFeatureWorkLightDetail({ tool }) {
  useToolPage("WorkLightPage", tool);
  const dispatch = useModuleDispatch();
  const { workLight: rows = {} } = getToolUIConfigByElo(tool.eloNumber);
  // The switch also shows a change that is still being written. The rows appear once the tool has taken it.
  const isLightOn = !rows.switch || tool.capabilities.TOOL_WORKLIGHT_ON?.value === true;
  return (
    <SettingPage tool={tool} title="toolDetail.workLight.title">
      {rows.switch && (
        <>
          <SettingSwitch
            tool={tool}
            name="TOOL_WORKLIGHT_ON"
            text={tc("toolDetail.workLight.workLightFunction")}
            onSwitched={(isOn) => {
              if (isOn) dispatch(deviceActions.readWorkLightData(tool)());
            }}
          />
          <TableCellDivider space="left-side" />
        </>
      )}
      {isLightOn && rows.afterGlow && (
        <>
          <AfterglowCell tool={tool} light="WORKLIGHT" />
          <TableCellDivider space="left-side" />
        </>
      )}
      {isLightOn && rows.brightness && <BrightnessCell tool={tool} light="WORKLIGHT" />}
      {rows.afterGlow && (
        <ToolFeatureFunctionDescription
          description={tc("toolDetail.workLight.afterGlowDescription")}
        />
      )}
      {rows.brightness && (
        <ToolFeatureFunctionDescription
          description={tc("toolDetail.workLight.brightnessDescription")}
        />
      )}
    </SettingPage>
  );
});

import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import { tc } from "#/connectivity-module/host/texts";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { AfterglowCell, BrightnessCell } from "./lightCells";

export default toolScreen(function ToolFeatureUserInterfaceDetail({ tool }) {
  useToolPage("UserInterfacePage", tool);
  const { hcu: rows = {} } = getToolUIConfigByElo(tool.eloNumber);
  return (
    <SettingPage tool={tool} title="toolDetail.hcu.title">
      {rows.afterGlow && (
        <>
          <AfterglowCell tool={tool} light="CONTROL_PANEL" />
          <TableCellDivider space="left-side" />
        </>
      )}
      {rows.brightness && <BrightnessCell tool={tool} light="CONTROL_PANEL" />}
      {rows.afterGlow && (
        <ToolFeatureFunctionDescription description={tc("toolDetail.hcu.afterGlowDescription")} />
      )}
      {rows.brightness && (
        <ToolFeatureFunctionDescription description={tc("toolDetail.hcu.brightnessDescription")} />
      )}
    </SettingPage>
  );
});

import { tc } from "#/connectivity-module/host/texts";
import { FeatureSeparator } from "#/connectivity-module/ui/separators";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { PageCell } from "./pageCell";

export default toolScreen(function ToolFeatureFavModeRTH18V40CDetail({ tool }) {
  useToolPage("FavModePage", tool);
  return (
    <SettingPage tool={tool} title="toolDetail.favoriteMode.title">
      <FeatureSeparator type="division-top" />
      <PageCell
        id={tool.id}
        title="toolDetail.favoriteMode.epc.title"
        route="favorModeAdjustRTH18V40CDrillingDetail"
      />
      <TableCellDivider space="left-side" />
      <PageCell
        id={tool.id}
        title="toolDetail.favoriteMode.asc.title"
        route="favorModeAdjustRTH18V40CChisellingDetail"
      />
      <TableCellDivider space="left-side" />
      <ToolFeatureFunctionDescription description={tc("toolDetail.favoriteMode.epc.description")} />
    </SettingPage>
  );
});

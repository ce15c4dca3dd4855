import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import { tc } from "#/connectivity-module/host/texts";
import { canBeSet } from "#/connectivity-module/state/tool/selectors";
import { FeatureSeparator } from "#/connectivity-module/ui/separators";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { generalControls } from "./generalControls";
import { PageCell } from "./pageCell";

const pages = {
  FavoriteDrilling: {
    title: "toolDetail.favoriteMode.epc.title",
    route: "favorModeAdjustDrillingDetail",
  },
  FavoriteChiselling: {
    title: "toolDetail.favoriteMode.asc.title",
    route: "favorModeAdjustChisellingDetail",
  },
} as const;

export default toolScreen(function ToolFeatureFavModeDetail({ tool }) {
  useToolPage("FavModePage", tool);
  const { favoriteMenu, favoriteMode } = getToolUIConfigByElo(tool.eloNumber);
  return (
    <SettingPage tool={tool} title="toolDetail.favoriteMode.title">
      {favoriteMenu?.menu.map((item, at) =>
        item.type === "separator" ? (
          <FeatureSeparator key={at} type={item.value} />
        ) : (
          <PageCell key={at} id={tool.id} {...pages[item.value]} disabled={!canBeSet(tool)} />
        ),
      )}
      {favoriteMenu && (
        <ToolFeatureFunctionDescription
          description={tc("toolDetail.favoriteMode.epc.description")}
        />
      )}
      {favoriteMode?.map((item, at) => {
        if (item.type === "separator") return <FeatureSeparator key={at} type={item.value} />;
        const Control = generalControls[item.value];
        return <Control key={at} tool={tool} />;
      })}
      {favoriteMode && (
        <>
          <ToolFeatureFunctionDescription
            description={tc("toolDetail.favoriteMode.kickback.description")}
          />
          <ToolFeatureFunctionDescription
            description={tc("toolDetail.favoriteMode.highAltitudeMode.description")}
          />
        </>
      )}
    </SettingPage>
  );
});

import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";

import { toolScreen } from "../frame/toolScreen";
import { ChisellingPage } from "./chisellingPage";

export default toolScreen(function ToolFeatureFavModeChisellingDetail({ tool }) {
  const { favoriteMenu } = getToolUIConfigByElo(tool.eloNumber);
  return <ChisellingPage tool={tool} rows={favoriteMenu?.chiselling ?? {}} />;
});

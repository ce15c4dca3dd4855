import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";

import { toolScreen } from "../frame/toolScreen";
import { DrillingPage } from "./drillingPage";

export default toolScreen(function ToolFeatureFavModeDrillingDetail({ tool }) {
  const { favoriteMenu } = getToolUIConfigByElo(tool.eloNumber);
  return <DrillingPage tool={tool} rows={favoriteMenu?.drilling ?? {}} />;
});

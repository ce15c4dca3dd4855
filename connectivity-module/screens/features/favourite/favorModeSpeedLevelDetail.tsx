import { tc } from "#/connectivity-module/host/texts";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { UnknownPage } from "../frame/unknownPage";
import { useWrite } from "../frame/useWrite";
import { areOffered, ModeSlider } from "./modeSlider";

const title = "toolDetail.favoriteMode.title";
const maxSpeed = "POWERTRAIN_FAVORITE_MODE_MAX_SPEED";

export default toolScreen(function ToolFeatureFavModeSpeedLevelDetail({ tool }) {
  useToolPage("FavModePage", tool);
  const write = useWrite(tool);
  if (!areOffered(tool, maxSpeed)) return <UnknownPage tool={tool} title={title} />;
  return (
    <SettingPage tool={tool} title={title}>
      <ModeSlider
        tool={tool}
        name={maxSpeed}
        accessibilityLabel={tc(title)}
        onChoose={(value) => write({ [maxSpeed]: value })}
      />
      <ToolFeatureFunctionDescription description={tc("toolDetail.favoriteMode.description")} />
    </SettingPage>
  );
});

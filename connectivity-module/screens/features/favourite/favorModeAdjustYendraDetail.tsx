import { tc } from "#/connectivity-module/host/texts";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { valueOf } from "#/connectivity-module/state/tool/selectors";
import { FeatureSeparator } from "#/connectivity-module/ui/separators";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { UnknownPage } from "../frame/unknownPage";
import { useWrite } from "../frame/useWrite";
import { ApplyChanges } from "./applyChanges";
import { HammerSlider, hammerSliders } from "./hammerSlider";
import { areOffered } from "./modeSlider";
import { useStagedSettings } from "./useStagedSettings";

const title = "toolDetail.favoriteMode.title";
const maxSpeed = "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED";
const rampUpTime = "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME";

export default toolScreen(function ToolFeatureFavModeYendraDetail({ tool }) {
  useToolPage("FavModePage", tool);
  return areOffered(tool, maxSpeed, rampUpTime) ? (
    <BothDirections tool={tool} />
  ) : (
    <UnknownPage tool={tool} title={title} />
  );
});

/** The tool has separate settings for each direction of rotation. The page shows one pair and writes it to both. */
function BothDirections({ tool }: { tool: DeviceRecord }) {
  const { settings, changes, choose } = useStagedSettings({
    [maxSpeed]: valueOf(tool, maxSpeed),
    [rampUpTime]: valueOf(tool, rampUpTime),
  });
  const write = useWrite(tool);
  const apply = () => {
    const { [maxSpeed]: speed, [rampUpTime]: time } = changes;
    write({
      ...changes,
      ...(speed !== undefined && { POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED: speed }),
      ...(time !== undefined && { POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME: time }),
    });
  };
  return (
    <SettingPage tool={tool} title={title}>
      <FeatureSeparator type="division-top" />
      {hammerSliders
        .filter(({ direction }) => direction === "forwardMode")
        .map((slider) => (
          <HammerSlider
            key={slider.row}
            tool={tool}
            slider={slider}
            settings={settings}
            onChoose={choose}
          />
        ))}
      <ToolFeatureFunctionDescription description={tc("toolDetail.favoriteMode.epc.description")} />
      <ApplyChanges tool={tool} changes={changes} onApply={apply} />
    </SettingPage>
  );
}

import { StyleSheet } from "react-native";

import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { valueOf } from "#/connectivity-module/state/tool/selectors";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { FeatureSeparator } from "#/connectivity-module/ui/separators";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";
import { useModuleParams } from "#/connectivity-module/ui/useModuleNavigation";

import { useToolPage } from "../../useToolPage";
import { ApplyButton } from "../frame/applyButton";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { FavouriteLevelCell } from "./favouriteLevelCell";
import { levelsUpTo } from "./torqueLevels";
import { useStagedOnce } from "./useStagedOnce";

/** The tool stores this many flags, however many levels it has. */
const flagCount = 32;

export default toolScreen(function ToolFeatureFavoriteTorqueLevelsDetail({ tool }) {
  useToolPage("FavoriteTorqueLevelsPage", tool);
  const { levelsCount = 10 } = useModuleParams<"favoriteTorqueLevelsDetail">();
  const dispatch = useModuleDispatch();
  // By level, that of level H first.
  const [flags, stage] = useStagedOnce(
    valueOf(tool, "FAVORITE_TORQUE_LEVEL")?.isTorqueLevelCustomized?.slice(0, levelsCount),
  );
  const apply = () => {
    if (!flags) return;
    const { uid = "" } = tool;
    const all = Array.from({ length: flagCount }, (_none, level) => flags[level] ?? 0);
    dispatch(deviceActions.toolFavoriteTorqueLevelsApplySettingTapped(tool)(uid, all));
  };
  return (
    <SettingPage tool={tool} title="toolDetail.favoriteTorqueLevels.title">
      <FeatureSeparator type="section" />
      {flags ? (
        levelsUpTo(flags.length - 1).map((level) => (
          <FavouriteLevelCell
            key={level}
            level={level}
            flag={flags[level]}
            onChoose={(flag) => stage(flags.map((each, at) => (at === level ? flag : each)))}
          />
        ))
      ) : (
        <Text style={styles.missing}>{tc("error.notAvailable")}</Text>
      )}
      <FeatureSeparator type="section" />
      <ToolFeatureFunctionDescription
        description={tc("toolDetail.favoriteTorqueLevels.description")}
      />
      <ApplyButton disabled={!flags?.includes(1)} onPress={apply} />
    </SettingPage>
  );
});

const styles = StyleSheet.create({
  missing: { ...TrlonTextStyles.medium.normal, paddingHorizontal: padding.normal },
});

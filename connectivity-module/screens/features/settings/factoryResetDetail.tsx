import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { canBeSet } from "#/connectivity-module/state/tool/selectors";
import { TavikICReset } from "#/connectivity-module/ui/icons";
import { padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TavikButton } from "#/connectivity-module/ui/tavikButton";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { useToolPage } from "../../useToolPage";
import { Confirmation } from "../frame/confirmation";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";

export default toolScreen(function ToolFeatureFactoryResetDetail({ tool }) {
  useToolPage("FactoryResetPage", tool);
  const dispatch = useModuleDispatch();
  const [isAsking, setIsAsking] = useState(false);
  const canReset = canBeSet(tool);
  return (
    <SettingPage tool={tool} title="toolDetail.factoryReset.title">
      <View style={styles.row}>
        <Text style={styles.prompt}>{tc("toolDetail.factoryReset.prompt")}</Text>
        <TavikButton
          text={tc("toolDetail.factoryReset.button")}
          icon={<TavikICReset color={ConnectivityColors.white} size={TrlonIconSize.large} />}
          disabled={!canReset}
          onPress={() => setIsAsking(true)}
        />
      </View>
      <ToolFeatureFunctionDescription description={tc("toolDetail.factoryReset.description")} />
      {/* While the connection is lost the question is hidden. It shows again once the tool is back. */}
      {isAsking && canReset && (
        <Confirmation
          type="error"
          title={tc("toolDetail.factoryReset.title")}
          body={tc("toolDetail.factoryReset.modalContent")}
          onConfirm={() => dispatch(deviceActions.resetFactory(tool)())}
          onClose={() => setIsAsking(false)}
        />
      )}
    </SettingPage>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: padding.small,
    paddingVertical: padding.xsmall,
    paddingHorizontal: padding.normal,
    backgroundColor: ConnectivityColors.white,
  },
  prompt: { ...TrlonTextStyles.medium.normal, flex: 1 },
});

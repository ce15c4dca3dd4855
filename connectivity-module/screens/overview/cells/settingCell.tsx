import { StyleSheet } from "react-native";

import { tc } from "../../../host/texts";
import { commonActions, precheckForAction } from "../../../state/common/common";
import { useModuleDispatch, useTool } from "../../../state/hooks";
import { canBeSet } from "../../../state/tool/selectors";
import { TavikICForwardRight } from "../../../ui/icons";
import { TrlonIconSize } from "../../../ui/looks";
import { NavigationCell } from "../../../ui/navigationCell";
import type { FeatureItem } from "../../../ui/toolUIConfig";
import { ConnectivityColors } from "../../../vocabulary/palette";
import { type SettingName, settingRows, settingText } from "./settingRows";

interface SettingCellProps extends Pick<FeatureItem, "extraParams" | "needsOneOf"> {
  id: string;
  name: SettingName;
}

/** Tells how the tool is set, and leads to where that can be changed. */
export function SettingCell({ id, name, extraParams, needsOneOf }: SettingCellProps) {
  const { title, route, arrow = "normal", needsPermission, isRisky } = settingRows[name];
  const text = useTool(id, (tool) => settingText(tool, name, needsOneOf));
  const isEnabled = useTool(id, canBeSet);
  const dispatch = useModuleDispatch();
  if (text === undefined) return null;

  const open = () => {
    const openPage = commonActions.navigateToPage(route, { id, ...extraParams });
    dispatch(
      needsPermission
        ? precheckForAction(openPage, undefined, { checkToolLockAdmin: { id } })
        : openPage,
    );
  };
  return (
    <NavigationCell
      text={tc(title)}
      textStyle={isRisky ? styles.risky : undefined}
      value={text}
      icon={
        <TavikICForwardRight
          size={TrlonIconSize[arrow]}
          color={ConnectivityColors.darkGray}
          style={arrow === "normal" ? styles.smallArrow : undefined}
        />
      }
      disabled={!isEnabled}
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({
  // Keeps it below the larger ones.
  smallArrow: { marginRight: (TrlonIconSize.large - TrlonIconSize.normal) / 2 },
  risky: { color: ConnectivityColors.tavikRedError },
});

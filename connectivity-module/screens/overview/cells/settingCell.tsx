import { StyleSheet } from "react-native";

import type { FeatureItem } from "#/connectivity-module/catalogue/toolUIConfig";
import { tc } from "#/connectivity-module/host/texts";
import { commonActions, precheckForAction } from "#/connectivity-module/state/common/common";
import { useModuleDispatch, useTool } from "#/connectivity-module/state/hooks";
import { canBeSet } from "#/connectivity-module/state/tool/selectors";
import { TavikICForwardRight } from "#/connectivity-module/ui/icons";
import { TrlonIconSize } from "#/connectivity-module/ui/looks";
import { NavigationCell } from "#/connectivity-module/ui/navigationCell";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { type SettingName, settingRows, settingText } from "./settingRows";

interface SettingCellProps extends Pick<FeatureItem, "extraParams" | "needsOneOf"> {
  id: string;
  name: SettingName;
}

/** A row with the current value of a setting. A tap opens the page that changes it. */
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
  // Centres the arrow under the large arrows of other rows.
  smallArrow: { marginRight: (TrlonIconSize.large - TrlonIconSize.normal) / 2 },
  risky: { color: ConnectivityColors.tavikRedError },
});

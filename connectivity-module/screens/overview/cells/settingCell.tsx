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
import { settingRows } from "./settingRows";

const noText = () => "";

interface SettingCellProps extends Pick<FeatureItem, "extraParams" | "needsOneOf"> {
  id: string;
  name: keyof typeof settingRows;
}

/** Tells how the tool is set, and leads to where that can be changed. */
export function SettingCell({ id, name, extraParams, needsOneOf }: SettingCellProps) {
  const {
    title,
    route,
    text = noText,
    arrow = "normal",
    needsPermission,
    isRisky,
  } = settingRows[name];
  const shown = useTool(id, (tool) =>
    !needsOneOf || needsOneOf.some((each) => tool.capabilities[each]) ? text(tool) : undefined,
  );
  const isEnabled = useTool(id, canBeSet);
  const dispatch = useModuleDispatch();
  if (shown === undefined) return null;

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
      value={shown}
      icon={<TavikICForwardRight size={TrlonIconSize[arrow]} color={ConnectivityColors.darkGray} />}
      disabled={!isEnabled}
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({ risky: { color: ConnectivityColors.tavikRedError } });

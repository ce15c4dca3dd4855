import { memo } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { commonActions } from "#/connectivity-module/state/common/common";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TavikCheckbox } from "#/connectivity-module/ui/tavikCheckbox";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";
import { SwipeRow } from "#/platform/swipeRow";

import { AlertCell, type AlertCellProps, groundOf } from "./alertCell";
import { alertText } from "./alertText";
import { useDeletion } from "./deletion";

interface AlertRowProps extends AlertCellProps {
  toolId: string;
  /** Pushed aside, so that it can be deleted. */
  isOpen: boolean;
  turn: (id: string, isOpen: boolean) => void;
}

/** A tap opens the alert, a push to the left offers to delete it. */
export const AlertRow = memo(function AlertRow({
  toolId,
  alert,
  time,
  isOpen,
  turn,
}: AlertRowProps) {
  const dispatch = useModuleDispatch();
  const deleteAlerts = useDeletion(toolId);
  const askToDelete = () => dispatch(commonActions.confirmDeleteAlert(alert.id));
  const open = () => {
    const deleteAlert = (id: string) => deleteAlerts([id], "alertDeleteMessage");
    dispatch(commonActions.navigateToPage("alertDetail", { id: toolId, alert, deleteAlert }));
    dispatch(deviceActions.setAlertToRead({ id: toolId })(alert.id));
  };
  return (
    <SwipeRow
      isOpen={isOpen}
      onTurn={(opens) => turn(alert.id, opens)}
      action={
        <TouchableOpacity
          role="button"
          accessibilityLabel={`${tc("toolDetail.alerts.delete")} ${alertText(alert.title)}`}
          onPress={askToDelete}
          style={styles.action}
        >
          <Text style={styles.delete}>{tc("toolDetail.alerts.delete")}</Text>
        </TouchableOpacity>
      }
    >
      <View style={styles.row}>
        <TouchableOpacity
          role="button"
          onPress={open}
          // With a phone's screen reader nobody can push the row aside.
          accessibilityActions={[{ name: "delete", label: tc("toolDetail.alerts.delete") }]}
          onAccessibilityAction={askToDelete}
        >
          <AlertCell {...{ alert, time }} />
        </TouchableOpacity>
      </View>
    </SwipeRow>
  );
});

interface AlertChoiceProps extends AlertCellProps {
  isChosen: boolean;
  choose: (id: string, isChosen: boolean) => void;
}

/** The alert with a checkbox, while the member selects alerts to delete together. */
export const AlertChoice = memo(function AlertChoice({
  alert,
  time,
  isChosen,
  choose,
}: AlertChoiceProps) {
  return (
    <View style={[styles.choice, groundOf(alert)]}>
      <TavikCheckbox
        checked={isChosen}
        accessibilityLabel={alertText(alert.title)}
        onPress={(checked) => choose(alert.id, checked)}
      />
      <View style={styles.cell}>
        <AlertCell {...{ alert, time }} />
      </View>
    </View>
  );
});

const { tavikRedError, white } = ConnectivityColors;

const styles = StyleSheet.create({
  // A pressed alert turns translucent. Without this background the delete button would show through.
  row: { backgroundColor: white },
  action: {
    justifyContent: "center",
    minWidth: scaleSizeW(90),
    paddingHorizontal: padding.normal,
    backgroundColor: tavikRedError,
  },
  delete: { ...TrlonTextStyles.regular.small, color: white, textAlign: "center" },
  choice: { flexDirection: "row", alignItems: "center", paddingLeft: padding.small },
  cell: { flex: 1 },
});

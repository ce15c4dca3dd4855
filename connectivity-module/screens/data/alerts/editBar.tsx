import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { touchHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TavikCheckbox } from "#/connectivity-module/ui/tavikCheckbox";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { Confirmation } from "../../features/frame/confirmation";

interface EditBarProps {
  count: number;
  chosenCount: number;
  onChooseAll: (isChosen: boolean) => void;
  /** Called once the member has confirmed the deletion. */
  onDelete: () => void;
  onCancel: () => void;
}

/** Below the list while several alerts are chosen to be deleted together. */
export function EditBar({ count, chosenCount, onChooseAll, onDelete, onCancel }: EditBarProps) {
  const [isAsking, setIsAsking] = useState(false);
  const isNoneChosen = chosenCount === 0;
  return (
    <View style={styles.bar}>
      <TavikCheckbox
        text={tc("toolDetail.alerts.selectAll")}
        checked={!isNoneChosen && chosenCount === count}
        onPress={onChooseAll}
        style={styles.all}
      />
      <TouchableOpacity
        role="button"
        disabled={isNoneChosen}
        onPress={() => setIsAsking(true)}
        style={styles.button}
      >
        <Text style={[styles.delete, isNoneChosen && styles.inactive]}>
          {tc("toolDetail.alerts.delete")}
        </Text>
      </TouchableOpacity>
      <TouchableOpacity role="button" onPress={onCancel} style={styles.button}>
        <Text style={styles.cancel}>{tc("modal.cancel")}</Text>
      </TouchableOpacity>
      {isAsking && (
        <Confirmation
          title={tc("toolDetail.alerts.alertsDeleteTitle")}
          body={`${tc("toolDetail.alerts.deleteTextLeft")}${chosenCount} ${tc("toolDetail.alerts.deleteTextRight", { count: chosenCount })}`}
          confirmText={tc("toolDetail.alerts.delete")}
          onConfirm={onDelete}
          onClose={() => setIsAsking(false)}
        />
      )}
    </View>
  );
}

const { lightGray, tavikBlue55, tavikRedError, white } = ConnectivityColors;

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: scaleSizeW(58),
    paddingHorizontal: padding.small,
    borderTopWidth: 1,
    borderTopColor: lightGray,
    backgroundColor: white,
  },
  all: { flex: 1 },
  button: {
    justifyContent: "center",
    minHeight: touchHeight(44),
    paddingHorizontal: padding.xsmall,
  },
  delete: { ...TrlonTextStyles.regular.normal, color: tavikRedError },
  inactive: { color: lightGray },
  cancel: { ...TrlonTextStyles.regular.normal, color: tavikBlue55 },
});

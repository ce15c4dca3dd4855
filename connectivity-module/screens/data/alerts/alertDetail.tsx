import { useLayoutEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { useIsScreenFocused } from "#/common/overlays/layers";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { formatAlertTime } from "#/connectivity-module/state/alertTimes";
import { commonActions } from "#/connectivity-module/state/common/common";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { HeaderDivider } from "#/connectivity-module/ui/headerDivider";
import { body, margin, padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { TavikTitle } from "#/connectivity-module/ui/tavikTitle";
import { useModuleNavigation, useModuleParams } from "#/connectivity-module/ui/useModuleNavigation";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { AlertIcon } from "./alertIcon";
import { alertText } from "./alertText";
import { DeletionQuestion } from "./deletion";
import { useOptions } from "./useOptions";

/** One alert with all that the tool says about it. */
export default function AlertDetails() {
  const { alert, deleteAlert } = useModuleParams<"alertDetail">();
  const navigation = useModuleNavigation();
  const dispatch = useModuleDispatch();
  const [optionsIcon, optionsMenu] = useOptions({
    text: tc("toolDetail.alerts.alertDelete"),
    onChoose: () => dispatch(commonActions.confirmDeleteAlert(alert.id)),
  });
  const isFocused = useIsScreenFocused();
  // Withdraw an open question on leaving, before the list is drawn: the list would ask it again.
  useLayoutEffect(() => {
    if (!isFocused) return undefined;
    return () => {
      dispatch(commonActions.confirmDeleteAlert(null));
    };
  }, [isFocused, dispatch]);

  const title = alertText(alert.title);
  return (
    <View style={body}>
      <TavikTitle title={title}>{optionsIcon}</TavikTitle>
      <HeaderDivider />
      <ScrollView>
        <View style={styles.block}>
          <View style={styles.heading}>
            <AlertIcon type={alert.type} />
            <View style={styles.texts}>
              <Text style={TrlonTextStyles.medium.normal}>{title}</Text>
              <Text style={styles.time}>{formatAlertTime(alert.date)}</Text>
            </View>
          </View>
          <TableCellDivider />
          <Text style={TrlonTextStyles.regular.normal}>{alertText(alert.content)}</Text>
        </View>
      </ScrollView>
      {optionsMenu}
      <DeletionQuestion
        alerts={[alert]}
        onDelete={(id) => {
          deleteAlert(id);
          navigation.goBack();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    marginTop: margin.small,
    padding: padding.normal,
    gap: margin.small,
    backgroundColor: ConnectivityColors.white,
  },
  heading: { flexDirection: "row", alignItems: "center", gap: margin.small },
  texts: { flex: 1 },
  time: { ...TrlonTextStyles.regular.xsmall, color: ConnectivityColors.darkGray },
});

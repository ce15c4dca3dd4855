import { useState } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";
import { useStore } from "react-redux";

import maintenanceError from "#/assets/images/maintenance_error.png";
import { looks } from "#/common/looks/text";
import { availabilityApi, type MaintenanceNotice as Notice } from "#/foundation/api/availability";
import { rootNavigation } from "#/foundation/navigation/rootNavigation";
import { appActions } from "#/foundation/store/actions";
import { useAppDispatch, useAppSelector } from "#/foundation/store/hooks";
import type { AppRootState } from "#/foundation/store/records";
import { HtmlText } from "#/foundation/widgets/htmlText";
import { TavikModal } from "#/foundation/widgets/tavikModal";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { dueMaintenance } from "./maintenanceSchedule";
import { useMemberCheck } from "./useMemberCheck";

/** Watches the maintenance schedule: opens its page, or shows a notice on the home tab. */
export function MaintenanceNotice() {
  const store = useStore<AppRootState>();
  const dispatch = useAppDispatch();
  const [notice, setNotice] = useState<Notice>();
  const atHome = useAppSelector(
    ({ common, login }) => common.homepageRoutePath && login.token !== "",
  );

  useMemberCheck({
    ask: () => availabilityApi.getMasterDataAction("USER_APP"),
    onReply: ({ data }) => {
      if (!Array.isArray(data)) return;
      const { maintenanceUserId, maintenanceIds } = store.getState().common;
      const closed = { userId: maintenanceUserId, ids: maintenanceIds };
      const due = dueMaintenance(data, Date.now(), closed);
      if (due.page) rootNavigation.navigate("maintenance", { params: due.page });
      setNotice(due.notice);
      if (due.userId !== closed.userId) dispatch(appActions.setMaintenanceUserIdAction(due.userId));
    },
  });

  if (!notice || !atHome) return null;
  const close = () => {
    const { maintenanceIds } = store.getState().common;
    dispatch(appActions.setMaintenanceIds([...maintenanceIds, notice.id]));
    setNotice(undefined);
  };

  return (
    <TavikModal
      rank="urgent"
      visible
      title={notice.title}
      beforeTitle={() => (
        <View style={styles.picture}>
          <Image source={maintenanceError} style={styles.size} />
        </View>
      )}
      footer={() => (
        <View style={styles.button}>
          <TouchableButton text="OK" onPress={close} />
        </View>
      )}
      onBack={close}
    >
      <ScrollView nestedScrollEnabled style={styles.content}>
        <HtmlText html={notice.content ?? ""} style={looks.label} />
      </ScrollView>
    </TavikModal>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: "center", paddingTop: 24 },
  size: { width: scaleSizeW(54), height: scaleSizeW(54) },
  content: { maxHeight: scaleSizeH(200), marginHorizontal: 20, marginTop: 12 },
  button: { padding: 20 },
});

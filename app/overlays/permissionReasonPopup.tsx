import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { ScreenLayer } from "#/common/overlays/layers";
import { Text } from "#/common/widgets/text";
import { traitsOf } from "#/foundation/settings/countries";
import { useAppSelector } from "#/foundation/store/hooks";
import type { AppRootState } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";

/** Tells what a permission is for while the system asks for it. It goes with the system's question. */
export function PermissionReasonPopup() {
  const permission = useAppSelector(permissionToExplain);
  if (permission === "") return null;
  const texts = `permission.${permission.toLowerCase()}`;
  return (
    <ScreenLayer>
      <View style={styles.card}>
        <Text style={looks.heading}>{I18n.find(`${texts}.title`)}</Text>
        <Text style={looks.label}>{I18n.find(`${texts}.description`)}</Text>
      </View>
    </ScreenLayer>
  );
}

/** Empty when there is nothing to explain. */
function permissionToExplain(state: AppRootState): string {
  const { current, neverAskAgain } = state.common.permissionReasonPopup;
  const due =
    traitsOf(state.login.area).explainsPermissions &&
    state.commonWithoutCache.permissionReasonPopupInitialized &&
    !neverAskAgain.includes(current);
  return due ? current : "";
}

const styles = StyleSheet.create({
  card: {
    alignSelf: "center",
    width: "90%",
    marginTop: 24,
    padding: 16,
    gap: 8,
    backgroundColor: colors.ground,
  },
});

import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { I18n } from "../text/I18n";

/** Marks the end of a list. */
export function NoMore() {
  return (
    <View style={styles.footer}>
      <Text style={styles.text}>{I18n.t("common.no_more")}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    width: scaleSizeW(375),
    height: scaleSizeW(160),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.band,
  },
  text: { ...looks.hint, color: colors.off },
});

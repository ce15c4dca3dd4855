import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";

import { ConnectivityColors } from "../vocabulary/palette";
import { TavikICSwipe } from "./drawnIcons";
import { margin, TrlonIconSize, TrlonTextStyles } from "./looks";

/** Under a list whose rows can be swiped. */
export const SwipeHintFooter = memo(({ text }: { text: string }) => (
  <View style={styles.row}>
    <TavikICSwipe size={TrlonIconSize.small} color={ConnectivityColors.tavikBlueGrey} />
    <Text style={styles.text}>{text}</Text>
  </View>
));

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    marginTop: margin.normal,
    paddingHorizontal: margin.normal,
    gap: margin.xxxsmall,
  },
  text: { ...TrlonTextStyles.regular.xsmall, flexShrink: 1 },
});

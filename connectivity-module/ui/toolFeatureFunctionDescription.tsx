import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";

import { ConnectivityColors } from "../vocabulary/palette";
import { TavikICInfo } from "./icons";
import { margin, padding, TrlonTextStyles } from "./looks";

/** Explains a setting, below its controls. */
export const ToolFeatureFunctionDescription = ({ description }: { description: string }) => (
  <View style={styles.row}>
    <TavikICInfo color={darkGray} />
    <Text style={styles.text}>{description}</Text>
  </View>
);

const { darkGray } = ConnectivityColors;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "flex-start",
    gap: margin.xxxsmall,
    marginTop: margin.xxsmall,
    paddingHorizontal: padding.normal,
  },
  text: { ...TrlonTextStyles.regular.small, flex: 1, color: darkGray },
});

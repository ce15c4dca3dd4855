import type { ComponentProps } from "react";
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { TavikICForwardRight } from "#/connectivity-module/ui/icons";
import { margin, padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TavikProgress } from "#/connectivity-module/ui/tavikProgress";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

interface ReminderBarProps extends ComponentProps<typeof TavikProgress> {
  title: string;
  textStyle?: StyleProp<TextStyle>;
  /** Opens the page of the reminder. */
  onPress?: () => void;
}

/** How much is left until a tool reminds of something. */
export const ReminderBar = ({ title, textStyle, onPress, ...bar }: ReminderBarProps) => (
  <TouchableOpacity
    role={onPress && "button"}
    disabled={!onPress}
    onPress={onPress}
    style={styles.row}
  >
    <View style={styles.heading}>
      <Text style={[styles.title, textStyle]}>{title}</Text>
      {onPress && <TavikICForwardRight color={ConnectivityColors.darkGray} />}
    </View>
    <TavikProgress accessibilityLabel={title} {...bar} />
  </TouchableOpacity>
);

/** On the page of the reminder itself, where the bar is one of its rows. */
export const asRow = { ...TrlonTextStyles.medium.normal, marginBottom: margin.custom(4) };

const styles = StyleSheet.create({
  row: {
    width: "100%",
    minHeight: scaleSizeW(80),
    justifyContent: "center",
    gap: margin.xxxsmall,
    paddingVertical: padding.xxxsmall,
    paddingHorizontal: padding.normal,
    backgroundColor: ConnectivityColors.white,
  },
  heading: { flexDirection: "row", alignItems: "center", gap: margin.xxxsmall },
  title: { ...TrlonTextStyles.regular.normal, flex: 1 },
});

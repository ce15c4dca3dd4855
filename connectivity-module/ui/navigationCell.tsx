import { memo, type ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";
import { padding, TrlonTextStyles } from "./looks";

interface NavigationCellProps {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  /** The current value of the setting that the row opens. */
  value?: string;
  /** At the end. */
  icon?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
}

/** A row that opens a page. */
export const NavigationCell = memo(function NavigationCell({
  text,
  textStyle,
  value,
  icon,
  onPress,
  disabled = false,
}: NavigationCellProps) {
  return (
    <View style={styles.cell}>
      <TouchableOpacity
        role="button"
        disabled={disabled}
        onPress={onPress}
        style={[styles.row, disabled && styles.greyed]}
      >
        <Text style={[styles.label, textStyle]}>{text}</Text>
        {value ? <Text style={styles.value}>{value}</Text> : null}
        {icon}
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  cell: { width: "100%", backgroundColor: ConnectivityColors.white },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: scaleSizeW(60),
    paddingVertical: padding.xxxsmall,
    paddingHorizontal: padding.normal,
    gap: padding.xxxsmall,
  },
  // Fades only the content: the page would show through the white background of a faded cell.
  greyed: { opacity: 0.5 },
  label: { ...TrlonTextStyles.medium.normal, flex: 1 },
  value: { ...TrlonTextStyles.regular.normal, maxWidth: "45%", opacity: 0.5, textAlign: "right" },
});

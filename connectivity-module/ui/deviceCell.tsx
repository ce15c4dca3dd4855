import type { ReactNode } from "react";
import {
  type AccessibilityProps,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";

import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";
import { padding, TrlonTextStyles } from "./looks";
import { type DividerSpace, TableCellDivider } from "./tableCellDivider";
import { type PicturedTool, ToolPicture } from "./toolPicture";

interface DeviceCellProps extends Pick<
  AccessibilityProps,
  "accessibilityActions" | "onAccessibilityAction"
> {
  /** Whose picture stands before the texts. */
  tool: PicturedTool;
  title: string;
  /** May have several lines. */
  subTitle?: string;
  /** How strong its signal is, for example. */
  identifierIcon?: ReactNode;
  /** At the end: what it is connected to, or a sign that it can be added. */
  rightIcon?: ReactNode;
  onPress?: () => void;
  space?: DividerSpace;
  style?: StyleProp<ViewStyle>;
}

/** A tool in a list of tools. */
export function DeviceCell({
  tool,
  title,
  subTitle,
  identifierIcon,
  rightIcon,
  onPress,
  space,
  style,
  ...actions
}: DeviceCellProps) {
  const cell = (
    <>
      <View style={styles.frame}>
        <ToolPicture thumb tool={tool} style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={TrlonTextStyles.regular.small}>
          {title}
        </Text>
        {subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : null}
      </View>
      {identifierIcon}
      {rightIcon}
    </>
  );
  return (
    <>
      {onPress ? (
        <TouchableOpacity
          {...actions}
          role="button"
          activeOpacity={0.7}
          onPress={onPress}
          style={[styles.row, style]}
        >
          {cell}
        </TouchableOpacity>
      ) : (
        <View style={[styles.row, style]}>{cell}</View>
      )}
      <TableCellDivider space={space} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    width: "100%",
    height: scaleSizeW(80),
    paddingRight: padding.normal,
    gap: padding.xxxsmall,
    backgroundColor: ConnectivityColors.white,
  },
  frame: {
    width: scaleSizeW(100),
    height: scaleSizeW(80),
    alignItems: "center",
    justifyContent: "center",
  },
  picture: { width: scaleSizeW(90), height: scaleSizeW(70) },
  texts: { flex: 1 },
  subTitle: { ...TrlonTextStyles.regular.xxsmall, opacity: 0.5 },
});
